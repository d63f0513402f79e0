import { filling, type Proof, type Proofs } from '../proof';
import { formula } from '../run-code';

/** The first formula of a prompt. */
function formulaOf(prompt: string): string {
  return /=(?:"[^"]*"|[^\s"`?])+(?<![.,])/.exec(prompt)?.[0] ?? '';
}

function rangeOf(prompt: string): string {
  return /[A-Z]\d+:[A-Z]\d+/.exec(prompt)?.[0] ?? '';
}

/** Calculates the formula of the prompt on a sheet with these cells. */
const asked =
  (cells: string | ((figures: number[]) => string) = ''): Proof =>
  ({ prompt, figures }) =>
    formula(typeof cells === 'string' ? cells : cells(figures), formulaOf(prompt));

/** Reads cells written as `A1:A3  4, 9, 2` or as a `|` table. Texts and dates become formulas. */
function cellsOf(example: string): string {
  const rows: string[][] = [];
  const typed = (value: string) =>
    value
      .replace(/^".*"$/, '=$&')
      .replace(/^(\d+)-(\d+)-(\d+)$/, '=DATE($1,$2,$3)')
      .replace(/^(\d+),(\d+)$/, '$1.$2');
  for (const line of example.split('\n').filter((text) => !text.startsWith('='))) {
    const [, column, row, values] = /^([A-Z])(\d+)\S* {2,}(.+)$/.exec(line) ?? [];
    if (!column || !values) {
      rows.push(line.split('|'));
      continue;
    }
    values.split(', ').forEach((value, i) => {
      const n = Number(row) - 1 + i;
      rows[n] ??= [];
      rows[n][column.charCodeAt(0) - 65] = typed(value);
    });
  }
  return Array.from(rows, (row) => Array.from(row ?? [], (cell) => cell ?? '').join('|')).join(
    '\n',
  );
}

/** Calculates every formula of an example with the cells that the example shows. */
const calculated: Proof = async ({ snippet }) => {
  const cells = cellsOf(snippet);
  const formulas = snippet.split('\n').filter((line) => line.startsWith('='));
  const results = formulas.map(async (line) => {
    const text = (line.split(' → ')[0] ?? '')
      // The engine's FILTER takes no text for an empty result, and its dates are numbers.
      .replace(/FILTER\(([^()]*),("[^"]*")\)/, 'IFERROR(FILTER($1),$2)')
      .replace(/^=(EOMONTH|EDATE)(.*)$/, '=TEXT($1$2,"yyyy-mm-dd")');
    const result = await formula(cells, text);
    if (result.startsWith('#')) throw new Error(`${line} gives ${result}`);
    return result.replaceAll('|', ' ').replaceAll('\n', ', ');
  });
  return (await Promise.all(results)).join('\n');
};

/** What a formula becomes when it is copied from one cell to another. */
async function copied(text: string, from: string, to: string): Promise<string> {
  const { HyperFormula } = await import('hyperformula');
  const engine = HyperFormula.buildFromArray([[]], { licenseKey: 'gpl-v3' });
  try {
    const at = (cell: string) => {
      const address = engine.simpleCellAddressFromString(cell, 0);
      if (!address) throw new Error(`${cell} is no cell`);
      return address;
    };
    if (!engine.validateFormula(text)) throw new Error(`${text} is no formula`);
    engine.setCellContents(at(from), text);
    engine.copy({ start: at(from), end: at(from) });
    engine.paste(at(to));
    return engine.getCellFormula(at(to)) ?? '';
  } finally {
    engine.destroy();
  }
}

const column = (values: (string | number)[], before = '') =>
  values.map((value) => `${before}${value}`).join('\n');

export const proofs: Proofs = {
  '0/1': ({ prompt }) => formula('', `=ROWS(${rangeOf(prompt)})`),
  '0/2': filling((range) => formula('', `=ROWS(${range})&" "&COLUMNS(${range})`), '1 3'),
  '0/5': async () => (await formula('', '=AND(ROW(F3)=6,COLUMN(F3)=3)')) === 'TRUE',
  '1': calculated,
  '1/0': filling((sign) => formula('', `${sign}8+3`), '11'),
  '1/1': asked(),
  '1/2': asked(([, a = 0, , b = 0]) => `${a}|${b}`),
  '1/3': filling((text) => formula('3|8|4', text), '3.5'),
  '1/5': filling((text) => formula('5', text), '125'),
  '2': calculated,
  '2/0': filling((text) => formula(column([...Array(30).keys()], '||'), text), '435'),
  '2/1': asked((figures) => column(['', ...figures.slice(0, 4)], '|')),
  '2/2': asked(column([10, 0, 25, 0, 5, 'no'])),
  '2/3': asked((figures) => column(figures.slice(0, 3), '|||')),
  '2/5': async ({ given, figures }) => {
    const results = given.map((name) => formula(column(figures.slice(2)), `=${name}(A1:A3)`));
    return (await Promise.all(results)).join('\n');
  },
  '3': calculated,
  '3/0': ({ prompt }) => copied(formulaOf(prompt.slice(prompt.indexOf('E2'))), 'E2', 'E3'),
  '3/1': filling((address) => copied(`=${address}`, 'F5', 'H9'), '=$H$1'),
  '3/2': async ({ prompt }) => (await copied(formulaOf(prompt), 'D2', 'E2')) === formulaOf(prompt),
  '3/3': ({ prompt }) => copied(formulaOf(prompt), 'J2', 'J3'),
  '3/4': filling((text) => copied(text, 'C2', 'C3'), '=B3*(1-$E$2)'),
  '4': calculated,
  '4/0': asked('|\n|15'),
  '4/1': asked('||\n||48'),
  '4/2': filling((name) => formula(column([90, 70, 80, 85]), `=${name}(A1:A4,">80")`), '2'),
  '4/4': async ({ prompt }) => (await formula('5|20', formulaOf(prompt))) === 'TRUE',
  '4/5': async ({ prompt, text, parts }) => {
    // The word that the prompt quotes last.
    const calm = /[«“]([^»”]+)[»”][^«“]*$/.exec(prompt)?.[1];
    const shown = parts.map((part) => formula('||\n||4', text.replace('___', part)));
    const results = await Promise.all(shown);
    return parts.filter((_, i) => results[i] === calm).join('\n');
  },
  '5': calculated,
  '5/0': ({ prompt }) => {
    const [, prices = ''] = /: ([^.]+)\./.exec(prompt) ?? [];
    return formula(`|\n${prices.replace(/ (\d+)(?:, |$)/g, '|$1\n')}`, formulaOf(prompt));
  },
  '5/1': ({ prompt }) => formula('', `=COLUMNS(${rangeOf(prompt)})`),
  '5/2': async () => {
    const find = (key: string) => formula('|\nLola|205', `=VLOOKUP(${key},A2:B90,2,0)`);
    return (await find('"Lola"')) === '205' && (await find('205')) === '#N/A';
  },
  '5/3': async ({ parts }) => {
    const find = (code: number) =>
      formula('|\n101|18\n102|45\n104|60', `=VLOOKUP(${code},A2:B4,2,0)`);
    const [lola, temur] = [await find(103), await find(999)];
    // An option without a comma says that both people get the same result.
    return parts
      .filter((part) => lola === temur && part.includes(lola) && !part.includes(','))
      .join('\n');
  },
  '8': calculated,
  '8/0': filling((text) => formula('||\n5|3|5\n1|5|8\n2|4|5', text), '7'),
  '8/1': ({ snippet }) => {
    const [table = '', text = ''] = snippet.split('\n\n');
    return formula(table, text);
  },
  '8/2': filling((text) => formula(column(['', 100, 120, 80, 101, 130], '||'), text), '2'),
  '8/3': asked(),
  '9': calculated,
  '9/0': asked(),
  '9/1': asked(),
  '9/3': ({ prompt }) => formula('', `=TEXT(${formulaOf(prompt).slice(1)},"yyyy-mm-dd")`),
  '9/4': filling((text) => formula('\n="  Lola "', text), 'Lola'),
  '9/6': asked(),
  '10': calculated,
  '10/0': async ({ prompt }) => {
    const letters = formula(column(['B', 'A', 'B', 'C', 'A']), formulaOf(prompt));
    return (await letters).replaceAll('\n', ', ');
  },
  '10/3': filling((text) => formula('|\nLola|90\nTemur|130\nAziza|210', text), 'Temur\nAziza'),
  '10/4': async ({ prompt }) => String((await formula('', formulaOf(prompt))).split('\n').length),
  // The engine's FILTER takes no text for an empty result, so IFERROR adds it.
  '10/5': filling(
    (sums) => formula(column(sums.split(', ')), '=IFERROR(FILTER(A1:A3,A1:A3>500),"none")'),
    'none',
  ),
  '11/1': filling(
    async (text) =>
      String((await formula('|||\n101|18||999', text)) === /,"(.*)"\)$/.exec(text)?.[1]),
    'true',
  ),
  // The rule for the first row and its copies for the next two. There are three 5s, one 7, two 9s.
  '11/2': filling(async (text) => {
    const rules = [text, await copied(text, 'C1', 'C2'), await copied(text, 'C1', 'C3')];
    const rows = ['Lola|5', 'Temur|7', 'Aziza|9', 'Jasur|5', 'Malika|9', 'Sardor|5'].join('\n');
    return (await Promise.all(rules.map((rule) => formula(rows, rule)))).join();
  }, 'TRUE,FALSE,TRUE'),
};

type CsvValue = string | number | boolean | null | undefined;

const formulaStart = /^[=@\t\r\n]/;
const signedNumber = /^[+-][\d\s().-]*$/;

/**
 * A text that a spreadsheet takes for a formula when it is opened or pasted there gets an apostrophe:
 * names come from people, and a formula may read the whole sheet. Phone numbers stay as they are.
 */
export function plainCell(text: string): string {
  const isFormula = formulaStart.test(text) || (/^[+-]/.test(text) && !signedNumber.test(text));
  return isFormula ? `'${text}` : text;
}

export function csvCell(value: CsvValue): string {
  return `"${plainCell(String(value ?? '')).replaceAll('"', '""')}"`;
}

/** Begins with a byte order mark and has semicolons: so spreadsheets in Russian open it by a double click. */
export function toCsv(rows: CsvValue[][]): string {
  return `\uFEFF${rows.map((row) => row.map(csvCell).join(';')).join('\r\n')}`;
}

export const csvFile = (text: string) => new Blob([text], { type: 'text/csv;charset=utf-8' });

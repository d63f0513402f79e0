type CsvValue = string | number | boolean | null | undefined;

const formulaStart = /^[=@\t\r\n]/;
const signedNumber = /^[+-][\d\s().-]*$/;

/**
 * Puts an apostrophe before a text that a spreadsheet would run as a formula: names come from
 * users, and a formula could read the whole sheet. Phone numbers stay as they are.
 */
export function plainCell(text: string): string {
  const isFormula = formulaStart.test(text) || (/^[+-]/.test(text) && !signedNumber.test(text));
  return isFormula ? `'${text}` : text;
}

export function csvCell(value: CsvValue): string {
  return `"${plainCell(String(value ?? '')).replaceAll('"', '""')}"`;
}

/** With a byte order mark and semicolons, Russian spreadsheet programs open it by double click. */
export function toCsv(rows: CsvValue[][]): string {
  return `\uFEFF${rows.map((row) => row.map(csvCell).join(';')).join('\r\n')}`;
}

export const csvFile = (text: string) => new Blob([text], { type: 'text/csv;charset=utf-8' });

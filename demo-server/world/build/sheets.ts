import type { RawDatasheetGroup } from '../../../src/records/productPage.ts';

export type Sheet = {
  /** Products of the same kind can be compared. 1: nothing to compare with. */
  kind: number;
  groups: RawDatasheetGroup[];
};

const cells = (line: string) => line.split('|').map((cell) => cell.trim());

/**
 * Reads tables, separated by empty lines. The first line has the names of the products. Each other
 * line has a feature, or the name of the group for the features below it.
 */
export function readSheets(text: string): Map<string, Sheet> {
  const sheets = new Map<string, Sheet>();
  for (const [index, table] of text
    .trim()
    .split(/\n\s*\n/)
    .entries()) {
    const [head = '', ...lines] = table.split('\n');
    const [, ...names] = cells(head);
    const kind = names.length > 1 ? index + 2 : 1;
    for (const [column, name] of names.entries()) {
      const groups: RawDatasheetGroup[] = [];
      for (const [row, line] of lines.entries()) {
        const [feature = '', ...values] = cells(line);
        const id = (index + 2) * 100 + row;
        if (!values.length) groups.push({ idgroup: id, group: feature, features: [] });
        else groups.at(-1)?.features.push({ idfeature: id, feature, value: values[column] ?? '' });
      }
      sheets.set(name, { kind, groups });
    }
  }
  return sheets;
}

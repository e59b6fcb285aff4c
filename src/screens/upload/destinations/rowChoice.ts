/** What is marked in one section of rows; the keys are texts. */
export interface RowChoice {
  /** Every row counts, also one that arrives later. */
  isAll: boolean;
  keys: ReadonlySet<string>;
}

export type RowKey = number | string;

export const noChoice: RowChoice = { isAll: false, keys: new Set() };

export const isChosen = ({ isAll, keys }: RowChoice, key: RowKey) => isAll || keys.has(String(key));

export const toggleAll = ({ isAll }: RowChoice): RowChoice => ({ isAll: !isAll, keys: new Set() });

export function toggleRow(choice: RowChoice, rows: readonly RowKey[], key: RowKey): RowChoice {
  const marked = String(key);
  const keys = new Set(choice.isAll ? rows.map(String) : choice.keys);
  if (!keys.delete(marked)) keys.add(marked);
  return { isAll: keys.size === rows.length, keys };
}

/** In the order of the rows; marks of rows that are gone do not count. */
export const chosenRows = <Key extends RowKey>(choice: RowChoice, rows: readonly Key[]): Key[] =>
  rows.filter(key => isChosen(choice, key));

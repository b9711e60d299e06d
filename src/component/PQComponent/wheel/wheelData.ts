export type WheelValue = string | number;

/** Records of one key each: the key is a value of this column, its value the data of the columns after it. */
type Cascade = readonly { readonly [value: string]: WheelData }[];

/** One column, several columns, linked columns, or linked columns that are worked out while the wheel turns. */
export type WheelData =
  | readonly WheelValue[]
  | readonly (readonly WheelValue[])[]
  | Cascade
  | ((chosen: readonly WheelValue[]) => readonly (readonly WheelValue[])[]);

type Column = readonly WheelValue[];

const isCascade = (data: readonly unknown[]): data is Cascade => typeof data[0] === 'object' && !Array.isArray(data[0]);

const isSeveral = (data: readonly unknown[]): data is readonly Column[] => Array.isArray(data[0]);

/** The columns as they stand while these values are chosen. */
function columnsOf(data: WheelData, chosen: readonly WheelValue[]): readonly Column[] {
  if (typeof data === 'function') return data(chosen);
  if (isSeveral(data)) return data;
  if (!isCascade(data)) return [data as Column];
  const column = data.map((entry) => Object.keys(entry)[0]);
  const next = data[rowOf(column, chosen[0])]?.[column[rowOf(column, chosen[0])]];
  return [column, ...(next ? columnsOf(next, chosen.slice(1)) : [])];
}

/** The row of a value; "05" is 5. Of a number that the column lacks, the nearest one, else the first row. */
function rowOf(column: Column, value: WheelValue | undefined) {
  if (value === undefined || value === '') return 0;
  const exact = column.findIndex((row) => String(row) === String(value));
  const number = Number(value);
  if (exact >= 0 || Number.isNaN(number)) return Math.max(exact, 0);
  const distances = column.map((row) => Math.abs(Number(row) - number));
  return Math.max(distances.indexOf(Math.min(...distances)), 0);
}

export interface WheelPosition {
  columns: readonly Column[];
  /** The chosen row of each column. */
  indexes: number[];
  values: WheelValue[];
}

/** Where the wheel stands when it is to show these values: in linked columns each choice decides what follows. */
export function positionOf(data: WheelData, wanted: readonly WheelValue[]): WheelPosition {
  const values: WheelValue[] = [];
  const indexes: number[] = [];
  let columns = columnsOf(data, wanted);
  for (let i = 0; i < columns.length; i++) {
    indexes[i] = rowOf(columns[i], wanted[i]);
    values[i] = columns[i][indexes[i]];
    columns = columnsOf(data, [...values, ...wanted.slice(i + 1)]);
  }
  const isEmpty = columns.some((column) => column.length === 0);
  return { columns, indexes, values: isEmpty ? [] : values };
}

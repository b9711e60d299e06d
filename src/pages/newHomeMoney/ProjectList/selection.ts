import { isSameId } from '@/core/utils/isSameId';
import type { TakeLookBonusItem } from '@/services/takeLookBonusService';

type Rows = readonly TakeLookBonusItem[];

export const isAmong = (rows: Rows, { takeLookId }: TakeLookBonusItem) =>
  rows.some((row) => isSameId(row.takeLookId, takeLookId));

/** With the take-look, or without it if it was chosen already. */
export const selectItemFun = (rows: Rows, row: TakeLookBonusItem) =>
  isAmong(rows, row) ? rows.filter(({ takeLookId }) => !isSameId(takeLookId, row.takeLookId)) : [...rows, row];

/** Whether exactly these are chosen, in whatever order. */
export const isAllOf = (chosen: Rows, rows: Rows) =>
  chosen.length === rows.length && rows.every((row) => isAmong(chosen, row));

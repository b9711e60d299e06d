import { isSameId } from '@/core/utils/isSameId';

export interface Neighbours {
  above?: string | null;
  below?: string | null;
}

/** One row of a list at another place: right below its upper neighbour, else right above the lower one, else on top. */
export function withRowMoved<Row>(
  rows: readonly Row[],
  id: string,
  { above, below }: Neighbours,
  idOf: (row: Row) => string,
): Row[] {
  const moved = rows.filter((row) => isSameId(idOf(row), id));
  const others = rows.filter((row) => !isSameId(idOf(row), id));
  const placeOf = (neighbour?: string | null) => others.findIndex((row) => isSameId(idOf(row), neighbour));
  const place = placeOf(above) >= 0 ? placeOf(above) + 1 : Math.max(placeOf(below), 0);
  return [...others.slice(0, place), ...moved, ...others.slice(place)];
}

/** Beside whom a row stands. */
export function neighboursOf(ids: readonly string[], id: string): Neighbours {
  const place = ids.findIndex((one) => isSameId(one, id));
  return { above: ids[place - 1] ?? null, below: ids[place + 1] ?? null };
}

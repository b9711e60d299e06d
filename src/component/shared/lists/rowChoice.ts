import { Toast } from '@/component/PQComponent/Toast';
import { isSameId } from '@/core/utils/isSameId';

interface Row {
  id: string;
}

export const isAmong = (chosen: readonly Row[], { id }: Row) => chosen.some((row) => isSameId(row.id, id));

/** A chosen row leaves the choice, another one joins it while there are fewer than `most`. */
export function withRow<T extends Row>(chosen: T[], row: T, most: number, unit = '项'): T[] {
  if (isAmong(chosen, row)) return chosen.filter(({ id }) => !isSameId(id, row.id));
  if (chosen.length < most) return [...chosen, row];
  Toast.show(`最多选择${most}${unit}`);
  return chosen;
}

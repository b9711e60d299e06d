import { Toast } from '@/component/PQComponent/Toast';
import type { NewHouseListItem } from '@/services/houseRows';

/** A project that a customer is reported to. */
export type ReportEstate = Pick<
  NewHouseListItem,
  'id' | 'newHouseName' | 'buildingAddress' | 'newHouseLevel' | 'newHouseLevelDesc' | 'warningDesc'
>;

const LIMIT = 5;

export const isAmong = (chosen: readonly ReportEstate[], { id }: ReportEstate) =>
  chosen.some((project) => project.id === id);

/** With the project, or without it if it was chosen already. One too many is refused. */
export function toggled(chosen: ReportEstate[], project: ReportEstate) {
  if (isAmong(chosen, project)) return chosen.filter(({ id }) => id !== project.id);
  if (chosen.length < LIMIT) return [...chosen, project];
  Toast.show(`最多选择${LIMIT}项`);
  return chosen;
}

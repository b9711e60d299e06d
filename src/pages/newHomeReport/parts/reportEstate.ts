import type { NewHouseListItem } from '@/services/houseRows';

/** A project that a customer is reported to. */
export type ReportEstate = Pick<
  NewHouseListItem,
  'id' | 'newHouseName' | 'buildingAddress' | 'newHouseLevel' | 'newHouseLevelDesc' | 'warningDesc'
>;

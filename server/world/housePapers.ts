import type { World } from './world';

/** A certificate, entrust agreement or voucher of a house. */
export interface HousePaper {
  id: string;
}

export const createHousePapers = (_world: World): HousePaper[] => [];

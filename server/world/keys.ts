import type { World } from './world';

/** The key of a house: where it is and who has it. */
export interface HouseKey {
  id: string;
}

export const createKeys = (_world: World): HouseKey[] => [];

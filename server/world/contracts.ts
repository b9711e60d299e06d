import type { World } from './world';

/** A contract with its parties, papers, receipts and shares. */
export interface Contract {
  id: string;
}

export const createContracts = (_world: World): Contract[] => [];

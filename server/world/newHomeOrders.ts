import type { World } from './world';

/** A customer reported to a new-home project, with what followed. */
export interface NewHomeOrder {
  id: string;
}

export const createNewHomeOrders = (_world: World): NewHomeOrder[] => [];

import type { World } from './world';

/** A customer with demands and take-looks. */
export interface Customer {
  id: string;
}

export const createCustomers = (_world: World): Customer[] => [];

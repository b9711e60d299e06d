import type { Area } from '../area';

/** Keys of houses: taken, lent by code and handed back. */
export const keysArea: Area = () => {};

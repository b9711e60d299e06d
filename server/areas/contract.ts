import type { Area } from '../area';

/** Contracts for sale and for rent, and deposits. */
export const contractArea: Area = () => {};

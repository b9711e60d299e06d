import type { Area } from '../area';

/** Rental contracts drafted on the phone. */
export const rentalSigningArea: Area = () => {};

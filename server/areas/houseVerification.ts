import type { Area } from '../area';

/** Proving that a listed house is on offer. */
export const houseVerificationArea: Area = () => {};

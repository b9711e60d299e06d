import type { Area } from '../area';

/** A house, its owner, its follow-ups and the work on it. */
export const houseDetailArea: Area = () => {};

import type { Area } from '../area';

/** New houses, and houses recorded in advance. */
export const houseEntryArea: Area = () => {};

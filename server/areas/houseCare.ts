import type { Area } from '../area';

/** Photos, prices, tags, codes and corrections of a house. */
export const houseCareArea: Area = () => {};

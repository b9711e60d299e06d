import type { Area } from '../area';

/** The organisation, the pages of its people, and the roster of their stores. */
export const colleaguesArea: Area = () => {};

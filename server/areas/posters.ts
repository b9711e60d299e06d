import type { Area } from '../area';

/** Pictures and cards that agents pass on. */
export const postersArea: Area = () => {};

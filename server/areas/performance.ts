import type { Area } from '../area';

/** Performance, trips and the honour list. */
export const performanceArea: Area = () => {};

import type { Area } from '../area';

/** Who gets which share of a deal. */
export const performanceReviewArea: Area = () => {};

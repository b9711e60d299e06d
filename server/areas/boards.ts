import type { Area } from '../area';

/** Boards and targets. */
export const boardsArea: Area = () => {};

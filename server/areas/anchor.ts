import type { Area } from '../area';

/** The anchors' streams, and what became of the customers whom they have won. */
export const anchorArea: Area = () => {};

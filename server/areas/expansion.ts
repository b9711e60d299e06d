import type { Area } from '../area';

/** Companies and stores that join the network. */
export const expansionArea: Area = () => {};

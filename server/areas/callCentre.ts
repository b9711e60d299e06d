import type { Area } from '../area';

/** Calls to owners through the platform: clues, quotas and the store's wallet. */
export const callCentreArea: Area = () => {};

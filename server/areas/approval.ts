import type { Area } from '../area';

/** The approval centre and what is decided there. */
export const approvalArea: Area = () => {};

import type { Area } from '../area';

/** Where agents and talents are found. */
export const directoryArea: Area = () => {};

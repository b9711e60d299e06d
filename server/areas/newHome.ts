import type { Area } from '../area';

/** New-home projects. */
export const newHomeArea: Area = () => {};

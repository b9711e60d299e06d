import type { Area } from '../area';

/** Short videos, and the accounts at other platforms that they are published on. */
export const shortVideoArea: Area = () => {};

import type { Area } from '../area';

/** Partners, pushed customers and viewing orders. */
export const cooperationArea: Area = () => {};

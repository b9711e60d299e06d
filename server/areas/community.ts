import type { Area } from '../area';

/** Communities, their experts, market and buildings. */
export const communityArea: Area = () => {};

import type { Area } from '../area';

/** What agents are paid, and the partners who bring them houses and customers. */
export const earningsArea: Area = () => {};

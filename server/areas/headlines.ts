import type { Area } from '../area';

/** News, help and the knowledge base. */
export const headlinesArea: Area = () => {};

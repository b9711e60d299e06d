import type { Area } from '../area';

/** What became of the reports, by store, agent and order. */
export const operationsArea: Area = () => {};

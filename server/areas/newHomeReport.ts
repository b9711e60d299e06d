import type { Area } from '../area';

/** Customers reported to new-home projects, and what follows. */
export const newHomeReportArea: Area = () => {};

import type { Area } from '../area';

/** Courses and what everybody has learned of them. */
export const collegeArea: Area = () => {};

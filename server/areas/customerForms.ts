import type { Area } from '../area';

/** Entering customers, their demands and take-looks. */
export const customerFormsArea: Area = () => {};

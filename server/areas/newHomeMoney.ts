import type { Area } from '../area';

/** Commission statements and the take-look bonus. */
export const newHomeMoneyArea: Area = () => {};

import type { Area } from '../area';

/** Transfer steps after the signature, and the agency fee. */
export const transactionArea: Area = () => {};

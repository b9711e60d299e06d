import type { Area } from '../area';

/** Certificates, entrust agreements and vouchers of a house. */
export const housePapersArea: Area = () => {};

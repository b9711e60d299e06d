import type { Area } from '../area';

/** Audits of certificates, and accusations against them. */
export const paperAuditArea: Area = () => {};

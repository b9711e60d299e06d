import type { Area } from '../area';

/** Audits of wrong listings, maintainers and survey photos. */
export const houseAuditArea: Area = () => {};

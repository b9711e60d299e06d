import type { Area } from '../area';

/** The customer tab and the customer's page. */
export const customerArea: Area = () => {};

import type { Area } from '../area';

/** Colleagues and other teams, and who people and companies have proved to be. */
export const addressBookArea: Area = () => {};

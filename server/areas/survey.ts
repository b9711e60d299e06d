import type { Area } from '../area';

/** Photographers: orders, their days and figures. */
export const surveyArea: Area = () => {};

import type { World } from './world';

/** A photographer's order for a house. */
export interface SurveyOrder {
  id: string;
}

export const createSurveys = (_world: World): SurveyOrder[] => [];

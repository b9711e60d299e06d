/*
 * Names the survey screens for navigation, as in `openOrder`, which goes to `SurveyDetail`. Each
 * name maps to a function, so a screen's module is imported when that function is called.
 */
import type { Routes } from '@/core/routes';

export const surveyRoutes = {
  SurveyAdd: () => import('./SurveyAdd/SurveyAdd'),
  SurveyDetail: () => import('./SurveyDetail/SurveyDetail'),
  SurveyFbAdd: () => import('./SurveyFeedback/SurveyFbAdd'),
  SurveyFbList: () => import('./SurveyFeedback/SurveyFbList'),
  SurveyName: () => import('./SurveyName/SurveyName'),
  SurveyOrderList: () => import('./SurveyOrderList/SurveyOrderList'),
  SurveyTab: () => import('./SurveyTab/SurveyTab'),
} satisfies Routes;

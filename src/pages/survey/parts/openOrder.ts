import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import type { SurveyClaim, SurveyType } from '@/services/surveyService';

/** What a user may do with an order depends on his role. */
export const openOrder = ({ surveyClaimId: id }: SurveyClaim, tabIndex?: SurveyType) =>
  NavigationService.goPage({ id, role: AppStorage.get('Role') ?? '', tabIndex }, 'SurveyDetail');

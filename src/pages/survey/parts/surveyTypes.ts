import { SURVEY_STATUS } from '@/core/surveyStatus';
import { showClainStatus } from '@/core/utils/statusDictionaries';
import type { SurveyType } from '@/services/surveyService';

/** The tabs of every list of orders: their positions are the types. */
export const surveyTypes = [{ title: '普通实勘' }, { title: 'VR实勘' }] as const;

const { booked, shooting, shot, awaitingVr, vrInReview, vrRejected, done, cancelled } = SURVEY_STATUS;
const offered = [booked, shooting, shot, awaitingVr, vrInReview, vrRejected, done, cancelled];
const ofTours: readonly number[] = [awaitingVr, vrInReview, vrRejected];

/** What a filter of states offers; without a type that of all orders. */
export const statusOptions = (type?: SurveyType) =>
  offered
    .filter((status) => type !== 0 || !ofTours.includes(status))
    .map((value): { label: string; value: number } => ({ label: showClainStatus(value), value }));

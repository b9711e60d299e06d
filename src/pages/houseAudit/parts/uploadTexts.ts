/*
 * Builds the short texts for a house's rooms, area and price unit.
 */
import type { SurveyAuditRow } from '@/services/surveyExamineService';

type House = Partial<SurveyAuditRow>;

/**
 * A missing count leaves its place blank but keeps the unit; 0 is printed.
 */
export const roomsText = ({ rooms, parlor, bathroom, kitchen }: House) =>
  `${rooms ?? ''}室${parlor ?? ''}厅${bathroom ?? ''}卫${kitchen ?? ''}厨`;

/**
 * An area of 0 gives no text.
 */
export const areaText = ({ area }: House) => (area ? `${area}m²` : '');

export const priceUnit = ({ type }: House) => (type ? '元/月' : '万');

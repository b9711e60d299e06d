/*
 * Turns a house's raw figures into short texts for layout, area and price unit; 3 rooms with
 * nothing else given become 3室0厅0卫.
 */
import type { VerificationTask } from '@/services/houseVerificationService';

type House = Pick<VerificationTask, 'rooms' | 'parlor' | 'bathroom' | 'area' | 'businessType'>;

/** Nothing where it isn't known. */
export const roomsText = ({ rooms, parlor = 0, bathroom = 0 }: House) =>
  rooms === undefined ? undefined : `${rooms}室${parlor}厅${bathroom}卫`;
export const areaText = ({ area }: House) => (area === undefined ? undefined : `${area}m²`);
export const priceUnit = ({ businessType }: House) => (Number(businessType) === 0 ? '万' : '元/月');

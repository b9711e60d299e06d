import type { VerificationTask } from '@/services/houseVerificationService';

type House = Pick<VerificationTask, 'rooms' | 'parlor' | 'bathroom' | 'area' | 'businessType'>;

export const roomsText = ({ rooms = 0, parlor = 0, bathroom = 0 }: House) => `${rooms}室${parlor}厅${bathroom}卫`;
export const areaText = ({ area = 0 }: House) => `${area}m²`;
export const priceUnit = ({ businessType }: House) => (businessType === 0 ? '万' : '元/月');

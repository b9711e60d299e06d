/*
 * Derives the texts and colours of a contract row from its raw fields. Statuses may come as
 * numbers or strings, so isPast and feeMark convert them before comparing.
 */
import { CONTRACT_STATUS, type ContractStatus } from '@/core/contractStatus';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { namedBy } from '@/core/utils/labels';

const { signed, completed, invalid } = CONTRACT_STATUS;
const PALE_RED = '#FFCCC7';

export const statusColor = namedBy(
  { [invalid]: TEXT_COLOR.T_CCC, [signed]: PALE_RED, [completed]: PALE_RED },
  TEXT_COLOR.T_3CB298,
);

/** Over and done with: its texts are grey. */
export const isPast = (status: ContractStatus) => [invalid, completed].some((past) => past === Number(status));

/** Whether the whole agency fee has come. */
export function feeMark({ isAllPay, contractStatus }: { isAllPay?: number | null; contractStatus: ContractStatus }) {
  // This colour counts only while the contract is not past. An unpaid invalid contract reads '未收齐'
  // in grey and struck through, and a paid completed one reads '已收齐' in grey without the stroke.
  const dueColor = isAllPay ? PALE_RED : TEXT_COLOR.TEXT_RED_VI_COLOR;
  return {
    text: isAllPay ? '已收齐' : '未收齐',
    color: isPast(contractStatus) ? TEXT_COLOR.T_CCC : dueColor,
    isStruck: Number(contractStatus) === invalid,
  };
}

/** Who has drafted a contract. */
export const drafterOf = (row: {
  /**
   * The fallbacks use `||`, so an empty string is passed over just like null.
   */
  onePhotoId?: string | null;
  photoId?: string | null;
  createName?: string | null;
  createBy?: string | null;
  phone?: string | null;
}) => ({ photo: row.onePhotoId || row.photoId, name: row.createName || row.createBy || '', phone: row.phone });

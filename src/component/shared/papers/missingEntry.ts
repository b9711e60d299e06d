/*
 * Finds the first unanswered entry of a certificate with its owner's identity and returns the
 * prompt for it, or undefined when nothing is left out.
 */
import type { CertificateAndIdentity, IdentityInput, RoomInput } from '@/services/entrustRecords';

/**
 * The order is the order of asking: without a date and photos, only the prompt for the date comes
 * back.
 */
const roomRules: [keyof RoomInput, string][] = [
  ['startTime', '请选择房产证登记日期'],
  ['uploadImageIds', '请上传照片协议'],
  ['isShare', '请选择是否共有'],
  ['buildingArea', '请输入建筑面积'],
  ['roomArea', '请输入套内面积'],
];

const identityRules: [keyof IdentityInput, string][] = [
  ['sellerTypeText', '请选择卖方业主类型'],
  ['sellerTypeIdentityText', '请选择证件类型'],
  ['nationality', '请选择国籍'],
  ['sellerName', '请输入业主姓名'],
  ['uploadImageIds', '请上传照片协议'],
];

/** What must be said of the first entry that is left out, the certificate's before the owner's. */
export function missingEntry({ roomInputVO, identityInfoInputVO }: CertificateAndIdentity) {
  // 0 and false count as answers. A photo list joined from no ids is '' and so counts as missing.
  const isMissing = (value: unknown) => value === undefined || value === null || value === '';
  return (roomRules.find(([key]) => isMissing(roomInputVO[key])) ??
    identityRules.find(([key]) => isMissing(identityInfoInputVO[key])))?.[1];
}

import type { KeyEntrust } from '@/services/entrustRecords';

export const KEY_TYPES = ['实体钥匙', '密码钥匙'];
export const WITH_PASSWORD = 2;

/** A password has no count, and a key that turns no password, whatever was typed before. */
export const voucherOf = ({ keyCount = '', keyPassword = '', ...voucher }: KeyEntrust): KeyEntrust => ({
  ...voucher,
  keyCount: voucher.keyType === WITH_PASSWORD ? '' : keyCount,
  keyPassword: voucher.keyType === WITH_PASSWORD ? keyPassword : '',
});

/** What must be said before the voucher can be sent. */
export function faultOf({ keyType, keyCount, keyPassword, shopSpace, uploadImageIds }: KeyEntrust) {
  if (!keyType) return '请选择钥匙类型';
  if (keyType === WITH_PASSWORD && !keyPassword) return '请输入钥匙密码';
  if (keyType !== WITH_PASSWORD && !keyCount) return '请输入钥匙数量';
  if (!shopSpace) return '请输入存放店面';
  return uploadImageIds ? undefined : '请上传照片协议';
}

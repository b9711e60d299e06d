/*
 * Checks that voucherOf keeps the count or the password according to keyType and blanks the other,
 * and that faultOf names a missing password.
 */
import type { KeyEntrust } from '@/services/entrustRecords';
import { faultOf, voucherOf } from './keyVoucher';

test('a password key has no count and a key that turns no password, whatever was typed before', () => {
  const typed: KeyEntrust = { keyType: 1, keyCount: '2', keyPassword: 'a_1', shopSpace: '店', uploadImageIds: 'a' };
  expect(voucherOf(typed)).toMatchObject({ keyCount: '2', keyPassword: '' });
  expect(voucherOf({ ...typed, keyType: 2 })).toMatchObject({ keyCount: '', keyPassword: 'a_1' });
  expect(faultOf({ ...typed, keyType: 2, keyPassword: '' })).toBe('请输入钥匙密码');
});

/*
 * Checks the VIP agreement rules by changing one entry at a time in an otherwise valid agreement,
 * so that each message can be traced to that entry.
 */
import type { VIPEntrust } from '@/services/entrustRecords';
import { faultOf } from './faultOf';

test('a VIP agreement is sent with amounts that are none below nothing', () => {
  const agreement: VIPEntrust = {
    startTime: '2026-01-01',
    endTime: '2026-02-01',
    type: 0,
    exchangeMoney: '300',
    deposit: '5000',
    uploadImageIds: 'a',
  };
  const faultWith = (change: Partial<VIPEntrust>) => faultOf({ ...agreement, ...change }, false);
  expect(faultWith({})).toBeUndefined();
  // The same agreement fails once the number is required, as it has none.
  expect(faultOf(agreement, true)).toBe('请输入协议编号');
  expect(['-', '-12', ''].map((deposit) => faultWith({ deposit }))).toEqual(Array(3).fill('请输入保证金'));
  // 100 is the highest rate that passes.
  expect(faultWith({ agencyFee: '100' })).toBeUndefined();
  expect(faultWith({ agencyFee: '100.5' })).toBe('请输入正确的约定中介费率');
  expect(faultWith({ ownerIdCard: '1'.repeat(17) })).toBe('请输入正确的产权人身份证号');
});

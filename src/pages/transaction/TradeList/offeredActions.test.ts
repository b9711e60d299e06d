/*
 * Runs offeredActions over a table of situations and compares the texts of the buttons, in order,
 * with the expected ones. Each row names only what differs from the defaults of `offered`. The
 * helper saves role and authentication to AppStorage before the call, because they are not among
 * the arguments.
 */
import { AppStorage } from '@/core/AppStorage';
import type { WarrantInfo } from '@/services/warrantRecords';
import { offeredActions } from './offeredActions';

interface Case {
  status?: number;
  isShow?: boolean;
  isAllPay?: 'YES' | 'NO';
  contractStatus?: number;
  role?: string;
}

/** The texts of the buttons; those that take no tap in brackets. */
function offered({ status, isShow = false, isAllPay = 'YES', contractStatus = 5, role = 'QZ' }: Case) {
  AppStorage.save('Role', role);
  AppStorage.save('Authenticate', { assign: role === 'QZ' });
  const info = { isAllPay, contractStatus, warrantStatus: 3, allocationFlag: 1 } as WarrantInfo;
  // Without a status there is no state at all, as before the flow is loaded, so the first row
  // offers 修改分派 alone.
  const state = status === undefined ? undefined : { status, isShow };
  return offeredActions({ info, state, isAvailable: true }).map(({ text, isEnabled }) =>
    isEnabled ? text : `(${text})`,
  );
}

// Status 9 is where 完成过户 can be tapped, and only when all is paid; at 4 it is shown but disabled.
// At 99 结案 takes its place without 修改分派, and `isShow` turns it into a disabled 已结案.
test.each<[Case, string[]]>([
  [{}, ['修改分派']],
  [{ status: 4 }, ['(完成过户)', '修改分派']],
  [{ status: 9 }, ['完成过户', '修改分派']],
  [{ status: 9, isShow: true }, ['完成过户', '修改分派']],
  [{ status: 9, isAllPay: 'NO' }, ['(完成过户)', '修改分派']],
  [{ status: 10 }, ['(结案)', '修改分派']],
  [{ status: 99 }, ['结案']],
  [{ status: 99, isShow: true }, ['(已结案)']],
  [{ status: 9, contractStatus: 100 }, ['修改分派']],
  [{ status: 9, role: 'A' }, []],
])('%p offers %p', (situation, texts) => expect(offered(situation)).toEqual(texts));

/*
 * Checks how stream members are grouped by role and how demand codes turn into names.
 */
import type { PushedCustomer } from '@/services/pushedCustomerService';
import { demandsOf, groupByRole } from './pushedCustomers';

test('people of the live stream stand together by role, in the order in which the roles come', () => {
  const member = (roleType: number, userName: string) => ({ roleType, roleTypeDesc: `角色${roleType}`, userName });
  expect(groupByRole([member(2, '苏'), member(1, '季'), member(2, '卢')])).toEqual([
    { roleType: 2, roleTypeDesc: '角色2', userNameArr: ['苏', '卢'] },
    { roleType: 1, roleTypeDesc: '角色1', userNameArr: ['季'] },
  ]);
  expect(groupByRole(undefined)).toEqual([]);
});

// '3,1' and '13' read alike: commas are ignored, and the names do not follow the order of the
// codes.
test.each([
  ['3,1', ['二手', '新房']],
  ['13', ['二手', '新房']],
  [['2'], ['租赁']],
  [undefined, []],
])('the demand %p reads %p', (demand, names) => {
  expect(demandsOf({ demand } as PushedCustomer)).toEqual(names);
});

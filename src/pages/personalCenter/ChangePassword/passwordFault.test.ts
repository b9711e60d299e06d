/*
 * Runs passwordFault over a table of changes that covers each of its three messages and the
 * faultless case.
 */
import { PASSWORD_HINT } from '@/core/passwordRule';
import { passwordFault } from './passwordFault';

// The third row has equal old and new passwords yet expects the hint, which pins the rule check
// before the comparison with the old one.
test.each([
  ['Vuva2026', 'short', 'other', '两次新密码不一致！'],
  ['Vuva2026', 'Vuva202', 'Vuva202', PASSWORD_HINT],
  ['Vuva202', 'Vuva202', 'Vuva202', PASSWORD_HINT],
  ['Vuva2026', 'Vuva2026', 'Vuva2026', '旧密码和新密码不能一致'],
  ['Vuva2026', 'Vuva2027', 'Vuva2027', undefined],
])('from %s to %s, repeated as %s: %p', (oldPassWord, newPassWord, newPassWordConfirm, fault) =>
  expect(passwordFault({ oldPassWord, newPassWord, newPassWordConfirm })).toBe(fault),
);

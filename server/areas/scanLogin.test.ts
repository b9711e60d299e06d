/*
 * Begins and scans codes directly in one shared world and accepts them through the area's route,
 * expecting the same refusal for every step taken out of turn.
 */
import { MID_API } from '@/core/api';
import { answersOf } from '../answersOf';
import { takePost } from '../world/people';
import { beginScanLogin, scan } from '../world/scanLogins';
import { World } from '../world/world';
import { scanLoginArea } from './scanLogin';

const world = new World();
const answer = answersOf(world, scanLoginArea);
const [user, other] = [world.account('luyuan')!, world.account('chenjingyi')!];
const accept = (code: string, by = user) => answer(MID_API.POST_CODE_LOGIN, { user: by, query: { code }, body: {} });
const OVER = '二维码已失效，请刷新后重新扫描';

test('a code signs in once, for whoever has scanned it, and not for long', () => {
  const login = beginScanLogin(world);
  // Nobody has scanned the code yet, so there is no one it could be accepted for.
  expect(() => accept(login.code)).toThrow(OVER);
  scan(world, login.code, takePost(user));
  expect(() => scan(world, login.code, takePost(other))).toThrow(OVER);
  expect(() => accept(login.code, other)).toThrow(OVER);
  accept(login.code);
  expect(login).toMatchObject({ state: 'accepted', user });
  expect(() => accept(login.code)).toThrow(OVER);

  const late = beginScanLogin(world);
  // One millisecond in the past makes the code stale without waiting or a faked clock.
  late.until = Date.now() - 1;
  expect(() => scan(world, late.code, takePost(user))).toThrow(OVER);
});

/*
 * Keeps sign-ins by scanned code, held per world and found by their code. One side begins a login
 * and looks up its state; a user first scans the code and then accepts or refuses. `waitingLogin`
 * guards both steps, so a code that is unknown, expired, answered or taken by another user ends in
 * the same message.
 */
import { randomUUID } from 'node:crypto';
import { fail } from '../area';
import type { User } from './people';
import { recordsOf } from './recordsOf';
import type { World } from './world';

interface ScanLogin {
  code: string;
  until: number;
  state: 'shown' | 'scanned' | 'accepted' | 'refused';
  /** Who has scanned it; nobody else can say yes or no to it. */
  user?: User;
}

const VALID = 3 * 60_000;

const logins = recordsOf(() => new Map<string, ScanLogin>());

export function beginScanLogin(world: World) {
  const login: ScanLogin = { code: randomUUID(), until: Date.now() + VALID, state: 'shown' };
  logins(world).set(login.code, login);
  return login;
}

export const scanLoginOf = (world: World, code: string) => logins(world).get(code);

/**
 * An accepted login is never over, so a yes given just in time can still be found after the three
 * minutes.
 */
export const isOver = ({ until, state }: ScanLogin) => state !== 'accepted' && until < Date.now();

/** What the code stands for, if it still waits for this user. */
function waitingLogin(world: World, code: string, user: User) {
  const login = scanLoginOf(world, code);
  const isWaiting = login && !isOver(login) && (login.state === 'shown' || login.state === 'scanned');
  if (!isWaiting || (login.user && login.user !== user)) return fail('二维码已失效，请刷新后重新扫描');
  return login;
}

export function scan(world: World, code: string, user: User) {
  Object.assign(waitingLogin(world, code, user), { state: 'scanned', user });
}

export function answer(world: World, code: string, user: User, state: 'accepted' | 'refused') {
  const login = waitingLogin(world, code, user);
  if (login.state !== 'scanned') fail('二维码已失效，请刷新后重新扫描');
  login.state = state;
}

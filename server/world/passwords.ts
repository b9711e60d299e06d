import { followsPasswordRule, PASSWORD_HINT } from '@/core/passwordRule';
import { fail } from '../area';
import type { Account } from './people';
import { recordsOf } from './recordsOf';
import type { World } from './world';
import { WrongTries } from './wrongTries';

/** Apart from wrong codes, so that who has forgotten his password can set another one with a code. */
const wrongPasswords = recordsOf(() => new WrongTries<Account>('密码错误次数过多，请10分钟后再试'));

export const isPasswordOf = (world: World, account: Account, entered: unknown) =>
  wrongPasswords(world).judge(account, entered === account.password);

export function setPassword(world: World, account: Account, password: string) {
  if (!followsPasswordRule(password)) fail(PASSWORD_HINT);
  account.password = password;
  account.passwordVersion += 1;
  account.firstLogin = false;
  wrongPasswords(world).forget(account);
}

import { DEFAULT_API } from '@/core/api';
import { type Area, fail } from '../area';
import { closeAccount } from '../world/accountClosing';
import type { Account, User } from '../world/people';
import { recordsOf } from '../world/recordsOf';
import { roleOf } from '../world/roles';

/** Codes for this are good for nothing else. */
const PURPOSE = '账号注销';
const PROOF_LASTS = 5 * 60_000;

const isAdministrator = ({ posts }: Account) => posts.some(({ roleNum }) => roleOf(roleNum).role === 'SA');

/** By which code somebody has proved that the account's number is his. */
const proofs = recordsOf(() => new Map<Account, { code: unknown; until: number }>());

/** An account is closed by its owner alone: the code goes to the account's own number, whatever the request names. */
export const accountClosingArea: Area = ({ get, post, world }) => {
  const proofOf = (user: User) => {
    const proof = proofs(world).get(user);
    return proof && proof.until > Date.now() ? proof : undefined;
  };

  /** Nobody else could do what is left to the office. */
  const refuseLastAdministrator = (user: User) => {
    const others = world.staff.filter((one) => one !== user && isAdministrator(one));
    if (isAdministrator(user) && !others.length) fail('您是唯一的管理员，暂不能注销账号');
  };

  post(DEFAULT_API.USER_ACCOUNT_LOG_OFF_SEND, ({ user }) => {
    refuseLastAdministrator(user);
    world.sms.send(user.phone, PURPOSE);
    return '验证码已发送';
  });

  post<{ code: string }>(DEFAULT_API.USER_ACCOUNT_LOG_OFF_CHECK, ({ user, body: { code } }) => {
    // Who thinks it over and comes back has used his code up already.
    if (proofOf(user)?.code === code) return;
    if (!world.sms.take(user.phone, code, PURPOSE)) fail('验证码错误或已过期');
    proofs(world).set(user, { code, until: Date.now() + PROOF_LASTS });
  });

  get(DEFAULT_API.USER_ACCOUNT_LOG_OFF_APPLY, ({ user }) => {
    if (!proofOf(user)) fail('验证已过期，请重新获取验证码');
    refuseLastAdministrator(user);
    proofs(world).delete(user);
    closeAccount(world, user);
  });
};

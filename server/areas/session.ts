import { DEFAULT_API, MID_API } from '@/core/api';
import { type Area, fail } from '../area';
import type { Sessions } from '../sessions';

export const sessionArea =
  (sessions: Sessions): Area =>
  ({ get, post, world }) => {
    post<{ loginName: string; password: string }>(
      MID_API.LOGIN_V2,
      ({ body }) => {
        const account = world.account(body.loginName);
        if (!account || account.password !== body.password) fail('账号或密码错误');
        const { id, role, roleNum } = account;
        return { token: sessions.open(account), userId: id, role, roleNum, details: account.authenticate };
      },
      { open: true },
    );

    post(MID_API.LOGOUT, ({ token }) => {
      sessions.end(token);
    });

    get(DEFAULT_API.GET_SELF_INFO, ({ user }) => ({ id: user.id, name: user.name }));
  };

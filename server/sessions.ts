import { createHmac, timingSafeEqual } from 'node:crypto';
import type { Account } from './world/people';
import type { World } from './world/world';

/**
 * Tokens are signed, not stored: a restart signs nobody out. One dies with the password it was made for,
 * or when its session is ended.
 */
export function createSessions(key: string) {
  const ended = new Set<string>();
  const sign = (text: string) => createHmac('sha256', key).update(text).digest('base64url');

  return {
    open(account: Account) {
      const text = Buffer.from(JSON.stringify([account.id, account.passwordVersion, Date.now()])).toString('base64url');
      return `${text}.${sign(text)}`;
    },
    end: (token: string) => ended.add(token),
    accountOf(token: string, world: World): Account | undefined {
      const [text, signature] = token.split('.');
      if (!text || !signature || ended.has(token)) return undefined;
      const expected = Buffer.from(sign(text));
      const given = Buffer.from(signature);
      if (expected.length !== given.length || !timingSafeEqual(expected, given)) return undefined;
      const [id, passwordVersion] = JSON.parse(Buffer.from(text, 'base64url').toString()) as [string, number];
      const account = world.accountById(id);
      return account?.passwordVersion === passwordVersion ? account : undefined;
    },
  };
}

export type Sessions = ReturnType<typeof createSessions>;

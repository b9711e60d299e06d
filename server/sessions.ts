import { createHmac, timingSafeEqual } from 'node:crypto';
import { type Account, takePost, worksHere } from './world/people';
import type { World } from './world/world';

type TokenText = [accountId: string, post: number, passwordVersion: number, openedAt: number];

/**
 * Tokens are signed, not stored: a restart signs nobody out. Each is for one post of its account. It dies with
 * the password it was made for, or when its session is ended.
 */
export function createSessions(key: string, ended = new Set<string>()) {
  const sign = (text: string) => createHmac('sha256', key).update(text).digest('base64url');

  function read(token: string, world: World) {
    const [text, signature, ...more] = token.split('.');
    if (!text || !signature || more.length || ended.has(text)) return undefined;
    const expected = Buffer.from(sign(text));
    const given = Buffer.from(signature);
    if (expected.length !== given.length || !timingSafeEqual(expected, given)) return undefined;
    const [id, postIndex, passwordVersion] = JSON.parse(Buffer.from(text, 'base64url').toString()) as TokenText;
    const account = world.accountById(id);
    const post = account?.posts[postIndex];
    if (!account || !post || account.passwordVersion !== passwordVersion) return undefined;
    return worksHere(account) ? { account, post } : undefined;
  }

  return {
    /** Another service's sessions: it has tokens of its own, which end with the session that they were made for. */
    of: (service: string) => createSessions(`${key} ${service}`, ended),
    openWithin(token: string) {
      const [text] = token.split('.');
      return `${text}.${sign(text)}`;
    },
    open(account: Account, post = account.post) {
      const content: TokenText = [account.id, account.posts.indexOf(post), account.passwordVersion, Date.now()];
      const text = Buffer.from(JSON.stringify(content)).toString('base64url');
      return `${text}.${sign(text)}`;
    },
    end: (token: string) => ended.add(token.split('.')[0]),
    /** Asks, and lets the person's role be. */
    isOpen: (token: string, world: World) => Boolean(read(token, world)),
    accountOf(token: string, world: World): Account | undefined {
      const session = read(token, world);
      if (session && session.account.post !== session.post) takePost(session.account, session.post);
      return session?.account;
    },
  };
}

export type Sessions = ReturnType<typeof createSessions>;

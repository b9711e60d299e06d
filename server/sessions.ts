import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';
import { type Account, postAtSignIn, takePost, type User, worksHere } from './world/people';
import type { World } from './world/world';

/** A password opens an account for as long as neither changes. */
interface Opened {
  accountId: string;
  passwordVersion: number;
}

interface TokenContent extends Opened {
  /** Its position among the account's posts. */
  post: number;
  /** Which the token comes from. */
  signIn: Opened & { id: string };
}

function accountOpenedBy({ accountId, passwordVersion }: Opened, world: World) {
  const account = world.accountById(accountId);
  return account?.passwordVersion === passwordVersion && worksHere(account) ? account : undefined;
}

/**
 * Tokens are signed, not stored: a restart signs nobody out. Each is for one post of its account, and names the sign-in
 * that it comes from, for a change of role and a colleague's account are opened by an earlier token. It dies with that
 * sign-in, and with the password of either account.
 */
export function createSessions(key: string, ended = new Set<string>()) {
  const sign = (text: string) => createHmac('sha256', key).update(text).digest('base64url');

  function contentOf(token: string): TokenContent | undefined {
    const [text, signature, ...more] = token.split('.');
    if (!text || !signature || more.length) return undefined;
    const expected = Buffer.from(sign(text));
    const given = Buffer.from(signature);
    if (expected.length !== given.length || !timingSafeEqual(expected, given)) return undefined;
    return JSON.parse(Buffer.from(text, 'base64url').toString());
  }

  function read(token: string, world: World) {
    const content = contentOf(token);
    const account = content && accountOpenedBy(content, world);
    if (!content || !account) return undefined;
    const { post: place, signIn } = content;
    const post = account.posts[place];
    return post && !ended.has(signIn.id) && accountOpenedBy(signIn, world) ? { account, post } : undefined;
  }

  return {
    /** Another service's sessions: it has tokens of its own, which end with the session that they were made for. */
    of: (service: string) => createSessions(`${key} ${service}`, ended),
    openWithin(token: string) {
      const [text] = token.split('.');
      return `${text}.${sign(text)}`;
    },
    /** Somebody signs in, or goes on from the session of an earlier token: in another role, or as a colleague. */
    open(account: Account, post = postAtSignIn(account), earlier = '') {
      const opened: Opened = { accountId: account.id, passwordVersion: account.passwordVersion };
      const signIn = contentOf(earlier)?.signIn ?? { ...opened, id: randomUUID() };
      const content: TokenContent = { ...opened, post: account.posts.indexOf(post), signIn };
      const text = Buffer.from(JSON.stringify(content)).toString('base64url');
      return `${text}.${sign(text)}`;
    },
    /** Whether he has signed in himself. */
    isOwn: (token: string, { id }: Account) => contentOf(token)?.signIn.accountId === id,
    /** Signs out, and ends all that has been opened since that sign-in. */
    end(token: string) {
      const content = contentOf(token);
      if (content) ended.add(content.signIn.id);
    },
    /** Asks, and lets the person's role be. */
    isOpen: (token: string, world: World) => Boolean(read(token, world)),
    accountOf(token: string, world: World): User | undefined {
      const session = read(token, world);
      return session && takePost(session.account, session.post);
    },
  };
}

export type Sessions = ReturnType<typeof createSessions>;

import type { Area, AreaTools, Call, UploadedFile } from './area';
import { type Account, type Post, takePost } from './world/people';
import type { World } from './world/world';

interface Question {
  user?: Account;
  /** In which of his posts he asks, if not in that of his sign-in. */
  post?: Post;
  token?: string;
  ids?: string[];
  query?: object;
  body?: unknown;
  files?: UploadedFile[];
  headers?: Call['headers'];
  region?: string;
}

/** The id of a picture that somebody has uploaded. */
export const photoIn = (world: World) =>
  world.upload({ name: 'photo.jpg', type: 'image/jpeg', bytes: Buffer.from('') });

/**
 * Asks areas without a network: `const answer = answersOf(world, keysArea)`, then `answer<Reply>(path, { user, body })`.
 * Where a path is both read and written, a body writes.
 */
export function answersOf(world: World, ...areas: Area[]) {
  const [read, written] = [new Map<string, (call: Call) => unknown>(), new Map<string, (call: Call) => unknown>()];
  const registerIn = (routes: typeof read) => (path: string, handler: unknown) =>
    void routes.set(path, handler as (call: Call) => unknown);
  const [get, post] = [read, written].map(registerIn);
  for (const area of areas) area({ get, post, put: post, world } as AreaTools);

  return <Reply>(path: string, { ids = [], query = {}, body, user, post, ...question }: Question) => {
    const handler = body ? (written.get(path) ?? read.get(path)) : (read.get(path) ?? written.get(path));
    if (!handler) throw new Error(`nobody answers ${path}`);
    const call = {
      world,
      ids,
      id: ids[0],
      query,
      body: body ?? {},
      origin: 'http://platform',
      region: 'sz',
      user: user && takePost(user, post),
      ...question,
    };
    return handler(call as unknown as Call) as Reply;
  };
}

import type { Area, AreaTools, Call, UploadedFile } from './area';
import type { Account } from './world/people';
import type { World } from './world/world';

interface Question {
  user?: Account;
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

  return <Reply>(path: string, { ids = [], query = {}, body, ...question }: Question) => {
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
      ...question,
    };
    return handler(call as Call) as Reply;
  };
}

import type { AreaTools } from '../area';

/** Keeps who has looked at a house's facts and papers, or changed them. */
export function keepMarkLogs({ post, world }: AreaTools, paths: string[]) {
  for (const log of paths) {
    post(log, ({ user, ids, body }) => void world.sinks.analytics.push({ ...body, log, userId: user.id, ids }));
  }
}

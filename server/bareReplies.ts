import { BFF_API, C_BFF_API, DEFAULT_API, IM_API, MID_API, NO_TOKEN_API } from '@/core/api';
import type { ReplyShape } from '../scripts/replyTypes';

/** What may be absent from a reply and is left out: all of it, or what is neither a record nor a list. */
export type LeftOut = 'all' | 'values';

const tables: Record<string, string>[] = [DEFAULT_API, MID_API, BFF_API, C_BFF_API, IM_API, NO_TOKEN_API];
const names = new Map(tables.flatMap(Object.entries).map(([name, path]) => [path, name]));

/** Read from the types of the services once, when first asked for: that takes seconds. */
let shapes: Record<string, ReplyShape | undefined> | undefined;

export function createBareReplies() {
  let leftOut: LeftOut | undefined;

  function bare(value: unknown, shape: ReplyShape | undefined): unknown {
    if (typeof value !== 'object' || value === null || !shape) return value;
    if (Array.isArray(value)) return value.map((item) => bare(item, shape.each));
    const kept = Object.entries(value).flatMap(([name, member]) => {
      const field = shape.fields?.[name] ?? (shape.each && { isOptional: false, shape: shape.each });
      const stays = field && (!field.isOptional || (leftOut === 'values' && typeof member === 'object'));
      return stays ? [[name, bare(member, field.shape)]] : [];
    });
    return Object.fromEntries(kept);
  }

  return {
    async begin(what: LeftOut) {
      const { replyShapes } = await import('../scripts/replyTypes');
      shapes ??= replyShapes(process.cwd());
      leftOut = what;
    },
    /** What a back end that gives no more than the services count on answers at a path. */
    of(path: string, reply: unknown) {
      // A right that is absent is not unknown but refused.
      const isWhole = !leftOut || path === DEFAULT_API.GET_AUTHENTICATE;
      return isWhole ? reply : bare(reply, shapes?.[names.get(path) ?? '']);
    },
  };
}

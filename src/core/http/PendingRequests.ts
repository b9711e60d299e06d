/** The writes under way: a second identical one is refused until the first has been answered. */
const pending = new Map<string, { ended: Promise<void>; end: () => void }>();

interface Watch {
  writes: Promise<void>[];
  isQuiet: boolean;
}

/** The innermost `watch` under way. */
let watched: Watch | undefined;

function within<T>(watch: Watch | undefined, ask: () => T) {
  const outer = watched;
  watched = watch;
  try {
    return ask();
  } finally {
    watched = outer;
  }
}

/** Form data has no JSON text of its own, so its parts stand for it. */
function bodyText(body: unknown): unknown {
  if (!(body instanceof FormData)) return body ?? {};
  // React Native's form data lists its parts, the browser's is iterable.
  const native = body as FormData & { getParts?: () => unknown[] };
  const parts = native.getParts?.() ?? [...(body as unknown as Iterable<[string, unknown]>)];
  return parts.map((part) =>
    JSON.stringify(part, (_key, value) =>
      typeof Blob !== 'undefined' && value instanceof Blob
        ? [(value as File).name, value.size, value.type, (value as File).lastModified]
        : value,
    ),
  );
}

export function pendingRequestKey(baseURL: string, url: string, method: string, body: unknown) {
  return JSON.stringify({ baseURL, url, method: method.toLowerCase(), data: bodyText(body) });
}

export const pendingRequests = {
  /** False when an equal write is still under way. */
  add(key: string) {
    const equal = pending.get(key);
    if (equal) {
      watched?.writes.push(equal.ended);
      return false;
    }
    let end = () => {};
    const ended = new Promise<void>((resolve) => {
      end = resolve;
    });
    pending.set(key, { ended, end });
    watched?.writes.push(ended);
    return true;
  },
  remove(key: string) {
    pending.get(key)?.end();
    pending.delete(key);
  },
  /** Whether a page is loading: what it asks for is read, though it may be sent as a write. */
  isWatching: () => Boolean(watched),
  /** Whether the user has not asked for what the page loads: he sees neither that it loads nor that it failed. */
  isQuiet: () => Boolean(watched?.isQuiet),
  ended: async (key: string) => pending.get(key)?.ended,
  /** Runs `ask`; `ended` waits for all writes that it sent at once, and for those that stood in its way. */
  watch<T>(ask: () => T, isQuiet = false) {
    const own: Watch = { writes: [], isQuiet: isQuiet || Boolean(watched?.isQuiet) };
    return { answer: within(own, ask), ended: () => Promise.all(own.writes) };
  },
  /**
   * For a load that asks for more once it has an answer: only what goes out at once counts as part of it, and what a step
   * sends. Called before the first `await`:
   * `const step = pendingRequests.steps(); const task = await …; return step(() => approvalApi.getUsersDetail(task.id))`
   */
  steps() {
    const own = watched;
    return <T>(ask: () => T) => within(own, ask);
  },
  /** For what no tap has asked for: whatever `look` sends at once neither shows that it loads nor that it failed. */
  quietly(look: () => unknown) {
    this.watch(look, true);
  },
};

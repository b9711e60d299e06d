/** As many replies are remembered: a phone asks again within minutes. */
const REMEMBERED = 500;

/**
 * Carries out each numbered write once: sent again, because its answer was lost, it gets the reply of the first time. One
 * that failed has changed nothing and is tried anew.
 */
export function createCarriedOut() {
  const replies = new Map<string, Promise<object>>();
  return async (number: string, carryOut: () => Promise<object>) => {
    const first = replies.get(number);
    if (first) return first;
    const begun = carryOut();
    replies.set(number, begun);
    if (replies.size > REMEMBERED) replies.delete(replies.keys().next().value as string);
    const reply = await begun;
    if ('code' in reply && reply.code !== 0) replies.delete(number);
    return reply;
  };
}

import { uuid } from '../utils/uuid';

/** For how long an equal write counts as the one whose answer was lost. */
const COUNTS_AS_SAME = 10 * 60_000;

/** The last one of each address: after any other write there, an equal one means what it says. */
const unanswered = new Map<string, { key: string; number: string; lostAt: number }>();

/**
 * Every write goes out under a number. Where its answer was lost nobody knows whether it was stored, so the user sends it
 * again: it keeps its number then, by which the server answers without storing it twice.
 */
export const writeNumbers = {
  numberOf(address: string, key: string) {
    const before = unanswered.get(address);
    return before?.key === key && Date.now() - before.lostAt < COUNTS_AS_SAME ? before.number : uuid();
  },
  answered: (address: string) => void unanswered.delete(address),
  lost: (address: string, key: string, number: string) =>
    void unanswered.set(address, { key, number, lostAt: Date.now() }),
};

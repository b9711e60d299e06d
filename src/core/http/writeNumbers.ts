import { uuid } from '../utils/uuid';

/** For how long an equal write counts as the one whose answer was lost. */
const COUNTS_AS_SAME = 2 * 60_000;

const unanswered = new Map<string, { number: string; lostAt: number }>();

/**
 * Every write goes out under a number. Where its answer was lost nobody knows whether it was stored, so the user sends it
 * again: it keeps its number then, by which the server answers without storing it twice.
 */
export const writeNumbers = {
  numberOf(key: string) {
    const before = unanswered.get(key);
    return before && Date.now() - before.lostAt < COUNTS_AS_SAME ? before.number : uuid();
  },
  answered: (key: string) => void unanswered.delete(key),
  lost: (key: string, number: string) => void unanswered.set(key, { number, lostAt: Date.now() }),
};

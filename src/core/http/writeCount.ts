/**
 * How many writes have ended, be it with an answer or without: what was asked for before the newest one may be out of date.
 * A stored file changes no record, nor does what the user has not asked for; and what a page sends while it loads is read,
 * though it may go out as a write.
 */
let ended = 0;

export const writeCount = {
  now: () => ended,
  add() {
    ended += 1;
  },
};

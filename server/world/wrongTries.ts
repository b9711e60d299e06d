import { fail } from '../area';

const MOST = 5;
const LOCKED = 10 * 60_000;

/** Counts what somebody has entered wrongly. Whoever guesses is stopped for a while. */
export class WrongTries<Key> {
  private readonly tries = new Map<Key, { count: number; at: number }>();

  constructor(private readonly refusal: string) {}

  judge(key: Key, isRight: boolean) {
    const before = this.tries.get(key);
    const count = before && before.at + LOCKED > Date.now() ? before.count : 0;
    if (count >= MOST) fail(this.refusal);
    if (isRight) this.forget(key);
    else this.tries.set(key, { count: count + 1, at: Date.now() });
    return isRight;
  }

  forget(key: Key) {
    this.tries.delete(key);
  }
}

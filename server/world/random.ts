/** Tens of thousands are made with each world, so this is a class: its methods are there once. */
class Numbers {
  private state: number;

  constructor(seed: number) {
    // neighbouring seeds must not give similar numbers
    this.state = Math.imul(seed ^ (seed >>> 15), 0x9e3779b1) >>> 0;
  }

  next() {
    this.state = (this.state + 0x6d2b79f5) >>> 0;
    const { state } = this;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  }

  /** A whole number, both ends included. */
  int(from: number, to: number) {
    return from + Math.floor(this.next() * (to - from + 1));
  }

  pick<T>(items: readonly T[]) {
    return items[this.int(0, items.length - 1)];
  }

  chance(share: number) {
    return this.next() < share;
  }
}

/** The same numbers at every start, so that a house stays the same house. */
export const seeded = (seed: number) => new Numbers(seed);

export type Random = Numbers;

/** The same numbers at every start, so that a house stays the same house. */
export function seeded(seed: number) {
  // neighbouring seeds must not give similar numbers
  let state = Math.imul(seed ^ (seed >>> 15), 0x9e3779b1) >>> 0;
  const next = () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  const int = (from: number, to: number) => from + Math.floor(next() * (to - from + 1));
  return {
    next,
    /** A whole number, both ends included. */
    int,
    pick: <T>(items: readonly T[]) => items[int(0, items.length - 1)],
    chance: (share: number) => next() < share,
  };
}

export type Random = ReturnType<typeof seeded>;

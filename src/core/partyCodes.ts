const fiveFrom = (first: number) => Array.from({ length: 5 }, (_, place) => first + place);

/** Who signs a contract, by code: the main party of each side, those beside him, and those who speak for him. */
export const partyCodes = {
  sale: {
    owner: { main: [100], joint: fiveFrom(107), agent: fiveFrom(117) },
    customer: { main: [101], joint: fiveFrom(102), agent: fiveFrom(112) },
  },
  rent: {
    owner: { main: [2], joint: fiveFrom(8), agent: fiveFrom(18) },
    customer: { main: [1], joint: fiveFrom(3), agent: fiveFrom(13) },
  },
};

/** How far somebody's signature is, by `onLineSignStatus`. */
export const lineSignStatus = { waiting: 0, signed: 99, failed: -1, void: -2 } as const;

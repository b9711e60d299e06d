/** How far somebody has proved who he is. */
export const REAL_NAME = { unproven: 0, underReview: 1, certified: 2, refused: 3 } as const;

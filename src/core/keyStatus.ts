/** Where a key is. As a filter of a person's keys, `returned` are those he has had. */
export const KEY_STATUS = { returned: 0, borrowed: 1, waiting: 2 } as const;

export type KeyStatus = (typeof KEY_STATUS)[keyof typeof KEY_STATUS];

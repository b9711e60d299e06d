type Id = string | number | null | undefined;

/** An id that is a number in one reply may be a text in another. "不限" has an empty one, which is that of no record. */
export const isSameId = (one: Id, other: Id) => String(one) === String(other);

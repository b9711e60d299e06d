type Id = string | number | null | undefined;

/** An id that is a number in one place may be a text in another. An absent one is nobody's. */
export const isSameId = (one: Id, other: Id) => Boolean(one) && String(one) === String(other);

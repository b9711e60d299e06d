/** The file ids of a paper's photos, which travel as one text; there may be none. */
export const idsOf = (joined?: string | null) => (joined ?? '').split(',').filter(Boolean);

/** A browser window has no orientation to lock. */
export const lockToPortrait = async () => undefined;

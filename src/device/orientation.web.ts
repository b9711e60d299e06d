/** A browser window has no orientation to lock. */
export const lockToPortrait = async () => undefined;
export const lockToLandscape = lockToPortrait;

export const isLandscapeLeft = async () => false;

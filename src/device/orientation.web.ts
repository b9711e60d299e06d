/** A browser window has no orientation to lock. */
export const lockToPortrait = async () => undefined;

export const isLandscapeLeft = async () => false;

/** A browser's links are addresses of pages. */
export function listenToLinks(_onLink: (link: string) => void) {}

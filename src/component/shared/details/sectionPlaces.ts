/** A section counts as reached a hair before it is: offsets are rounded. */
const NEARLY = 2;

/** The section that is being read, of those that begin at `places`. */
export const sectionAt = (places: number[], offset: number) =>
  Math.max(places.filter((place) => place <= offset + NEARLY).length - 1, 0);

const PAGE = 10;

/** Pages of ten; the last one has room for the tile with all applications. */
export function appPages<T>(applications: T[]): T[][] {
  if (!applications.length) return [];
  const count = Math.floor(applications.length / PAGE) + 1;
  return Array.from({ length: count }, (_, page) => applications.slice(page * PAGE, (page + 1) * PAGE));
}

/** The path of the first value that `given` lacks of those that `wanted` has. */
function firstMissing(given, wanted, path = []) {
  if (typeof wanted === 'string') return typeof given === 'string' && given ? undefined : path.join('.');
  return Object.entries(wanted)
    .map(([name, value]) => firstMissing(given?.[name], value, [...path, name]))
    .find(Boolean);
}

/**
 * What a release's settings lack, if anything. It needs whatever stands in those of the local platform. Its regions are
 * its own, but each is complete, and one is `sz`, with which the app begins.
 */
export function missingSetting(settings, { madeFor, regions: { sz }, ...wanted }) {
  const names = ['sz', ...Object.keys(settings.regions ?? {})];
  return firstMissing(settings, { ...wanted, regions: Object.fromEntries(names.map((name) => [name, sz])) });
}

/** A version as a number that can be compared: 3.4.12 gives 30412. */
export function versionTagOf(version: string) {
  const [major, minor, patch] = version.split('.').map(Number);
  return major * 10_000 + minor * 100 + patch;
}

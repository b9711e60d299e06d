/** What a page tells where the app's own web view is missing: the same words that this would pass on. */
export function readPageWords(data: string): { nativeTitle?: string; jsOpenShareMod?: object } {
  try {
    const { nativeTitle, jsOpenShareMod } = Object(JSON.parse(data)) as Record<string, unknown>;
    return {
      nativeTitle: typeof nativeTitle === 'string' ? nativeTitle : undefined,
      jsOpenShareMod: typeof jsOpenShareMod === 'object' && jsOpenShareMod ? jsOpenShareMod : undefined,
    };
  } catch {
    return {};
  }
}

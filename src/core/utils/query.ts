type Value = string | number | boolean | null | undefined;

/** The pairs of a record as query text; an absent value stays as an empty one. */
export const urlEncode = (pairs: Record<string, Value>) =>
  Object.entries(pairs)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(value ?? '')}`)
    .join('&');

function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

export function urlDecode(query: string): Record<string, string> {
  const pairs = query.replace(/^\?/, '').split('&').filter(Boolean);
  return Object.fromEntries(
    pairs.map((pair) => {
      const [key, ...value] = pair.split('=');
      return [decode(key), decode(value.join('='))];
    }),
  );
}

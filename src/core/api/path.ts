type Value = string | number | boolean | null | undefined;

/**
 * The address of an endpoint: ids follow the constant behind a "/", a record becomes the query.
 * Everything is encoded, so a value cannot change the path; absent query values are left out.
 */
export function path(constant: string, ...parts: (string | number | Record<string, Value>)[]) {
  let address = constant;
  for (const part of parts) {
    if (typeof part !== 'object') {
      address += `/${encodeURIComponent(part)}`;
      continue;
    }
    const query = Object.entries(part)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`);
    if (query.length) address += (address.includes('?') ? '&' : '?') + query.join('&');
  }
  return address;
}

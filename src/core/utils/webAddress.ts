const schemeOf = (address: string) => /^\s*([a-z][a-z\d+.-]*):/i.exec(address)?.[1].toLowerCase();

/** Only these are shown as a page: in a browser a `javascript:` address would run with the app's rights. */
export const isWebAddress = (address: string) => /^https?$/.test(schemeOf(address) ?? '');

/** What a link may open outside the app, such as a telephone number or a map. */
export const mayOpenOutside = (address: string) =>
  !['javascript', 'data', 'file', 'blob', 'content', undefined].includes(schemeOf(address));

/** Scheme, host and port of a web address. */
export const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

import { config } from './config';

const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
};

/** Whether a package may be fetched from there: over https, or from the platform that a test build talks to. */
export function isTrustedSource(address: string) {
  const origin = originOf(address);
  return Boolean(
    origin?.startsWith('https://') || (config.APP_ENV !== 'prod' && origin === originOf(config.getCommonDomain())),
  );
}

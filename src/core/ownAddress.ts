import { config } from './config';
import { isTrustedSource } from './trustedSource';
import { isWebAddress } from './utils/webAddress';

function parsed(address: string) {
  try {
    return isWebAddress(address) ? new URL(address) : undefined;
  } catch {
    return undefined;
  }
}

/** Whether a web address belongs to the platform. */
export function isOwnAddress(address: string) {
  const host = parsed(address)?.hostname;
  return Boolean(host) && config.PLATFORM_HOSTS.some((own) => host === own || host?.endsWith(`.${own}`));
}

/** Only there may a page learn who the user is. */
export const mayKnowUser = (address: string) => isOwnAddress(address) && isTrustedSource(address);

/**
 * Whether this is what a computer shows that wants to be signed in. The session goes to the scanned address, so no other
 * one of the platform will do: it might write something in the user's name.
 */
export const isScanLogin = (address: string) => mayKnowUser(address) && parsed(address)?.pathname === config.scanLogin;

/** The code of such an address: whatever its query holds first. */
export const loginCodeOf = (address: string) => [...(parsed(address)?.searchParams.values() ?? [])][0] ?? '';

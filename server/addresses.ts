import type { IncomingMessage } from 'node:http';
import { hostname, networkInterfaces } from 'node:os';
import settings from '../settings.json';

const ownNames = ['localhost', '127.0.0.1', '[::1]', hostname().toLowerCase()];
const named = URL.canParse(settings.origin) ? new URL(settings.origin).host : '';

function isOwnAddress(address: string) {
  const interfaces = Object.values(networkInterfaces()).flatMap((found) => found ?? []);
  return interfaces.some((one) => one.address === address);
}

/** An address of this machine, or the one that the settings name. */
const isOurs = ({ host, hostname: name }: URL) =>
  host === named || ownNames.includes(name) || isOwnAddress(name.replace(/^\[|\]$/g, ''));

/** A picture that lies here. Any other address would be loaded by the phones of all who see it. */
export function isOurPicture(address: string) {
  const url = URL.canParse(address) && new URL(address);
  return url && /^https?:$/.test(url.protocol) && isOurs(url) && /^\/(img|watermark)\//.test(url.pathname);
}

function askedOrigin({ headers: { host } }: Pick<IncomingMessage, 'headers'>) {
  const asked = URL.canParse(`http://${host}`) && new URL(`http://${host}`);
  return asked && isOurs(asked) ? asked.origin : undefined;
}

/** Where this platform is reached. Links are made of it, so a stranger's address in the request does not count. */
export const originOf = (request: Pick<IncomingMessage, 'headers' | 'socket'>) =>
  askedOrigin(request) ?? `http://127.0.0.1:${request.socket.localPort}`;

/** From this machine, and from no website that is open on it, also none whose name has come to lead here. */
export function isFromHere(request: IncomingMessage) {
  const { headers, socket } = request;
  const sender = socket.remoteAddress?.replace(/^::ffff:/, '') ?? '';
  const isForeign = headers.origin !== undefined && headers.origin !== originOf(request);
  const isNamedOtherwise = headers.host !== undefined && !askedOrigin(request);
  return !isForeign && !isNamedOtherwise && isOwnAddress(sender);
}

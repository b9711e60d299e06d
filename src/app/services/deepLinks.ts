import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { isOwnAddress } from '@/core/ownAddress';
import { hasOpenSession } from '@/core/session';
import { urlDecode, urlEncode } from '@/core/utils/query';
import { isWebAddress } from '@/core/utils/webAddress';

interface DeepLinkRequest {
  page?: string;
  param?: object;
}

/** They act in the user's name as soon as they are drawn, so only the app itself opens them. */
const notForLinks = ['ScanLogin', 'ContractPayment'];

/** A web page of somebody else's would stand under the app's own header. */
const holdsForeignAddress = (value: unknown): boolean =>
  typeof value === 'string'
    ? isWebAddress(value) && !isOwnAddress(value)
    : Object.values(value ?? {}).some(holdsForeignAddress);

/** The native side sends query text or a record; either may come as JSON text, even twice. */
function read(payload: unknown): string | DeepLinkRequest | null {
  let request = payload;
  for (let round = 0; round < 2; round += 1) {
    if (typeof request !== 'string' || request.startsWith('fromPage')) break;
    request = JSON.parse(request);
  }
  return request as string | DeepLinkRequest | null;
}

/** Opens what a link from outside the app asks for; a signed-out user first has to sign in. */
export function gotoRNPage(payload: unknown) {
  if (!hasOpenSession()) return;
  try {
    const request = read(payload);
    if (typeof request === 'string') openByQuery(request);
    else if (request?.page && !notForLinks.includes(request.page) && !holdsForeignAddress(request.param))
      NavigationService.pushPage(request.param ?? {}, request.page);
  } catch {
    // Not one of the app's links.
  }
}

/** A link has its request behind the "?": query text as above, or the pairs `page` and `param`, the latter as JSON text. */
export function openLink(link: string) {
  const [, query = ''] = link.split(/\?(.*)/s);
  const { page, param } = urlDecode(query);
  gotoRNPage(page ? `{"page":${JSON.stringify(page)},"param":${param || '{}'}}` : query);
}

function openByQuery(query: string) {
  const pairs = urlDecode(query);
  if (pairs.toPage !== 'DAVIR') return;
  NavigationService.goPage({ routerKey: pairs.routerKey, urlParams: urlEncode(pairs) }, 'AnchorHome');
}

/** A tapped notification of this type leads to the messages. */
const MESSAGE = 0;

export function openNotification(key: unknown) {
  if (!hasOpenSession()) return;
  try {
    if (JSON.parse(String(key)).type !== MESSAGE) return;
  } catch {
    return;
  }
  NavigationService.goPage({}, 'RootPage');
  setTimeout(() => events.emit('switchToMessagePage'), 500);
}

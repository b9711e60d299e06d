import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';

/** From where the customer was opened. */
export interface Opener {
  referer?: string;
  /** Both are set when a mini-program has opened him. */
  appId?: string;
  isQy?: string | boolean;
}

/** Goes back to where the customer was opened, since his page has nothing more to show. */
export function leaveInvalidCustomer({ referer, appId, isQy }: Opener, closeScreen: () => void) {
  if (appId && isQy) {
    NavigationService.goPage({}, 'RootPage');
    return NavigationService.openUniApp('zizi-v');
  }
  if (referer === 'CustomerPage') return NavigationService.goPage({}, 'RootPage');
  // That list keeps what it shows, and lies below the customer's page.
  if (referer === 'ContractAgentDataList') return NavigationService.closeScreens(2);
  if (referer === 'OnlineShop') {
    events.emit('_refreshVisitorListData');
    return NavigationService.goPage({ tabIndex: 3 }, 'OnlineShop');
  }
  events.emit('refreshCustomerDetail');
  closeScreen();
}

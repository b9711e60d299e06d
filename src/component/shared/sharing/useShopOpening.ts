import { Dialog } from '@/component/PQComponent/Dialog';
import { Toast } from '@/component/PQComponent/Toast';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { onlineShopApi } from '@/services/onlineShopService';

/**
 * Who may have a shop on the web opens it before he shares from the bar of a page. `onOpened` brings the page's own record
 * up to date, which says whether it can join the shop.
 */
export function useShopOpening(onOpened: () => Promise<void>) {
  const mayHaveShop = Boolean(AppStorage.get('Authenticate')?.onlineShop);
  const status = useLoad(onlineShopApi.getOnlineShopStatus, [], { isWaiting: !mayHaveShop });

  async function openShop() {
    await onlineShopApi.modifyOnlineShopStatus(1);
    events.emit('refreshOnlineShopStatus');
    await Promise.all([onOpened(), status.reload()]);
    Toast.show('网店已成功开启');
  }

  const askToOpenShop = () =>
    Dialog.show({
      type: 'confirm',
      title: '提示',
      content: '需【开启网店】后，才支持分享房源',
      rightText: '开启网店',
      confirmAfterClose: true,
      onConfirm: () => void openShop().catch(() => undefined),
    });

  const isShopClosed = mayHaveShop && status.status !== 'loading' && !status.data;
  /** Shares, or asks first. */
  return (share: () => void) => (isShopClosed ? askToOpenShop() : share());
}

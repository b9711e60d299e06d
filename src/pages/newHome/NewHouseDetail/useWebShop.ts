import { Dialog, Toast } from '@/component/PQComponent';
import { leadToShop } from '@/component/shared/sharing/leadToShop';
import { events } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { onlineShopApi } from '@/services/onlineShopService';

const CLOSED = -1;
const INSIDE = 0;
/** The kind of a project, where houses for sale and for rent are 0 and 1. */
const PROJECT = 2;

/** What the page of a project does with the user's shop on the web; `reload` brings the project's place in it. */
export function useWebShop(id: string, mayHaveShop: boolean, reload: () => Promise<void>) {
  const status = useLoad(onlineShopApi.getOnlineShopStatus, [], { isWaiting: !mayHaveShop });

  async function joinShop(shopButtonStatus: number | undefined) {
    if (shopButtonStatus === CLOSED) return Toast.show('该店铺未开启');
    if (shopButtonStatus === INSIDE) return leadToShop('isThere', PROJECT);
    await onlineShopApi.houseBindShop({ houseIds: [id] }, PROJECT);
    leadToShop('hasJoined', PROJECT);
    events.emit('refreshShopHouseList', PROJECT);
    await reload();
  }

  async function openShop() {
    await onlineShopApi.modifyOnlineShopStatus(1);
    events.emit('refreshOnlineShopStatus');
    await Promise.all([reload(), status.reload()]);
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

  return { isShopClosed: mayHaveShop && status.status !== 'loading' && !status.data, joinShop, askToOpenShop };
}

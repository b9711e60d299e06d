import { Toast } from '@/component/PQComponent';
import { leadToShop } from '@/component/shared/sharing/leadToShop';
import { events } from '@/core/events';
import { onlineShopApi } from '@/services/onlineShopService';
import type { House } from './useHouse';
import { usePageDialog } from './usePageDialog';

const CLOSED = -1;
const INSIDE = 0;

/** Puts a house into the user's shop on the web. */
export function useJoinShop({ id, codes: { businessType }, record, reload }: House) {
  const showDialog = usePageDialog();
  return async () => {
    const { shopButtonStatus, showStatus } = record ?? {};
    if (shopButtonStatus === CLOSED) {
      return void Toast.show(showStatus ? '该店铺未开启' : '该房源未外网呈现，不支持加入店铺~');
    }
    if (shopButtonStatus === INSIDE) return showDialog(() => leadToShop('isThere', businessType));
    await onlineShopApi.houseBindShop({ houseIds: [id] }, businessType);
    showDialog(() => leadToShop('hasJoined', businessType));
    events.emit('refreshShopHouseList', businessType);
    await reload();
  };
}

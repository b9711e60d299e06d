import { useRef } from 'react';
import { Toast } from '@/component/PQComponent';
import { usePageDialog } from '@/component/shared/overlays/usePageDialog';
import { leadToShop } from '@/component/shared/sharing/leadToShop';
import { events } from '@/core/events';
import type { HouseDetailRecord } from '@/services/houseRecords';
import { onlineShopApi } from '@/services/onlineShopService';
import type { House } from './useHouse';

const CLOSED = -1;
const INSIDE = 0;

/** Puts a house into the user's shop on the web. */
export function useJoinShop({ id, codes: { businessType }, record, reload }: House) {
  const showDialog = usePageDialog();
  /** The record that was on show then: only a newer one says that the house is inside. */
  const joined = useRef<HouseDetailRecord>(undefined);
  return async () => {
    const { shopButtonStatus, showStatus } = record ?? {};
    if (shopButtonStatus === CLOSED) {
      return void Toast.show(showStatus ? '该店铺未开启' : '该房源未外网呈现，不支持加入店铺~');
    }
    if (shopButtonStatus === INSIDE || (record && joined.current === record)) {
      return showDialog(() => leadToShop('isThere', businessType));
    }
    await onlineShopApi.houseBindShop({ houseIds: [id] }, businessType);
    joined.current = record;
    showDialog(() => leadToShop('hasJoined', businessType));
    events.emit('refreshShopHouseList', businessType);
    await reload();
  };
}

import { useRef } from 'react';
import { Toast } from '@/component/PQComponent';
import { leadToShop } from '@/component/shared/sharing/leadToShop';
import { events } from '@/core/events';
import type { Load } from '@/core/hooks/useLoad';
import { codeOf } from '@/core/utils/labels';
import type { NewHouseDetailRecord } from '@/services/newHomeRecords';
import { onlineShopApi } from '@/services/onlineShopService';

const CLOSED = -1;
const INSIDE = 0;
/** The kind of a project, where houses for sale and for rent are 0 and 1. */
const PROJECT = 2;

/** Puts a project into the user's shop on the web. */
export function useJoinShop(id: string, { data: record, reload }: Load<NewHouseDetailRecord>) {
  /** Has joined, whether or not a newer record came to say so. */
  const joined = useRef<NewHouseDetailRecord>(undefined);
  return async () => {
    const state = codeOf(record?.shopButtonStatus);
    if (state === CLOSED) return Toast.show('该店铺未开启');
    if (state === INSIDE || (record && joined.current === record)) {
      return leadToShop('isThere', PROJECT);
    }
    await onlineShopApi.houseBindShop({ houseIds: [id] }, PROJECT);
    joined.current = record;
    leadToShop('hasJoined', PROJECT);
    events.emit('refreshShopHouseList', PROJECT);
    await reload();
  };
}

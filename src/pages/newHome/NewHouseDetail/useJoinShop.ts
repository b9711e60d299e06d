import { Toast } from '@/component/PQComponent';
import { leadToShop } from '@/component/shared/sharing/leadToShop';
import { events } from '@/core/events';
import { onlineShopApi } from '@/services/onlineShopService';

const CLOSED = -1;
const INSIDE = 0;
/** The kind of a project, where houses for sale and for rent are 0 and 1. */
const PROJECT = 2;

/** Puts a project into the user's shop on the web; `reload` brings the project's place in it. */
export const useJoinShop = (id: string, reload: () => Promise<void>) => async (shopButtonStatus?: number) => {
  if (shopButtonStatus === CLOSED) return Toast.show('该店铺未开启');
  if (shopButtonStatus === INSIDE) return leadToShop('isThere', PROJECT);
  await onlineShopApi.houseBindShop({ houseIds: [id] }, PROJECT);
  leadToShop('hasJoined', PROJECT);
  events.emit('refreshShopHouseList', PROJECT);
  await reload();
};

import { useLoad } from '@/core/hooks/useLoad';
import { orElse } from '@/core/http/request';
import { getShopInfo } from '@/services/messageService';
import { onlineShopApi } from '@/services/onlineShopService';
import { codeRequest, type Shared, type ShareKind } from './shareCards';

interface Options {
  kind: ShareKind;
  id: string;
  /** 1: the page was opened from the agent's web shop. */
  whichPage?: number;
  /** Customers see it on the web; nothing else has a code to lead there. */
  isPublished: boolean;
  isPoster?: boolean;
}

/**
 * What the agent shares, and the picture of the code that leads there. A code that leads to his shop waits until that is
 * known; who has none has shop 0.
 */
export function useShareCode({ kind, id, whichPage, isPublished, isPoster = false }: Options) {
  const isFromShop = whichPage === 1;
  const { data: shopId } = useLoad(() => (isFromShop ? getShopInfo() : orElse(getShopInfo(), 0)), []);
  const shared: Shared = { kind, id, shopId: shopId ?? 0, isFromShop };
  const code = useLoad(
    () => onlineShopApi.getMiniAppQrCode(codeRequest(shared, isPoster)),
    [kind, id, isPublished, shopId],
    { isWaiting: !isPublished || shopId === undefined },
  );
  return { shared, appletCodeImage: isPublished ? code.data?.qrCode : undefined };
}

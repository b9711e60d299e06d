/*
 * Builds a WeChat web page card from an announcement and the stored region and user id, then hands
 * it to the WeChat helper.
 */
import { useWeChat } from '@/component/shared/sharing/useWeChat';
import { AppStorage } from '@/core/AppStorage';
import { path } from '@/core/api';
import { config } from '@/core/config';
import { shareWebpage } from '@/device/weChat';
import { categoryNameOf } from './categories';

/** Sends an announcement to a friend, as a card that opens it on a web page. */
export function useWeChatShare() {
  const withWeChat = useWeChat();
  return ({ id, title, category }: { id: string; title: string; category: number | string }) => {
    const domain = config.getDomain();
    // Without a domain there is no page for the card to open, so nothing is sent.
    if (!domain) return;
    const query = { region: AppStorage.get('region'), userId: AppStorage.get('Id'), noticeId: id };
    const card = {
      title: `${categoryNameOf(category)}-${title}`,
      description: '',
      thumbImageUrl: config.noticeThumbnail,
      webpageUrl: path(domain.SHARE_NOTICE_INFO, query),
      scene: 0,
    } as const;
    // The returned function does not wait for the outcome; the catch keeps a failed share from
    // becoming an unhandled rejection.
    withWeChat(() => shareWebpage(card)).catch(() => undefined);
  };
}

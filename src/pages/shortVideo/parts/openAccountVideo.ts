/*
 * Opens a video of a bound account in the page that suits its platform. A video without `itemId`
 * carries its own `playUrl`, while one with it needs a request for its share link first.
 */
import { NavigationService } from '@/core/NavigationService';
import type { BoundAccount } from '@/services/shortVideoRecords';
import { shortVideoApi } from '@/services/shortVideoService';
import type { AccountVideo } from './accountVideos';

const screenOnTop = () => {
  const { routes, index } = NavigationService.navigation?.getState() ?? { routes: [], index: 0 };
  return routes[index]?.key;
};

/** Plays a video of an account: Douyin's on its own page, which it names when asked. */
export async function openAccountVideo({ id }: Pick<BoundAccount, 'id'>, video: AccountVideo) {
  // `itemId` is what tells the two kinds of video apart.
  if (!('itemId' in video)) {
    const { playUrl, cover } = video;
    if (playUrl) NavigationService.goPage({ video: { url: playUrl, thumb: cover } }, 'VideoWatch');
    return;
  }
  // Remembered before the wait: if the user has moved to another screen meanwhile, nothing opens
  // over it.
  const screen = screenOnTop();
  const details = await shortVideoApi.getDyVideoDetails({ id, itemIds: [video.itemId] }, true).catch(() => undefined);
  const { title = '', shareUrl } = details?.[0] ?? {};
  if (shareUrl && screen === screenOnTop()) NavigationService.goPage({ title, url: shareUrl }, 'WebViewH5');
}

/*
 * Loads the parts of the home page separately and gathers them in one object for the page. Most
 * results come back through `useLoad`, but the message count is read from the store, and the
 * application buttons are only loaded here, not returned. The videos depend on the chosen category
 * and are handled apart from the other parts. Events renew the two unread counts, showing the page
 * again retries what failed, and `refresh` loads everything anew.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { AppStorage } from '@/core/AppStorage';
import type { Authenticate } from '@/core/api/Authenticate';
import { useEvent } from '@/core/events';
import { useIsShown } from '@/core/hooks/useIsShown';
import { useLoad } from '@/core/hooks/useLoad';
import { pendingRequests } from '@/core/http/PendingRequests';
import { announcementApi } from '@/services/announcementService';
import { headlineApi } from '@/services/headlineService';
import { homeApi } from '@/services/homeService';
import { homeActions } from '@/store/actions/homeActions';
import { messageCategoryActions } from '@/store/actions/messageCategoryActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { headlineItems } from './headlines';
import { videoCategorizeList } from './VideoCategoryBar';

const VIDEOS = 6;

async function getUnreadCount() {
  const counts = (await announcementApi.announcementUnreadCount({ isApp: 1 })) ?? [];
  // `Number` keeps the sum a sum: were a count the text "2", 0 + "2" would give "02".
  return counts.reduce((sum, { count }) => sum + Number(count), 0);
}

const getHeadlinesList = async () =>
  headlineItems((await headlineApi.getPQHeadlinesList({ page: 1, size: 10 }))?.data ?? []);

async function getPqVideoList() {
  const reply = await homeApi.getPqVideoList({
    page: 1,
    cityCode: AppStorage.get('regionCode'),
    token: `Bearer ${AppStorage.get('UserToken')}`,
  });
  // The request names no size, so the reply is cut here to the number the other categories ask
  // for.
  return (reply?.data ?? []).slice(0, VIDEOS);
}

/** A category without videos shows the recommended ones. */
async function getVideosOf(category: number) {
  // Category 0 has a request of its own; the others are asked for by their name in the list.
  if (!category) return getPqVideoList();
  const step = pendingRequests.steps();
  const reply = await homeApi.getCategirizeShortVideo({
    page: 1,
    size: VIDEOS,
    type: videoCategorizeList[category],
    cityCodes: [AppStorage.get('regionCode')],
  });
  return reply?.data?.length ? reply.data : step(getPqVideoList);
}

/** Everything that the home page shows; the parts load side by side, and one that fails keeps what it had. */
export function useHomeData(authenticate: Authenticate) {
  const dispatch = useAppDispatch();
  const [videoCategorizeIndex, setVideoCategorizeIndex] = useState(0);

  const announcements = useLoad(getUnreadCount, []);
  const messages = useLoad(() => dispatch(messageCategoryActions.getUnreadNumCurrent()), []);
  const msgUnreadCount = useAppSelector(({ messageCategory }) => messageCategory.unreadCount);
  const banners = useLoad(async () => {
    if (!authenticate.homeModulesbanner) return [];
    return (await homeApi.getBannerListBff({}))?.banner ?? [];
  }, []);
  const buttons = useLoad(() => dispatch(homeActions.initUserApplicationButton()), []);
  const headlines = useLoad(getHeadlinesList, []);
  const quotation = useLoad(homeApi.getQuotationAnalysisData, []);
  const videos = useLoad(() => getVideosOf(videoCategorizeIndex), [videoCategorizeIndex]);
  /** They stay where those of another category can't be loaded. */
  const shownVideos = useRef(videos.data);
  // An empty list is truthy and replaces the old videos; only missing data leaves them in place.
  if (videos.data) shownVideos.current = videos.data;

  useEvent('refreshAnnouncementUnreadCount', announcements.reload);
  useEvent('refreshSystemNotificationUnreadNum', messages.reload);

  const { reload: reloadVideos } = videos;
  const selectVideos = useCallback(
    (category: number) => {
      // Setting the same index again would change nothing and load nothing, hence the direct
      // reload.
      if (category === videoCategorizeIndex) reloadVideos();
      else setVideoCategorizeIndex(category);
    },
    [videoCategorizeIndex, reloadVideos],
  );

  const parts = [announcements, messages, banners, buttons, headlines, quotation];
  const isShown = useIsShown();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once a look at the page
  useEffect(() => {
    // Runs only when `isShown` changes. Reacting to the status as well would retry a part that
    // keeps failing over and over.
    if (isShown) for (const part of [...parts, videos]) if (part.status === 'failed') part.reload();
  }, [isShown]);

  const refresh = () => {
    for (const part of parts) part.reload();
    // Goes back to the recommended videos. From category 3 the new index triggers the load, from 0
    // the reload does; with the videos in `parts` too, they could be requested twice.
    selectVideos(0);
  };

  return {
    unreadCount: announcements.data ?? 0,
    msgUnreadCount,
    banners,
    headlines,
    quotationAnalysisData: quotation.data,
    videos: { ...videos, data: shownVideos.current },
    videoCategorizeIndex,
    selectVideos,
    refresh,
  };
}

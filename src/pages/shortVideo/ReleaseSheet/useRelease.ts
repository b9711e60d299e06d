import { useRef, useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useScreen } from '@/core/hooks/useScreen';
import { isRefusal } from '@/core/http/request';
import { NavigationService } from '@/core/NavigationService';
import { DySdk } from '@/device/DySdk';
import type { PublishRequest } from '@/services/shortVideoRecords';
import { videoPublishApi } from '@/services/shortVideoService';
import type { PickedVideo } from '../parts/makeVideo';
import { CONSUMER_KEY, DOUYIN_KEY } from './tiles';
import { topicsOf } from './topics';
import type { useFilmUpload } from './useFilmUpload';
import type { Place } from './usePlace';

interface ReleaseForm {
  /** Of the draft that it continues. */
  id: string | null;
  title: string;
  place: Place;
  /** The keys of the ticked platforms. */
  chosen: readonly string[];
}

/** What still stands in the way of publishing. */
export function missingIn({ title, place, chosen }: ReleaseForm) {
  if (!title.trim()) return '请填写视频标题';
  if (!place.landmark) return '请选择位置';
  return chosen.length ? undefined : '请选择发布平台';
}

const contentOf = ({ id, title, place }: ReleaseForm) => ({
  id,
  title,
  tagList: topicsOf(title).map(({ text }) => ({ content: text })),
  location: place.landmark,
});

/** Publishes the video or keeps it as a draft, one at a time; both wait for the film to be in the cloud. */
export function useRelease(
  form: ReleaseForm,
  film: ReturnType<typeof useFilmUpload>,
  { videoObsPath = '', localIdentifier = '' }: Partial<PickedVideo>,
) {
  const newest = useRef(form);
  newest.current = form;
  const lastShareId = useRef<string>(undefined);
  const [task, setTask] = useState<'publish' | 'draft'>();
  const [, run] = useBusy();
  const isOpen = useIsOpen();
  const { closeScreen, isOnTop } = useScreen();

  /** A request that fails has said so, and leaves the sheet as it is. After a refusal the film may be what is missing. */
  const begin = (name: typeof task, routine: () => Promise<void>) =>
    run(async () => {
      setTask(name);
      await routine().catch((error) => isRefusal(error) && film.doubt());
      setTask(undefined);
    });

  const isReady = () => {
    const missing = missingIn(newest.current);
    if (missing) Toast.show(missing);
    return !missing;
  };

  /** When an answer was lost the same request goes out again, so that the platform publishes once. */
  const getShareId = async () => {
    lastShareId.current ??= await videoPublishApi.getUserVideoDyShareId({}, true);
    return lastShareId.current;
  };

  async function publish() {
    if (!isReady()) return;
    const videoData = await film.uploadedAtLast();
    // The user has gone on writing, or has left.
    if (!videoData || !isOpen() || !isReady()) return;

    const { title, place, chosen } = newest.current;
    const shareId = chosen.includes(DOUYIN_KEY) ? await getShareId() : undefined;
    const request: PublishRequest = {
      ...contentOf(newest.current),
      latitude: place.latitude,
      longitude: place.longitude,
      outVideoId: videoData.videoId,
      thirdAccountList: chosen.filter((key) => key !== CONSUMER_KEY),
      sendC: chosen.includes(CONSUMER_KEY),
      dyShareId: shareId,
    };
    await videoPublishApi.postUserVideoPublish(request, true).catch((error) => {
      if (isRefusal(error)) lastShareId.current = undefined;
      throw error;
    });
    events.emit('refreshShortVideoOpusList');
    if (chosen.includes(DOUYIN_KEY)) {
      DySdk.publishVideo({ title, localIdentifier, shareId: shareId ?? '', filePath: videoObsPath });
    }
    Toast.success('发布成功');
    if (isOpen() && isOnTop()) NavigationService.replacePage({}, 'UnderRelease');
    else closeScreen();
  }

  async function saveDraft() {
    const videoData = await film.uploaded();
    if (!isOpen()) return;
    const { latitude = '', longitude = '' } = newest.current.place;
    const outVideoId = videoData?.videoId ?? '';
    await videoPublishApi.postUserVideoDraftSave(
      { ...contentOf(newest.current), latitude, longitude, outVideoId },
      true,
    );
    events.emit('refreshShortVideoDraftList');
    closeScreen();
  }

  return { task, publishVideo: () => begin('publish', publish), saveDraftVideo: () => begin('draft', saveDraft) };
}

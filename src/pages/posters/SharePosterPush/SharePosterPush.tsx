/*
 * Lets the agent pick a background for a poster of several houses and then send or save it.
 * Backgrounds and code load independently: the page waits for the backgrounds, while the poster is
 * drawn without its code until that arrives. The chosen index and the poster ref live here, shared
 * by the pager and the three share buttons. Each way of passing the poster on also records the
 * same analytics action.
 */
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { PosterShareBar } from '@/component/shared/sharing/PosterShareBar';
import { saveView } from '@/component/shared/sharing/saveView';
import { useViewSharing } from '@/component/shared/sharing/useViewSharing';
import { AppStorage } from '@/core/AppStorage';
import { setPointParams } from '@/core/analytics';
import { BURIED_API } from '@/core/BURIED_API';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import type { HouseListItem } from '@/services/houseRows';
import { houseApi } from '@/services/houseService';
import { onlineShopApi } from '@/services/onlineShopService';
import { loadBackgrounds } from '../parts/loadBackgrounds';
import { PosterPager } from '../parts/PosterPager';
import { RecommendationSheet } from './RecommendationSheet';

interface Params {
  details?: HouseListItem[];
  /** Their ids. */
  houseSelect?: string[];
}

const report = () => setPointParams({ action: BURIED_API.PER_HBTF_SHARE });

/** Recommends several houses on one poster, whose code opens them together. */
export default function SharePosterPush({ params: { details = [], houseSelect = [] } }: ScreenProps<Params>) {
  const backgrounds = useLoad(async () => {
    // An empty result shows the toast and is still returned, so LoadedRecord and the footer see
    // that there is nothing to draw.
    const found = await loadBackgrounds({ type: 2, version: 2, houseType: 1 });
    if (!found) Toast.show('生成海报失败');
    return found;
  }, []);
  // codeFor posts the selection before it asks for the code, so running it again is more than a
  // repeated read.
  const { data: code } = useLoad(() => codeFor(houseSelect), [], { isOnce: true });

  const [index, setIndex] = useState(0);
  const poster = useRef<View>(null);
  const { toFriend, toMoments, question } = useViewSharing(poster, { format: 'jpg', onShare: report });
  const [, run] = useBusy();
  // Saving does its own reporting, as it calls saveView directly instead of going through
  // useViewSharing. Without a mounted poster it returns first, and nothing is reported.
  const toAlbum = () =>
    run(async () => {
      if (!poster.current) return;
      report();
      await saveView(poster, 'jpg');
    });

  return (
    <Page
      title="生成海报"
      scroll={Boolean(backgrounds.data)}
      footer={
        backgrounds.data && (
          <PosterShareBar
            friendText="分享给微信"
            momentsText="分享给朋友圈"
            toFriend={toFriend}
            toMoments={toMoments}
            toAlbum={toAlbum}
          />
        )
      }
    >
      <LoadedRecord load={backgrounds} skeleton="details">
        {(grounds) => (
          <PosterPager
            grounds={grounds}
            index={index}
            onChange={setIndex}
            posterRef={poster}
            renderPoster={({ imageUrl }, ref) => (
              <RecommendationSheet ref={ref} ground={imageUrl} houses={details} appletCodeImage={code?.qrCode} />
            )}
          />
        )}
      </LoadedRecord>
      <ConfirmModal {...question} />
    </Page>
  );
}

/** Registers the houses as one recommendation, which the code then opens. */
async function codeFor(houseSelect: readonly string[]) {
  const userId = AppStorage.get('Id') ?? '';
  // Has to finish before the code is requested, since the id it yields goes into the scene. Ids 11
  // and 12 are sent as '11,12'.
  const shareId = await houseApi.postPosterPushId({ houseId: houseSelect.join(','), userId, type: 0 });
  const place = `region=${AppStorage.get('region')}&cityCode=${AppStorage.get('regionCode')}`;
  // In the scene, houseId carries the id of the whole recommendation, not that of a single house,
  // and cityCode is filled from the stored regionCode.
  return onlineShopApi.getMiniAppQrCode({
    page: 'pages/share/index',
    targetPage: '/pages/content/recommend_house/index',
    scene: `houseId=${shareId}&${place}&userId=${userId}&refid=100000011`,
    width: '100',
    type: 1,
  });
}

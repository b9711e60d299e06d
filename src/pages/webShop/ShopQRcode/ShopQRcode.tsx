/*
 * Gathers the facts of the user's shop and draws two posters from them: one to look at, and one
 * hidden behind it that is shared as a picture. `loadPoster` brings the facts, `LoadedRecord`
 * passes them to both posters, and `useViewSharing` reaches the hidden one through `poster`. Its
 * `question` goes to the modal and the rest to the share bar, which is there only once the data
 * is.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { PosterShareBar } from '@/component/shared/sharing/PosterShareBar';
import { useViewSharing } from '@/component/shared/sharing/useViewSharing';
import { useLoad } from '@/core/hooks/useLoad';
import { pendingRequests } from '@/core/http/PendingRequests';
import { accountService } from '@/services/accountService';
import { getShopInfo } from '@/services/messageService';
import { loadShopCode } from '../parts/shopCode';
import { type PosterAgentFacts, shopPoster } from './posterTexts';
import { SharedPoster } from './SharedPoster';
import { ShopPoster } from './ShopPoster';

/** Nothing for somebody without a shop. */
async function loadPoster(): Promise<PosterAgentFacts | null> {
  const step = pendingRequests.steps();
  // These two do not need each other and run at once; the code needs the shop's id and has to
  // wait. If either fails, the whole load does.
  const [shopId, user] = await Promise.all([getShopInfo(), accountService.getUserInfo()]);
  if (!shopId) return null;
  const { qrCode } = await step(() => loadShopCode(shopId));
  const { name, cellPhone, onePhotoId, photoId, orgnzInfoVO } = user;
  // `||` rather than `??`, so that an empty id of the square portrait also gives way to the
  // upright one.
  return {
    name,
    phone: cellPhone,
    photoId: onePhotoId || photoId,
    storeName: orgnzInfoVO?.storeInfo?.ogzStoreName ?? '',
    code: qrCode,
  };
}

/** The code of the user's shop, to be scanned from his phone or passed on as a poster. */
export default function ShopQRcode() {
  const load = useLoad(loadPoster, []);
  const poster = useRef<View>(null);
  const { question, ...ways } = useViewSharing(poster);
  return (
    <Page
      title="网店二维码"
      footer={load.data && <PosterShareBar {...ways} friendText="分享给微信" momentsText="分享给朋友圈" />}
    >
      <LoadedRecord load={load} skeleton="singleLine">
        {(agent) => (
          <>
            {/* Drawn behind what is seen, since only what is drawn can be kept as a picture. */}
            <View style={styles.behind} aria-hidden>
              <SharedPoster ref={poster} agent={agent} />
            </View>
            <ScrollView style={styles.seen}>
              <ShopPoster {...agent} />
            </ScrollView>
          </>
        )}
      </LoadedRecord>
      <ConfirmModal {...question} />
    </Page>
  );
}

/**
 * `behind` takes no room in the layout, and `seen` covers it with the gradient's last colour.
 */
const styles = StyleSheet.create({
  behind: { ...StyleSheet.absoluteFillObject, overflow: 'hidden' },
  seen: { flex: 1, backgroundColor: shopPoster.ground[2] },
});

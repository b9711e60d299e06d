/*
 * Offers a shared web page as a WeChat card to a friend or to Moments, or saves its picture to the
 * album. The sheet is open exactly while shared is set; the parent owns that value, so this
 * component can only ask to close through onClosed. It does so after a success and stays open
 * after a failure, ready for another try.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { savePicture } from '@/component/PQComponent/savePicture';
import { BottomSheet } from '@/component/shared/overlays/BottomSheet';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { useAlbumAccess } from '@/component/shared/photos/useAlbumAccess';
import { PosterShareBar } from '@/component/shared/sharing/PosterShareBar';
import { useWeChat } from '@/component/shared/sharing/useWeChat';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { shareWebpage } from '@/device/weChat';
import type { WeChatScene } from '@/device/weChatCards';
import type { SharedPage } from './sharedPage';

interface Props {
  /** Opens the panel. */
  shared?: SharedPage;
  /**
   * Must clear shared in the parent, or the sheet stays open.
   */
  onClosed: () => void;
}

/** Sends a web page as a card, or saves its picture. */
export function PageShareSheet({ shared, onClosed }: Props) {
  const { bottom } = useSafeAreaInsets();
  const withWeChat = useWeChat();
  const { withAlbum, question } = useAlbumAccess();
  const [, run] = useBusy();

  const send = (scene: WeChatScene) => () =>
    run(async () => {
      // The component stays mounted while closed, so shared may be undefined here.
      if (!shared) return;
      const { title, desc: description, url: webpageUrl, img: thumbImageUrl } = shared;
      const card = { title, description, webpageUrl, thumbImageUrl, scene };
      // A rejected share counts as false, so it neither closes the sheet nor escapes as an error.
      if (await withWeChat(() => shareWebpage(card)).catch(() => false)) onClosed();
    });
  // Passed to withAlbum and not called directly, so access to the album is settled first; its
  // question is shown by the dialog below.
  const save = () =>
    run(async () => {
      if (shared && (await savePicture(shared.img))) onClosed();
    });

  // The bottom inset is added as a margin to keep the buttons clear of the system's home
  // indicator.
  return (
    <>
      <BottomSheet isOpen={shared !== undefined} onClosed={onClosed}>
        <View style={[styles.ways, { marginBottom: bottom }]}>
          <PosterShareBar toFriend={send(0)} toMoments={send(1)} toAlbum={() => withAlbum(save)} />
        </View>
      </BottomSheet>
      <ConfirmModal {...question} />
    </>
  );
}

const styles = StyleSheet.create({
  ways: { height: scaleSize(200), paddingTop: scaleSize(24) },
});

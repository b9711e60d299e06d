/*
 * Tries out sharing to WeChat and saving to the album. The poster view is handed by ref to
 * useViewSharing, which returns the handlers for the buttons and the props for a confirm dialog.
 * Plain text takes another path, through useWeChat, and doesn't involve the poster.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, Toast } from '@/component/PQComponent';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { PosterAgent } from '@/component/shared/sharing/PosterAgent';
import { useViewSharing } from '@/component/shared/sharing/useViewSharing';
import { useWeChat } from '@/component/shared/sharing/useWeChat';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { shareText } from '@/device/weChat';
import { onlineShopApi } from '@/services/onlineShopService';
import { DemoPage } from '../DemoPage';

/**
 * Stands outside the component because it depends on no props or state; the empty list passed to
 * useLoad matches that.
 */
const loadCode = () =>
  onlineShopApi.getMiniAppQrCode({
    page: 'pages/share/index',
    targetPage: '/pages/home/index',
    width: 200,
    scene: 'cityCode=320500',
    type: 1,
  });

export default function SharingDemo() {
  // Points to the view to be shared. That view sets collapsable to false, since Android may
  // otherwise flatten it away and leave no native view to capture.
  const poster = useRef<View>(null);
  const withWeChat = useWeChat();
  // Undefined until the request is done, so the first poster part is rendered without a code at
  // first.
  const { data: code } = useLoad(loadCode, []);
  // A scene of 0 is falsy and is reported as shared with a friend, any other number as shared to
  // Moments. The question has to be rendered below, or the hook's confirm dialog could not appear.
  const { toFriend, toMoments, toAlbum, question } = useViewSharing(poster, {
    onShared: (scene) => Toast.show(scene ? '已分享到朋友圈' : '已分享给好友'),
  });
  return (
    <DemoPage title="分享">
      <View ref={poster} collapsable={false} style={styles.poster}>
        <PosterAgent code={code?.qrCode} />
        <PosterAgent codeText="https://pelqo.example/share" caption="扫码阅读全文" detail="苏州工业园区店" />
      </View>
      <View style={styles.buttons}>
        <Button type="primary" text="分享给微信好友" onPress={toFriend} style={styles.button} />
        <Button type="primary" text="分享到朋友圈" onPress={toMoments} style={styles.button} />
        <Button line text="本地保存" onPress={toAlbum} style={styles.button} />
        <Button
          line
          text="分享文字"
          onPress={() => withWeChat(() => shareText('Pelqo找房', 0))}
          style={styles.button}
        />
      </View>
      <ConfirmModal {...question} />
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  poster: { gap: scaleSize(24), padding: scaleSize(32), backgroundColor: '#FFFFFF' },
  buttons: { gap: scaleSize(24), padding: scaleSize(32) },
  button: { width: '100%' },
});

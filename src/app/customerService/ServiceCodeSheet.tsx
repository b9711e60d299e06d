/*
 * Slides up a sheet with the service's QR code above the app's logo and name, and saves that card
 * to the album as a picture. The save button first asks for the photo permission; once it is
 * granted, a snapshot of the card is taken and stored. Success and refusal close the sheet, while
 * a failed save leaves it open for another try.
 */
import { useRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Button, Toast } from '@/component/PQComponent';
import { SlidingPanel } from '@/component/PQComponent/overlay/SlidingPanel';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { save } from '@/device/album';
import { NetworkPicture } from '@/device/NetworkPicture';
import { checkMultiplePermission, permissions } from '@/device/permissions';
import { takeSnapshot } from '@/device/snapshot';

interface Props {
  isOpen: boolean;
  picture: string;
  onClose: () => void;
}

/** The service's code to scan; saved, it carries the name of the app. */
export function ServiceCodeSheet({ isOpen, picture, onClose }: Props) {
  // Marks what the snapshot takes: the code and the brand row, but neither the tip nor the button.
  // `collapsable={false}` keeps its native view on Android, where a view used only for layout may
  // be dropped.
  const card = useRef<View>(null);
  const [isSaving, run] = useBusy();

  // The sheet closes only after the save has finished, as the snapshot needs the card to be drawn.
  const snapView = async () => {
    try {
      await save(await takeSnapshot(card));
      onClose();
      Toast.success('保存成功');
    } catch {
      Toast.fail('保存失败');
    }
  };
  // Returns a handler instead of acting at once, so each refusal can be passed on with its own
  // text.
  const refuse = (text: string) => () => {
    onClose();
    Toast.show(text);
  };
  const askAndSave = () =>
    checkMultiplePermission(
      permissions.savePhotos,
      refuse('请开启相册存储权限'),
      () => run(snapView),
      refuse('请前往设置开启相册存储权限'),
    );

  return (
    <SlidingPanel isOpen={isOpen} onClosed={onClose} position="bottom" entry="bottom" coverScreen style={styles.sheet}>
      <View ref={card} collapsable={false} style={styles.card}>
        <NetworkPicture uri={picture} style={styles.code} isWhole />
        <View style={styles.brand}>
          <Image source={require('@/images/logo.png')} style={styles.logo} />
          <Text style={styles.name}>Pelqo 在线客服</Text>
        </View>
      </View>
      <Text style={styles.tip}>保存图片后用微信扫一扫，添加专属客服</Text>
      <Button type="primary" text="保存到相册" disabled={isSaving} style={styles.save} onPress={askAndSave} />
    </SlidingPanel>
  );
}

const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    paddingBottom: scaleSize(60),
    borderTopLeftRadius: scaleSize(24),
    borderTopRightRadius: scaleSize(24),
    overflow: 'hidden',
  },
  card: { alignSelf: 'stretch', alignItems: 'center', paddingTop: scaleSize(40), backgroundColor: '#FFFFFF' },
  code: { width: scaleSize(368), height: scaleSize(368) },
  brand: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), height: scaleSize(95) },
  logo: { width: scaleSize(38), height: scaleSize(38), borderRadius: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  tip: { marginBottom: scaleSize(40), fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  save: { width: scaleSize(702), height: scaleSize(88) },
});

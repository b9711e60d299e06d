/*
 * Shows the store's card with its QR code and saves it as a picture on request. The store's facts
 * arrive as route params while the code's address is loaded here, so the card can be drawn first
 * and get its code later. The ref marks what saveView receives: it wraps the card alone, so the
 * buttons below stay off the picture.
 */
import Download from 'lucide-react-native/icons/download';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { Page } from '@/component/shared/page/Page';
import { saveView } from '@/component/shared/sharing/saveView';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { personalCenterApi } from '@/services/personalCenterService';
import { StoreCodeCard, type StoreFacts } from './StoreCodeCard';

/** The code by which customers make sure of the user's store, to be shown or kept as a picture. */
export default function StoreQrCodeShare({ params }: ScreenProps<{ storeInfo?: StoreFacts }>) {
  const card = useRef<View>(null);
  const code = useLoad(() => personalCenterApi.getStoreQrcode(), []);
  const [, run] = useBusy();

  // The ref itself is handed over, not its current value, which is null until the card is mounted.
  const keep = () => run(() => saveView(card));

  // collapsable={false} keeps Android from flattening the wrapper, which draws nothing of its own,
  // out of the native view tree; the ref needs a real view. The reload button appears for the
  // status 'failed' alone.
  return (
    <Page title="门店二维码" scroll style={styles.page}>
      <View ref={card} collapsable={false}>
        <StoreCodeCard store={params.storeInfo ?? {}} qrCodeUrl={code.data?.qrCodeUrl} />
      </View>
      <View style={styles.actions}>
        {code.status === 'failed' && <Action icon={RefreshCw} text="重新加载二维码" onPress={code.reload} />}
        <Action icon={Download} text="保存到相册" onPress={keep} />
      </View>
    </Page>
  );
}

/**
 * Stands below the screen that uses it, which works because it is read while rendering, after the
 * module has been evaluated.
 */
const Action = ({ icon, text, onPress }: { icon: PictureSource; text: string; onPress: () => unknown }) => (
  <Pressable
    style={({ pressed }) => [styles.action, pressed && styles.pressed]}
    onPress={() => void onPress()}
    accessibilityRole="button"
  >
    <Picture source={icon} style={styles.icon} color={TEXT_COLOR.THEME} />
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  page: { padding: scaleSize(48) },
  actions: { flexDirection: 'row', justifyContent: 'center', gap: scaleSize(72), marginTop: scaleSize(48) },
  action: { alignItems: 'center', gap: scaleSize(12) },
  pressed: { opacity: 0.6 },
  icon: {
    width: scaleSize(96),
    height: scaleSize(96),
    padding: scaleSize(26),
    borderRadius: scaleSize(48),
    backgroundColor: '#FFFFFF',
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
});

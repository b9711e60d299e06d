/*
 * Shows the download page full screen and floats a card over it whose code holds the same address.
 * The card is what gets shared or saved, not the web page behind it. Both it and the share bar are
 * placed from the bottom safe area inset and one bar height, so they move together on devices with
 * a home indicator.
 */
import { useRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SlidingPanel } from '@/component/PQComponent/overlay/SlidingPanel';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { FloatingHeader } from '@/component/shared/page/FloatingHeader';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { WebFrame } from '@/component/shared/page/WebFrame';
import { PosterAgent } from '@/component/shared/sharing/PosterAgent';
import { PosterShareBar } from '@/component/shared/sharing/PosterShareBar';
import { useViewSharing } from '@/component/shared/sharing/useViewSharing';
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** Recommends the app for customers: the page where they get it, and a card of the agent that leads there. */
export default function WebSharePage() {
  // Points at the inner card, not at the placed View around it: the shadow and the screen position
  // belong to the outer one and stay out of the picture.
  const card = useRef<View>(null);
  const { toFriend, toMoments, toAlbum, question } = useViewSharing(card);
  const { top, bottom } = useSafeAreaInsets();
  useWholeScreen();

  // The panel is BAR plus the inset high, and the card stands 40 design units above it. With an
  // inset of 34 and a scale of 1 the panel takes 214 and the card starts at 254. Later siblings
  // are drawn over earlier ones, so the header comes after the web page and the panel.
  return (
    <View style={styles.screen}>
      <WatermarkContainer style={{ paddingTop: top }}>
        <WebFrame url={config.downloadPage} />
      </WatermarkContainer>
      <View style={[styles.place, { bottom: bottom + BAR + scaleSize(40) }]}>
        <View ref={card} collapsable={false} style={styles.card}>
          <View style={styles.app}>
            <Image source={require('@/images/logo.png')} style={styles.logo} />
            <View style={styles.texts}>
              <Text style={styles.name}>Pelqo找房APP</Text>
              <Text style={styles.note}>专业房产平台，海量优质房源</Text>
            </View>
          </View>
          <PosterAgent codeText={config.downloadPage} caption="扫码下载" detail={AppStorage.get('StoreName')} />
        </View>
      </View>
      <SlidingPanel isOpen backdrop={false} backdropPressToClose={false} position="bottom" entry="bottom">
        <View style={{ height: BAR + bottom, paddingBottom: bottom, paddingTop: scaleSize(20) }}>
          <PosterShareBar toFriend={toFriend} toMoments={toMoments} toAlbum={toAlbum} />
        </View>
      </SlidingPanel>
      <FloatingHeader />
      <ConfirmModal {...question} />
    </View>
  );
}

/**
 * Already scaled, so it is added to the raw inset as it is; scaling the sum would also stretch the
 * inset.
 */
const BAR = scaleSize(180);
const LOGO = scaleSize(88);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF' },
  place: {
    position: 'absolute',
    left: scaleSize(48),
    right: scaleSize(48),
    borderRadius: scaleSize(20),
    boxShadow: '0 4px 20px rgba(30, 60, 110, 0.16)',
  },
  card: { borderRadius: scaleSize(20), overflow: 'hidden', backgroundColor: '#FFFFFF' },
  app: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20), padding: scaleSize(28) },
  logo: { width: LOGO, height: LOGO, borderRadius: scaleSize(18) },
  texts: { flex: 1, gap: scaleSize(6) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  note: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});

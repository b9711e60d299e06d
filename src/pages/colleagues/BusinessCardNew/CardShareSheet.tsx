/*
 * Slides up a card with photo, name, details and a contact code, above a bar of ways to send or
 * save it. The card's view is held in a ref, and `useViewSharing` makes the picture from it and
 * hands back the actions for the bar and a question for the confirm window. Once the card is
 * shared or saved, the sheet closes through `onClose`. The sizes follow the window: first the
 * height of the card, then the code in the room that is left.
 */
import { LinearGradient } from 'expo-linear-gradient';
import X from 'lucide-react-native/icons/x';
import { useRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/component/PQComponent/IconButton';
import { SlidingPanel } from '@/component/PQComponent/overlay/SlidingPanel';
import { QrCode } from '@/component/shared/codes/QrCode';
import { Avatar } from '@/component/shared/contact/Avatar';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { PosterShareBar } from '@/component/shared/sharing/PosterShareBar';
import { useViewSharing } from '@/component/shared/sharing/useViewSharing';
import { Device, scaleSize, windowSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { contactCode } from './contactCode';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  photo?: string;
  name: string;
  /** Under the name. */
  detail: string;
  /**
   * Goes into the code only and is not printed on the card.
   */
  phone: string;
}

/** Somebody's business card, to be sent or saved as a picture; its code adds him to the contacts of a phone. */
export function CardShareSheet({ isOpen, onClose, photo, name, detail, phone }: Props) {
  // Points at the card alone, which keeps the close button and the bar out of the picture. Its
  // view is marked as not collapsable, because Android may otherwise drop a plain layout view and
  // leave nothing to capture.
  const card = useRef<View>(null);
  // `question` feeds the confirm window, which stands beside the panel and not inside it; the rest
  // goes to the bar unchanged.
  const { question, ...ways } = useViewSharing(card, { onShared: onClose, onSaved: onClose });
  // Added below the bar, so its buttons stay clear of the home indicator.
  const { bottom } = useSafeAreaInsets();
  const { width, height } = windowSize();
  // A fifth of the window's height is left for the bar below the card.
  const cardHeight = height * 0.8;
  // The smaller limit wins, so the code fits both ways. With a width of 400, a card height of 640
  // and 400 taken up beside it, 280 and 240 compete and 240 is used. This is the white box as a
  // whole; the code inside is smaller by an edge on both sides.
  const codeSize = Math.min(width * 0.7, cardHeight - BESIDE_CODE);

  return (
    <>
      <SlidingPanel
        isOpen={isOpen}
        onClosed={onClose}
        position="bottom"
        entry="bottom"
        coverScreen
        style={styles.sheet}
      >
        <View ref={card} collapsable={false} style={[styles.card, { height: cardHeight }]}>
          <LinearGradient colors={['#337DE0', '#8DB8F2']} style={styles.ground} />
          <Avatar onePhotoId={photo} style={styles.photo} />
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.detail} numberOfLines={1}>
            {detail}
          </Text>
          <View style={styles.code}>
            <QrCode text={contactCode(name, phone)} size={codeSize - 2 * EDGE} />
          </View>
          <View style={styles.brand}>
            <Image source={require('@/images/logo.png')} style={styles.logo} />
            <Text style={styles.brandName}>Pelqo</Text>
          </View>
        </View>
        <IconButton icon={X} label="关闭" color="#FFFFFF" style={styles.close} onPress={onClose} />
        <View style={[styles.ways, { paddingBottom: bottom + scaleSize(20) }]}>
          <PosterShareBar {...ways} />
        </View>
      </SlidingPanel>
      <ConfirmModal {...question} />
    </>
  );
}

/**
 * Half of it pulls the photo up over the lower rim of the coloured ground, and half of it as
 * radius makes the square a circle: 180 gives 90 for both.
 */
const PHOTO = scaleSize(180);
/** Phones find a code by the white around it. */
const EDGE = scaleSize(20);
/**
 * Comes to 466 units on the taller iOS screens and 422 elsewhere, before scaling.
 */
const GROUND = scaleSize(378 + (Device.isiOSX_pro ? 88 : 44));
/** The height of all that stands above and below the code. */
const BESIDE_CODE = scaleSize(790);

/**
 * The heights and margins from `ground` to `brand` use up the room that `BESIDE_CODE` stands for.
 * Changing one of them means adjusting that constant too, or the code is sized for room that is
 * not there and the card, which hides its overflow, cuts off the bottom.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: 'transparent' },
  card: {
    alignItems: 'center',
    borderRadius: scaleSize(16),
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  ground: { alignSelf: 'stretch', height: GROUND },
  photo: {
    width: PHOTO,
    height: PHOTO,
    marginTop: -PHOTO / 2,
    borderRadius: PHOTO / 2,
    borderWidth: scaleSize(4),
    borderColor: '#FFFFFF',
  },
  name: {
    marginTop: scaleSize(16),
    lineHeight: scaleSize(50),
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  detail: {
    marginTop: scaleSize(24),
    marginHorizontal: scaleSize(32),
    lineHeight: scaleSize(34),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.T_999,
  },
  code: {
    marginTop: scaleSize(42),
    marginBottom: scaleSize(33),
    padding: EDGE,
    borderRadius: scaleSize(12),
    backgroundColor: '#FFFFFF',
  },
  brand: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), height: scaleSize(42) },
  logo: { width: scaleSize(42), height: scaleSize(42), borderRadius: scaleSize(8) },
  brandName: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  close: { position: 'absolute', top: scaleSize(28), right: scaleSize(28) },
  ways: { flexDirection: 'row', paddingTop: scaleSize(24), backgroundColor: '#FFFFFF' },
});

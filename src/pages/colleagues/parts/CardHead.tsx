/*
 * Draws a card with a portrait on the left and the caller's texts beside it, over a background
 * from the app's skin. Background and medal come first in the tree, so that the portrait and the
 * texts lie above them. A tap on the portrait opens the full picture, which cannot be saved from
 * there.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Award from 'lucide-react-native/icons/award';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ImagePreview } from '@/component/PQComponent/ImagePreview';
import { Avatar } from '@/component/shared/contact/Avatar';
import { RemoteImageBackground } from '@/component/shared/photos/RemoteImageBackground';
import { scaleSize } from '@/core/metrics';
import { photoAddress } from '@/core/watermark';
import { useAppSelector } from '@/store/appStore';

/**
 * The two pictures part ways: the small one is avatar and falls back to photo, but the tap always
 * opens photo. With an avatar alone the portrait shows, yet cannot be tapped.
 */
interface Props {
  /** The id or the address of the portrait, which a tap shows in full. */
  photo?: string | null;
  /** Shown small in its place. */
  avatar?: string;
  /** Right of the portrait. */
  children: ReactNode;
}

/** The head of somebody's page, which looks like his business card. */
export function CardHead({ photo, avatar, children }: Props) {
  // Only a string is passed on as the address; for other values the background gets none.
  const { mineDetailBackgroundImage: picture } = useAppSelector(({ app }) => app.skinResource);
  return (
    <View style={styles.card}>
      <RemoteImageBackground
        url={typeof picture === 'string' ? picture : undefined}
        drawn={<LinearGradient colors={['#D6E6FB', '#F3F8FE']} style={StyleSheet.absoluteFill} />}
        imageStyle={StyleSheet.absoluteFill}
      />
      <Award size={MEDAL} color="#FFFFFF" strokeWidth={1} style={styles.medal} />
      <Pressable
        disabled={!photo}
        onPress={() => ImagePreview.show({ images: [photoAddress(photo, '')], canSave: false })}
        accessibilityRole="button"
        accessibilityLabel="头像"
      >
        <Avatar onePhotoId={avatar || photo} style={styles.photo} />
      </Pressable>
      <View style={styles.texts}>{children}</View>
    </View>
  );
}

/**
 * Half of this is the radius, which makes the portrait round.
 */
const PHOTO = scaleSize(136);
/**
 * Larger than the portrait and pushed past the right and lower edges, where the card's overflow
 * cuts it off.
 */
const MEDAL = scaleSize(200);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(28),
    minHeight: scaleSize(264),
    padding: scaleSize(32),
    borderRadius: scaleSize(16),
    overflow: 'hidden',
  },
  medal: { position: 'absolute', right: -scaleSize(20), bottom: -scaleSize(36), opacity: 0.7 },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2, borderWidth: scaleSize(4), borderColor: '#FFFFFF' },
  texts: { flex: 1, gap: scaleSize(12) },
});

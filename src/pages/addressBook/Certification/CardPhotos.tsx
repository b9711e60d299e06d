/*
 * Shows the two sides of an identity card as tiles, each with a photo or a plus sign. An empty
 * tile starts `chooseCardPhoto`, a filled one opens the preview, and a separate text link replaces
 * the photo. The addresses belong to the parent: a finished upload only calls `onChange`, and the
 * new photo comes back as a prop.
 */
import Plus from 'lucide-react-native/icons/plus';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ImagePreview } from '@/component/PQComponent/ImagePreview';
import { FormCard } from '@/component/shared/forms/FormCard';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { CardSide } from '../parts/asFiled';
import { chooseCardPhoto } from './cardPhoto';

/**
 * `style` is appended to the address for display only. `onChange` passes on the bare address, so
 * the suffix never gets into what the form holds.
 */
const sides = [
  { side: 'up', caption: '信息面（正面）', style: watermark.default.m },
  // It is filed as it lies in the camera's frame.
  { side: 'down', caption: '国徽面（反面）', style: '?x-oss-process=image/rotate,270' },
] as const;

/**
 * The photos come in as the props `up` and `down`; an empty string means that the side has no
 * photo yet.
 */
type Props = Record<CardSide, string> & {
  isLocked: boolean;
  onChange: (side: CardSide, address: string) => void;
};

/** Both sides of the identity card. */
export function CardPhotos({ isLocked, onChange, ...photos }: Props) {
  // The preview gets only the sides that have a photo, so its index must be sought in `taken`.
  // With just the back present, `down` is at 0 here, though it is at 1 in `sides`.
  const taken = sides.filter(({ side }) => photos[side]);
  const show = (side: CardSide) =>
    ImagePreview.show({
      images: taken.map((one) => photos[one.side] + one.style),
      index: taken.findIndex((one) => one.side === side),
      canSave: false,
    });

  return (
    <FormCard title="上传身份证">
      <Text style={styles.hint}>请务必上传真实有效的身份证件照</Text>
      <View style={styles.cards}>
        {sides.map(({ side, caption, style }) => {
          // Shared by the empty tile and the link for a new upload. A locked form disables the
          // tile, preview included, and hides the link.
          const choose = () => chooseCardPhoto(side, (address) => onChange(side, address));
          const photo = photos[side];
          return (
            <View key={side} style={styles.side}>
              <Pressable
                style={({ pressed }) => [styles.card, pressed && styles.pressed]}
                disabled={isLocked}
                onPress={() => (photo ? show(side) : choose())}
                accessibilityRole="button"
                accessibilityLabel={photo ? `查看${caption}` : `上传${caption}`}
              >
                {photo ? (
                  <NetworkPicture uri={photo + style} style={styles.photo} />
                ) : (
                  <Plus size={scaleSize(56)} color={TEXT_COLOR.T_999} strokeWidth={1.5} />
                )}
              </Pressable>
              <Text style={styles.caption}>{caption}</Text>
              {Boolean(photo) && !isLocked && (
                <Text
                  style={styles.again}
                  onPress={choose}
                  accessibilityRole="button"
                  accessibilityLabel={`重新上传${caption}`}
                >
                  重新上传
                </Text>
              )}
            </View>
          );
        })}
      </View>
    </FormCard>
  );
}

/**
 * The tile has its shape before a photo arrives: at a width of 158 it is 100 high. The photo lies
 * absolutely over it, and `overflow` clips it to the round corners.
 */
const styles = StyleSheet.create({
  hint: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  cards: { flexDirection: 'row', gap: scaleSize(24), paddingVertical: scaleSize(24) },
  side: { flex: 1, alignItems: 'center', gap: scaleSize(12) },
  card: {
    width: '100%',
    aspectRatio: 79 / 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(12),
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  pressed: { opacity: 0.6 },
  photo: { ...StyleSheet.absoluteFillObject },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  again: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
});

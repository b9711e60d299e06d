/*
 * Draws one pressable tile with an icon, the caller's caption and a note on size. It neither opens
 * a picker nor uploads: a press goes straight to `onPress`, and what follows is up to the caller.
 * The 15M limit is fixed text here and is not tied to a value, so a changed limit has to be
 * changed in this text too.
 */
import ImagePlus from 'lucide-react-native/icons/image-plus';
import { Pressable, StyleSheet, Text } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** Adds photos, and says how large they may be. */
export const UploadTile = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable
    style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    onPress={onPress}
    accessibilityRole="button"
  >
    <ImagePlus size={scaleSize(48)} color={TEXT_COLOR.THEME} strokeWidth={1.5} />
    <Text style={styles.text}>{text}</Text>
    <Text style={styles.note}>
      <Text style={styles.star}>*</Text>
      图片大小不超过15M
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  tile: {
    height: scaleSize(216),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(8),
    marginVertical: scaleSize(20),
    borderRadius: scaleSize(12),
    backgroundColor: '#F5F8FD',
  },
  pressed: { opacity: 0.6 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
  note: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  star: { color: TEXT_COLOR.TEXT_E64340_COLOR },
});

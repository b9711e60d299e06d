/*
 * Draws one tappable row with the place's name between a pin and an arrow. It holds no state: the
 * parent passes the landmark and opens the choice in onPress. An empty landmark shows a
 * placeholder, and screen readers hear that nothing is chosen.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import MapPin from 'lucide-react-native/icons/map-pin';
import { Pressable, StyleSheet, Text } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** Where the video belongs; another place is a tap away. */
export const PlaceRow = ({ landmark, onPress }: { landmark: string; onPress: () => void }) => (
  <Pressable
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={`位置，${landmark || '未选择'}`}
  >
    <MapPin size={scaleSize(36)} color={TEXT_COLOR.THEME} />
    <Text style={styles.name} numberOfLines={1}>
      {landmark || '我的位置'}
    </Text>
    <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.TEXT_X_COLOR} />
  </Pressable>
);

/**
 * The name takes all the width left over, which keeps the arrow at the right edge and cuts a long
 * name to one line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    height: scaleSize(100),
    paddingHorizontal: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  pressed: { opacity: 0.6 },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});

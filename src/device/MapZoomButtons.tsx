/*
 * Draws a plus and a minus over a corner of a map and reports presses through `onZoom`. It holds
 * no zoom level of its own, so the owner of the map applies the change.
 */
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { Pressable, StyleSheet, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';

/**
 * `onZoom` receives a difference, 1 or -1, not a level. At the end of the map's range a press is
 * still reported, so keeping within limits falls to the receiver.
 */
export const MapZoomButtons = ({ onZoom }: { onZoom: (levels: number) => void }) => (
  <View style={styles.buttons}>
    <Pressable style={styles.button} onPress={() => onZoom(1)} accessibilityRole="button" accessibilityLabel="放大">
      <Plus size={scaleSize(36)} color={TEXT_COLOR.T_666} />
    </Pressable>
    <View style={styles.line} />
    <Pressable style={styles.button} onPress={() => onZoom(-1)} accessibilityRole="button" accessibilityLabel="缩小">
      <Minus size={scaleSize(36)} color={TEXT_COLOR.T_666} />
    </Pressable>
  </View>
);

/**
 * Placed absolutely, the buttons take no room from their neighbours and are measured from the
 * parent's edges.
 */
const styles = StyleSheet.create({
  buttons: {
    position: 'absolute',
    right: scaleSize(24),
    top: scaleSize(96),
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.12)',
  },
  button: { width: scaleSize(80), height: scaleSize(80), alignItems: 'center', justifyContent: 'center' },
  line: { height: pixelRatio(1), marginHorizontal: scaleSize(16), backgroundColor: LINE_COLOR.LINE_EEEEEE },
});

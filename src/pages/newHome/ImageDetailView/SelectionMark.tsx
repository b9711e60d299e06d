/*
 * Draws a round mark over the top right corner of a picture, see-through while unselected, filled
 * and ticked once selected. It takes no touches itself, so a tap on it reaches whatever lies
 * beneath.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

/** Over a picture that can be chosen. */
export const SelectionMark = ({ isSelected }: { isSelected: boolean }) => (
  <View style={[styles.mark, isSelected && styles.selected]}>
    {isSelected && <Check size={scaleSize(28)} color="#FFFFFF" strokeWidth={3} />}
  </View>
);

/**
 * Half of this is the corner radius, which makes the square a circle.
 */
const SIZE = scaleSize(44);

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    top: scaleSize(12),
    right: scaleSize(12),
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: SIZE / 2,
    borderColor: '#FFFFFF',
    backgroundColor: 'rgba(0,0,0,0.25)',
    pointerEvents: 'none',
  },
  selected: { backgroundColor: TEXT_COLOR.THEME },
});

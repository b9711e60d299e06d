/*
 * Draws one choice of a list as a `Cell` and hands it the tick only when the row is chosen; the
 * choice itself is kept by the caller, who hears of a tap through `onPress`.
 */
import Check from 'lucide-react-native/icons/check';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Cell } from '@/component/PQComponent/Cell';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  text: string;
  isChosen: boolean;
  onPress: () => void;
  /**
   * Stands after the row's own styles, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** A row of a list of which one is chosen: that one has a tick. */
export const TickedRow = ({ text, isChosen, onPress, style }: Props) => (
  <Cell
    content={text}
    icon={isChosen ? Mark : undefined}
    iconStyle={styles.mark}
    onPress={onPress}
    style={[styles.row, style]}
  />
);

/**
 * Defined outside the row so that its identity stays the same between renders and React does not
 * remount the icon.
 */
const Mark = ({ size }: { size?: number }) => <Check size={size} color={TEXT_COLOR.THEME} strokeWidth={1.75} />;

const styles = StyleSheet.create({
  row: {
    height: scaleSize(96),
    marginVertical: 0,
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  mark: { width: scaleSize(40), height: scaleSize(40) },
});

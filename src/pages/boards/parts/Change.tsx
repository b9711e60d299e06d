/*
 * Draws a percentage of change with an arrow, or " --" where there is no figure to compare with.
 * The sign of the number picks both colour and arrow, so the two agree.
 */
import Minus from 'lucide-react-native/icons/minus';
import MoveDown from 'lucide-react-native/icons/move-down';
import MoveUp from 'lucide-react-native/icons/move-up';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  /** In per cent; without one there is nothing to compare with. */
  change?: number | null;
  /** How no change at all reads. */
  flatText?: string;
  flatColor?: string;
}

const RISE = TEXT_COLOR.TEXT_RED_VI_COLOR;
const FALL = TEXT_COLOR.TEXT_VVII_COLOR;

/** Red upwards, green downwards. */
export function Change({ change, flatText, flatColor = TEXT_COLOR.T_999 }: Props) {
  // Tests for missing values only, so that a 0 goes on and is drawn as a figure.
  if (change === undefined || change === null) return <Text style={styles.text}> --</Text>;
  const color = change > 0 ? RISE : change < 0 ? FALL : flatColor;
  // At 0 the minus icon needs flatText; without it the row reads "0%" and has no icon. A change of
  // -3.2 reads "-3.2%", sign included, with MoveDown.
  const Arrow = change > 0 ? MoveUp : change < 0 ? MoveDown : flatText ? Minus : undefined;
  return (
    <View style={styles.change}>
      <Text style={[styles.text, { color }]}>{change === 0 && flatText ? flatText : `${change}%`}</Text>
      {Arrow && <Arrow size={scaleSize(24)} color={color} strokeWidth={2.5} />}
    </View>
  );
}

const styles = StyleSheet.create({
  change: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(4) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
});

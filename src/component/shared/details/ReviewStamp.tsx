import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  isRefused?: boolean;
  /** What the stamp says, where that is something else. */
  text?: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** Marks a record that has had its review. */
export function ReviewStamp({
  isRefused = false,
  text = isRefused ? '已驳回' : '已通过',
  color = isRefused ? TEXT_COLOR.TEXT_RED_VI_COLOR : TEXT_COLOR.T_3CB298,
  style,
}: Props) {
  return (
    <View style={[styles.stamp, { borderColor: color }, style]} aria-hidden>
      <View style={[styles.ring, { borderColor: color }]}>
        <Text style={[styles.text, { color, fontSize: scaleSize(Math.min(30, LINE / text.length)) }]}>{text}</Text>
      </View>
    </View>
  );
}

const SIZE = scaleSize(136);
/** The room for its one line, in design units. */
const LINE = 96;

const styles = StyleSheet.create({
  stamp: {
    width: SIZE,
    height: SIZE,
    padding: scaleSize(6),
    borderWidth: scaleSize(4),
    borderRadius: SIZE / 2,
    opacity: 0.45,
    transform: [{ rotate: '-20deg' }],
    pointerEvents: 'none',
  },
  ring: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: scaleSize(2),
    borderRadius: SIZE / 2,
  },
  text: { fontWeight: 'bold' },
});

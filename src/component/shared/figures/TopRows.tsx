/*
 * Lists names with their counts and draws each bar through PercentProgressBar, measured against
 * the first row. Nothing is sorted here: with counts of 80 and 40 the second bar is 40 of 80. The
 * rows come without a container, so the space between them is the caller's.
 */
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { PercentProgressBar } from './PercentProgressBar';

interface Props {
  /** The greatest first; the others are measured against it. */
  rows: readonly { name: string; num?: number }[];
}

/**
 * From the fourth row on, the last colour is used again.
 */
const rankColors = ['#DB993B', '#7CBBFF', '#7C7C7C'];

/** Names in the order of their count, each over its bar. */
export const TopRows = ({ rows }: Props) =>
  rows.map(({ name, num = 0 }, index) => (
    <View key={index} style={styles.place}>
      <View style={styles.line}>
        <Text style={[styles.rank, { color: rankColors[index] ?? rankColors[2] }]}>{`TOP${index + 1}`}</Text>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <Text style={styles.value}>{num}</Text>
      </View>
      <PercentProgressBar
        data={{ value: num, total: rows[0].num ?? 0 }}
        indexNum={0}
        style={styles.track}
        containStyle={styles.bar}
      />
    </View>
  ));

/**
 * The track drops the border, margin and fixed width that PercentProgressBar gives it; track and
 * bar must keep the same height, here 16 instead of 24.
 */
const styles = StyleSheet.create({
  place: { gap: scaleSize(16) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  rank: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  value: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  track: { width: '100%', height: scaleSize(16), marginLeft: 0, borderWidth: 0, backgroundColor: '#F5F5F5' },
  bar: { height: scaleSize(16) },
});

/*
 * Explains the door colours with counts from the chart data, which cover the building and not just
 * the unit on view. Each entry takes its colour from doorColors, the array the doors are painted
 * from, so legend and grid stay in step. Without data the states are still named, with "-" for
 * their counts.
 */
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SalesControlChartData } from '@/services/communityRecords';
import { doorColors } from './doorStates';

/** What the colours of the doors mean, and how many doors of the building have each. */
export function SalesLegend({ data }: { data?: SalesControlChartData }) {
  /** Before they are there, nothing is said of the doors. */
  const lineOf = (state: string, ...counts: (number | undefined)[]) =>
    `${state} ${data ? `${counts.reduce<number>((sum, count = 0) => sum + count, 0)}套` : '-'}`;
  // Sold and let doors share one colour and so one entry with two lines. Each line adds up its
  // counts, a missing one as 0: otherTradeNum 3 and ownTradeNum 5 give "已售 8套".
  const entries = [
    { color: doorColors[0], lines: [lineOf('在售', data?.validNum)] },
    { color: doorColors[3], lines: [lineOf('签约中', data?.signNum)] },
    {
      color: doorColors[1],
      lines: [
        lineOf('已售', data?.otherTradeNum, data?.ownTradeNum),
        lineOf('已租', data?.otherRentNum, data?.ownRentNum),
      ],
    },
    { color: doorColors[2], lines: [lineOf('暂缓', data?.suspendNum)] },
  ];
  // Colours and lines serve as keys, so the colours must differ between entries and the lines
  // within one.
  return (
    <View style={styles.legend}>
      {entries.map(({ color, lines }) => (
        <View key={color} style={styles.entry}>
          <View style={[styles.swatch, { backgroundColor: color }]} />
          <View>
            {lines.map((line) => (
              <Text key={line} style={styles.text}>
                {line}
              </Text>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: scaleSize(12) },
  entry: { flexDirection: 'row', gap: scaleSize(8) },
  swatch: { width: scaleSize(20), height: scaleSize(20), marginTop: scaleSize(8), borderRadius: scaleSize(4) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, lineHeight: scaleSize(36), color: TEXT_COLOR.T_666 },
});

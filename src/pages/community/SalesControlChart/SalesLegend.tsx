import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SalesControlChartData } from '@/services/communityRecords';
import { doorColors } from './doorStates';

/** What the colours of the doors mean, and how many doors of the building have each. */
export function SalesLegend(data: SalesControlChartData) {
  const { validNum = 0, signNum = 0, suspendNum = 0 } = data;
  const { ownTradeNum = 0, otherTradeNum = 0, ownRentNum = 0, otherRentNum = 0 } = data;
  const entries = [
    { color: doorColors[0], lines: [`在售 ${validNum}套`] },
    { color: doorColors[3], lines: [`签约中 ${signNum}套`] },
    { color: doorColors[1], lines: [`已售 ${otherTradeNum + ownTradeNum}套`, `已租 ${otherRentNum + ownRentNum}套`] },
    { color: doorColors[2], lines: [`暂缓 ${suspendNum}套`] },
  ];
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

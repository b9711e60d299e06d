/*
 * Draws a place below the tiles as a single line: rank, name with district, and number of deals.
 * The row is one button and leaves the action to the caller.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { RankMark } from '@/component/shared/figures/RankMark';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { HotPlace } from '@/services/performanceBoardService';

interface Props {
  place: HotPlace;
  /**
   * Counted from 1 over the whole list, so in HotCard the first row has 4.
   */
  rank: number;
  onPress: () => void;
}

/**
 * The district is nested in the name's text, so both share one line and are cut off together. A
 * count of 0 is still written out; only an undefined one is left out.
 */
export const HotRow = ({ place: { name, districtName, dealCount }, rank, onPress }: Props) => (
  <Pressable style={styles.row} onPress={onPress} accessibilityRole="button">
    <RankMark place={rank} />
    <Text style={styles.name} numberOfLines={1}>
      {name}
      {Boolean(districtName) && <Text style={styles.note}>{`  ${districtName}`}</Text>}
    </Text>
    {dealCount !== undefined && <Text style={styles.count}>{`成交${dealCount}套`}</Text>}
  </Pressable>
);

/**
 * The name takes the free room and pushes the count to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), height: scaleSize(64) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  note: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  count: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, fontVariant: ['tabular-nums'], color: TEXT_COLOR.TEXT_PRICE_COLOR },
});

/*
 * Breaks the whole performance down into businesses, each with its amount, its percentage and a
 * bar. The total comes from the summary of the reply and is not added up from the parts, so the
 * percentages need not reach 100. All parts are measured against that one total.
 */
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { shareOf } from '@/core/utils/shareOf';
import type { CommissionKind, CommissionReply } from '@/services/performanceBoardService';
import { TenThousands } from '../parts/TenThousands';

/**
 * The order of the list on screen; kind is the key into the reply, and the colour fills the bar.
 */
const parts: { label: string; kind: CommissionKind; color: string }[] = [
  { label: '买卖', kind: 'trade', color: '#F5A623' },
  { label: '新房', kind: 'newHouse', color: '#FF6010' },
  { label: '租赁', kind: 'rent', color: '#1677FF' },
];

/** The whole performance and what each business has brought of it. */
export function CommissionShares({ figures }: { figures: CommissionReply }) {
  // Without a summary the total is 0, and that 0 is also what shareOf gets.
  const total = figures.summary?.totalPrice ?? 0;
  return (
    <View style={styles.parts}>
      <View style={styles.line}>
        <Text style={styles.label}>总业绩</Text>
        <TenThousands amount={total} style={styles.total} />
      </View>
      {parts.map(({ label, kind, color }) => {
        // A business absent from the reply gets no line, while one that is there without a price
        // is listed with 0.
        if (!figures[kind]) return null;
        const amount = figures[kind].totalPrice ?? 0;
        // One value feeds both text and bar: a result of 0.2567 from shareOf is written as "25.7%"
        // and drawn 25.67% wide, so only the text is rounded.
        const share = 100 * shareOf(amount, total);
        return (
          <View key={kind} style={styles.part}>
            <View style={styles.line}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.share}>{`${share.toFixed(1)}%`}</Text>
              <TenThousands amount={amount} style={styles.amount} />
            </View>
            <View style={styles.bar}>
              <View style={[styles.filled, { width: `${share}%`, backgroundColor: color }]} />
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Height of the track and its filling; half of it as radius makes the ends round.
 */
const BAR = scaleSize(12);

/**
 * The amounts have a fixed width and align right, so the percentages before them end at the same
 * edge on each line. The track hides its overflow, which keeps the filling within the rounded
 * ends.
 */
const styles = StyleSheet.create({
  parts: { gap: scaleSize(28) },
  part: { gap: scaleSize(12) },
  line: { flexDirection: 'row', alignItems: 'baseline' },
  label: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.SUBTITLE },
  share: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, fontVariant: ['tabular-nums'], color: TEXT_COLOR.T_999 },
  amount: { width: scaleSize(220), textAlign: 'right' },
  total: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE },
  bar: {
    height: BAR,
    borderRadius: BAR / 2,
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
  },
  filled: { height: BAR, borderRadius: BAR / 2 },
});

/*
 * Lays out one reply in three blocks: the total with last year's amount and the change, the four
 * business totals, and the fee rates. Whether last year can be compared is decided once, in
 * `hasBefore`, and governs both the old amount and the change beside it. The component keeps no
 * state, so what it shows follows from its two props.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { FigureRow } from '@/component/shared/figures/FigureRow';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { numberFormatPrice, numberFormatUnit } from '@/core/utils/money';
import type { GmvAndCommission } from '@/services/dataScreenService';
import { Change } from '../parts/Change';
import { Yuan } from '../parts/Yuan';

interface Props {
  data: GmvAndCommission;
  /** There is no year before that they could be compared with. */
  hasSeveralYears: boolean;
}

/**
 * `line` is the field of the reply that holds the business. `as const` keeps these as literal
 * names, so that `data[line]` is checked against the type of the reply.
 */
const totals = [
  { name: '买卖总业绩', line: 'tradeData', color: '#1677FF' },
  { name: '租赁总业绩', line: 'rentData', color: '#F5A623' },
  { name: '新房内渠总业绩', line: 'xfData', color: '#27D9EC' },
  { name: '新房外渠总业绩', line: 'xfOperateData', color: '#21BE78' },
] as const;

/** The performance of the period beside that of the year before, by business and with its fee rates. */
export function CommissionAnalysis({ data, hasSeveralYears }: Props) {
  // The two new-house channels have totals of their own below, but the single new-house rate is
  // read from `xfData`.
  const { allCommission, lastPeriodCommission, chain, tradeData, rentData, xfData } = data;
  // Tests for undefined and null rather than for a falsy value, because an amount of 0 last year
  // is still a figure to show. With one year chosen and 0 before, the 0 is printed and a missing
  // `chain` is passed on as 0. With two years chosen, the amount is hidden and `Change` gets
  // undefined, though the caption stays.
  const hasBefore = !hasSeveralYears && lastPeriodCommission !== undefined && lastPeriodCommission !== null;
  return (
    <>
      <DividerLine />
      <View style={styles.total}>
        <Text style={styles.label}>总业绩额</Text>
        <Yuan amount={allCommission} isLarge style={styles.amount} />
        <View style={styles.before}>
          <Text style={styles.label}>去年</Text>
          {hasBefore && (
            <Text style={styles.label}>
              {numberFormatPrice(lastPeriodCommission) + numberFormatUnit(lastPeriodCommission)}
            </Text>
          )}
          <Change change={hasBefore ? (chain ?? 0) : undefined} flatText="持平" flatColor="#F5A623" />
        </View>
      </View>
      <View style={styles.lines}>
        {totals.map(({ name, line, color }) => (
          <View key={name} style={styles.line}>
            <View style={styles.name}>
              <View style={[styles.marker, { backgroundColor: color }]} />
              <Text style={styles.label}>{name}</Text>
            </View>
            <Yuan amount={data[line]?.commission} />
          </View>
        ))}
      </View>
      <DividerLine />
      <FigureRow
        figures={[
          { name: '买卖费率', value: `${tradeData?.rate ?? 0}%` },
          { name: '租赁费率', value: `${rentData?.rate ?? 0}%` },
          { name: '新房费率', value: `${xfData?.rate ?? 0}%` },
        ]}
      />
    </>
  );
}

/**
 * Two lines of 50% fill a row exactly, so the four totals stand two by two. A column gap would
 * push the second one past the full width and wrap it, which is why there is a `rowGap` alone.
 */
const styles = StyleSheet.create({
  total: {
    gap: scaleSize(12),
    padding: scaleSize(28),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR,
  },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  amount: { color: TEXT_COLOR.TEXT_PRICE_COLOR },
  before: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  lines: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSize(28), paddingVertical: scaleSize(8) },
  line: { width: '50%', gap: scaleSize(10) },
  name: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  marker: { width: scaleSize(6), height: scaleSize(24), borderRadius: scaleSize(3) },
});

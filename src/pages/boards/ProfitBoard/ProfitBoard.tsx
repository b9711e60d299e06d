/*
 * Shows the fee rows of a chosen period as cards under a coloured heading. ProfitBoard owns the
 * period and the load, and Fees turns the state of that load into a skeleton, a retry or the
 * cards. The period picker wraps Fees, so it stays in place whatever the load does.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Wallet from 'lucide-react-native/icons/wallet';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { SkeletonScreen } from '@/component/PQComponent/skeleton/SkeletonScreen';
import { LoadFailed } from '@/component/shared/page/LoadFailed';
import { Page } from '@/component/shared/page/Page';
import { thisMonth } from '@/component/shared/pickers/period';
import { type Load, useLoad } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type ProfitRow, profitBoardApi } from '@/services/profitBoardService';
import { BoardPeriod } from '../parts/BoardPeriod';
import { CardScroll } from '../parts/CardScroll';
import { scopeOf } from '../parts/scope';
import { FeeCard } from './FeeCard';

/** What fees the deals of a period bring, and what has come in of them. */
export default function ProfitBoard() {
  const [period, setPeriod] = useState(thisMonth);
  // The period is the only dependency, so choosing another one asks for new rows, converted by
  // scopeOf into what the service expects.
  const rows = useLoad(() => profitBoardApi.getProfitBoardDetail(scopeOf(period)), [period]);
  return (
    <Page title="收益看板">
      <BoardPeriod period={period} setPeriod={setPeriod}>
        <Fees rows={rows} />
      </BoardPeriod>
    </Page>
  );
}

/**
 * An undefined answer becomes an empty list, so a load that has ended without rows still shows the
 * heading and the footnote. The cards are keyed by title, so titles must not repeat within one
 * answer.
 */
function Fees({ rows: { data = [], status, reload } }: { rows: Load<ProfitRow[]> }) {
  // Tested before the rows are looked at: while the status is 'loading' the skeleton shows, even
  // if data still holds rows.
  if (status === 'loading') return <SkeletonScreen _Type="bigList" listNum={6} />;
  if (status === 'failed') return <LoadFailed onRetry={reload} />;
  return (
    <CardScroll isInset>
      <LinearGradient colors={['#337DE0', '#6FA8F5']} start={START} end={END} style={styles.head}>
        <View style={styles.words}>
          <Text style={styles.title}>收益明细</Text>
          <Text style={styles.unit}>单位：元</Text>
        </View>
        <Picture source={Wallet} color="rgba(255,255,255,0.85)" style={styles.sign} />
      </LinearGradient>
      {data.map((row) => (
        <FeeCard key={row.title} row={row} />
      ))}
      <View style={styles.foot}>
        <View style={styles.rule} />
        <Text style={styles.note}>本收益包含买卖、租赁</Text>
        <View style={styles.rule} />
      </View>
    </CardScroll>
  );
}

/**
 * The points are fractions of the gradient's box: x runs from 0 to 1 while y stays 0, so the
 * colours change from left to right. Being constants of the module, they are the same objects at
 * every render.
 */
const START = { x: 0, y: 0 };
const END = { x: 1, y: 0 };

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(144),
    paddingHorizontal: scaleSize(32),
    borderRadius: scaleSize(16),
  },
  words: { gap: scaleSize(8) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: 'rgba(255,255,255,0.85)' },
  sign: { width: scaleSize(80), height: scaleSize(80) },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: scaleSize(16) },
  rule: { width: scaleSize(64), height: pixelRatio(2), backgroundColor: LINE_COLOR.LINE_DDDDDD },
  note: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});

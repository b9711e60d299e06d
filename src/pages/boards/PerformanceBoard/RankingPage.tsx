/*
 * Draws one scrolling column of two cards: the first has the overall total, a row of chips and a
 * chart, the second a ranked list. The chosen chip picks a row of the kinds table, whose two keys
 * select the chart's points and the ranking from the same column reply, so another chip needs no
 * new request. The total comes from the commission load and doesn't follow the chip.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LoadedCard, LoadedPart } from '@/component/shared/details/LoadedCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Chart } from '@/component/shared/figures/Chart';
import { LegendSwatch } from '@/component/shared/figures/LegendSwatch';
import { PlaceTypeChips } from '@/component/shared/houseCards/PlaceTypeChips';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ColumnReply, CommissionReply } from '@/services/performanceBoardService';
import { CardScroll } from '../parts/CardScroll';
import { TenThousands } from '../parts/TenThousands';
import { AreaRankRow } from './AreaRankRow';
import { ACHIEVED, areaChart, GOAL } from './charts';

interface Props {
  commission: Load<CommissionReply>;
  ranking: Load<ColumnReply>;
}

/**
 * Ties each chip to two fields of the column reply. `as const` keeps the field names as literal
 * types, without which `figures[kind.points]` wouldn't type-check.
 */
const kinds = [
  { typeName: '总业绩', points: 'summaryList', ranking: 'summaryRankList' },
  { typeName: '买卖', points: 'tradeList', ranking: 'tradeRankList' },
  { typeName: '新房', points: 'newList', ranking: 'newRankList' },
  { typeName: '租赁', points: 'rentList', ranking: 'rentRankList' },
] as const;
/**
 * The points key doubles as the chip's code, so it must differ from kind to kind.
 */
const chips = kinds.map(({ typeName, points }) => ({ typeName, typeCode: points }));

/** What the areas have achieved against their targets, and who leads. */
export function RankingPage({ commission, ranking }: Props) {
  const [chip, setChip] = useState<string>(kinds[0].points);
  // Choosing 买卖 sets the chip to 'tradeList', so the chart reads tradeList and the list reads
  // tradeRankList. The state is a plain string, and the fallback keeps the kind defined for the
  // types.
  const kind = kinds.find(({ points }) => points === chip) ?? kinds[0];
  return (
    <CardScroll hasFooter>
      <TitledCard title="区业绩情况">
        <LoadedPart load={commission}>
          {({ summary }) => (
            <View style={styles.line}>
              <Text style={styles.text}>当前总业绩：</Text>
              <TenThousands amount={summary?.totalPrice} />
            </View>
          )}
        </LoadedPart>
        <PlaceTypeChips types={chips} current={chip} onChoose={setChip} />
        <View style={styles.legend}>
          <LegendSwatch bgColor={ACHIEVED.color} />
          <Text style={styles.caption}>达成业绩(万元)</Text>
          <LegendSwatch bgColor={GOAL.color} />
          <Text style={styles.caption}>目标业绩(万元)</Text>
        </View>
        <LoadedPart load={ranking}>
          {(figures) => <Chart option={areaChart(figures[kind.points] ?? [])} height={300} />}
        </LoadedPart>
      </TitledCard>
      <LoadedCard title="区业绩排名" load={ranking}>
        {(figures) => (
          <View style={styles.rows}>
            {(figures[kind.ranking] ?? []).slice(0, SHOWN).map((area, index) => (
              <AreaRankRow key={area.id} area={area} place={index + 1} />
            ))}
          </View>
        )}
      </LoadedCard>
    </CardScroll>
  );
}

/**
 * Caps the list and also sets its least height: 88 × 7 = 616 goes to scaleSize, so a short or
 * still empty ranking keeps its room. It must stand above the styles, which read it while the
 * module loads.
 */
const SHOWN = 7;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.SUBTITLE },
  legend: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  caption: { marginRight: scaleSize(20), fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  rows: { gap: scaleSize(12), minHeight: scaleSize(88 * SHOWN) },
});

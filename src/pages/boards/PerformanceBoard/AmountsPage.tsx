/*
 * Draws two cards from two separate loads: the GMV as a pie with a legend, and the commission by
 * business. Each card follows its own load, so one can be ready while the other still waits. The
 * GMV load first goes through drawnAtOnce with an empty reply, so the drawing code must cope with
 * figures that have no kinds yet. The shares of the commission are left to CommissionShares.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { Chart } from '@/component/shared/figures/Chart';
import type { Load } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CommissionReply, GmvReply } from '@/services/performanceBoardService';
import { CardScroll } from '../parts/CardScroll';
import { TenThousands } from '../parts/TenThousands';
import { CommissionShares } from './CommissionShares';
import { gmvKinds, gmvPie } from './charts';
import { drawnAtOnce } from './drawnAtOnce';

interface Props {
  gmv: Load<GmvReply>;
  commission: Load<CommissionReply>;
}

/**
 * The total beside the title waits for real data, while the pie is told it is loading only if
 * there is no data and the load is under way. In the legend a missing kind passes an undefined
 * amount on.
 */
export const AmountsPage = ({ gmv, commission }: Props) => (
  <CardScroll hasFooter>
    <LoadedCard
      title="总GMV"
      load={drawnAtOnce(gmv, {})}
      beside={gmv.data && <TenThousands amount={gmv.data.summaryGmv?.totalPrice} />}
    >
      {(figures) => (
        <>
          <View style={styles.pie}>
            <Chart option={gmvPie(figures, !gmv.data && gmv.status === 'loading')} height={240} />
          </View>
          <View style={styles.legend}>
            {LEGEND.map(({ label, kind, color }) => (
              <View key={kind} style={styles.row}>
                <View style={[styles.dot, { backgroundColor: color, opacity: 0.6 }]} />
                <View style={[styles.dot, styles.second, { backgroundColor: color }]} />
                <Text style={styles.label}>{label}</Text>
                <TenThousands amount={figures[kind]?.totalPrice} />
              </View>
            ))}
          </View>
        </>
      )}
    </LoadedCard>
    <LoadedCard title="业绩明细" load={commission}>
      {(figures) => <CommissionShares figures={figures} />}
    </LoadedCard>
  </CardScroll>
);

/**
 * Taken by position, so the names hold only as long as gmvKinds keeps its order.
 */
const [sales, ownChannel, otherChannel, rentals] = gmvKinds;
/**
 * The legend's own order, with sales third. Each entry carries its label, kind and colour
 * together, so reordering cannot mix them up.
 */
const LEGEND = [ownChannel, otherChannel, sales, rentals];

/**
 * Also sets the overlap: the second dot moves back by half of it, 8 of 16 design units, over the
 * paler first one.
 */
const DOT = scaleSize(16);

const styles = StyleSheet.create({
  // The labels beside it need the whole width of the card.
  pie: { marginHorizontal: scaleSize(-32) },
  legend: { paddingTop: scaleSize(12), borderTopWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  row: { flexDirection: 'row', alignItems: 'center', height: scaleSize(72) },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  second: { marginLeft: -DOT / 2 },
  label: { flex: 1, marginLeft: scaleSize(16), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.SUBTITLE },
});

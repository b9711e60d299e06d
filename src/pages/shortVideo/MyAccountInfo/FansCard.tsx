/*
 * Shows the growth of an account's fans as a chart, with a choice of days and of increase or
 * total. The choices live in the chart object that comes in, and this card only shows them and
 * passes new ones on.
 */
import { StyleSheet, View } from 'react-native';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Chart } from '@/component/shared/figures/Chart';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { scaleSize } from '@/core/metrics';
import { FANS_CHART } from '@/services/videoFigureRecords';
import { PeriodRow } from '../parts/PeriodRow';
import { FANS_CHART_HEIGHT, fansOption } from './fansOption';
import { NoFigures } from './NoFigures';
import type { AccountData } from './useAccountData';

const periods = [
  { key: 7, label: '近7天' },
  { key: 15, label: '近15天' },
];
/**
 * Has to keep the order of the captions: the tabs know only an index, and this list turns it into
 * a type and back.
 */
const kinds = [FANS_CHART.increment, FANS_CHART.total];

/** How the fans have grown, by day. */
export const FansCard = ({
  chart: { load, days, chooseDays, type, chooseType },
}: {
  /**
   * The chart is keyed by the type that came with the loaded data, not by the chosen one, so a new
   * chart is mounted when the other figures are there and not at the press.
   */
  chart: AccountData['fansChart'];
}) => (
  <TitledCard title="粉丝数据" style={styles.card}>
    <PeriodRow periods={periods} value={days} onChange={chooseDays} />
    <CaptionTabs
      captions={['增量趋势', '总量趋势']}
      index={kinds.indexOf(type)}
      onChange={(index) => chooseType(kinds[index])}
    />
    <View style={styles.chart}>
      <LoadedPart load={load}>
        {(shown) =>
          shown.days.length ? (
            <Chart key={shown.type} height={FANS_CHART_HEIGHT} option={fansOption(shown.days, shown.fans)} />
          ) : (
            <NoFigures />
          )
        }
      </LoadedPart>
    </View>
  </TitledCard>
);

const styles = StyleSheet.create({
  card: { borderRadius: scaleSize(20), paddingHorizontal: scaleSize(24), paddingBottom: scaleSize(20) },
  chart: { minHeight: FANS_CHART_HEIGHT, marginTop: scaleSize(30), justifyContent: 'center' },
});

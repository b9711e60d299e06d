/*
 * Loads the reports of up to five anchors for the month so far and turns them into the pages of a
 * carousel. The first load shows nothing until it is done, and an empty result leaves the block
 * out altogether. A failure without earlier data puts a card in its place that is given the load.
 */
import { StyleSheet, View } from 'react-native';
import { PersonLine } from '@/component/shared/contact/PersonLine';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Carousel } from '@/component/shared/photos/Carousel';
import { useLoad } from '@/core/hooks/useLoad';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { type AnchorReport, anchorApi } from '@/services/anchorService';
import { customers, FigurePairs, followUps, outcomes, PAIR_HEIGHT } from './FigurePairs';
import { liveDataTypeEnum } from './streams';

const TITLE = '数据报表';
const CARDS = 5;
/**
 * Four rows in all. The height of the cards is counted from this list, so a row added here makes
 * them higher by itself.
 */
const pairs = [[customers, followUps], ...outcomes];

/** The anchors who have earned most in this month, a card each. */
export function ReportPager({ today }: { today: string }) {
  // From the first of the month up to today: "2026-12-24" gives "2026-12-01" to "2026-12-24". The
  // channel is the first one, whatever is chosen in DayChoice.
  const load = useLoad(
    () =>
      anchorApi.getAnchorReportList({
        page: 1,
        size: CARDS,
        type: liveDataTypeEnum[0].key,
        startTime: `${today.slice(0, 7)}-01`,
        endTime: today,
        col: 'commission',
        sc: 2,
      }),
    [today],
  );
  const dataReport = load.data?.data ?? [];
  // Has to come before the check for an empty list, which would otherwise swallow the failure.
  if (load.status === 'failed' && !load.data) {
    return (
      <LoadedCard title={TITLE} load={load} style={styles.rounded}>
        {() => null}
      </LoadedCard>
    );
  }
  if (!dataReport.length) return null;
  return (
    <Carousel
      pages={dataReport.map((report, place) => <ReportCard key={place} report={report} />)}
      width={deviceWidth}
      height={CARD + DOTS}
      showsDots
      dotColor={TEXT_COLOR.THEME}
      style={styles.pager}
    />
  );
}

const ReportCard = ({ report }: { report: AnchorReport }) => (
  <View style={styles.page}>
    <TitledCard
      title={TITLE}
      onMore={() => NavigationService.goPage({}, 'AnchorReport')}
      style={[styles.rounded, styles.card]}
    >
      <PersonLine photo={report.photoAddr} name={`主播：${report.userName || '-'}`} />
      <View>
        <FigurePairs report={report} pairs={pairs} missing="-" />
      </View>
    </TitledCard>
  </View>
);

/**
 * Equals the padding that Workbench puts around its blocks. The pager takes it back with a
 * negative margin to reach the full device width, and every page adds it again around its card;
 * the two values must change together.
 */
const EDGE = scaleSize(24);
/**
 * Four rows of 128 and 212 for what stands above and around them make 724 before scaling. The
 * carousel needs its height up front, and the dots add 60 to it.
 */
const CARD = pairs.length * PAIR_HEIGHT + scaleSize(212);
const DOTS = scaleSize(60);

const styles = StyleSheet.create({
  /** Cards are turned over the whole width of the page. */
  pager: { marginHorizontal: -EDGE },
  page: { paddingHorizontal: EDGE },
  rounded: { borderRadius: scaleSize(16) },
  card: { height: CARD, boxShadow: '0 2px 8px rgba(51, 125, 224, 0.12)' },
});

/*
 * Shows a customer's total score on a gauge, the component scores on a radar, and the explanation
 * of one component at a time under a row of tabs. The record comes from the opener as known, or
 * loadScore puts it together from two requests. useLoad holds it and LoadedRecord hands it to
 * Scores. Scores keeps just the index of the chosen tab, and the entry of items at that index
 * names the fields to read from the record.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Chart } from '@/component/shared/figures/Chart';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { useLoad } from '@/core/hooks/useLoad';
import { orElse } from '@/core/http/request';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { customerApi } from '@/services/customerService';
import { customerStatisticsApi } from '@/services/customerStatisticsService';
import { CustomerScoreRadar } from '../parts/CustomerScoreRadar';
import { type CustomerScoreRecord, scoreRecord } from '../parts/scoreRecord';
import { totalScoreGauge } from './charts';

/**
 * Narrows the keys to those ending in Text, so a misspelt or renamed field in items fails type
 * checking instead of showing nothing.
 */
type ScoreText = Extract<keyof CustomerScoreRecord, `${string}Text`>;
/**
 * totalScore matches the pattern too, but it is drawn by the gauge, so it is taken out and can't
 * be listed as a tab.
 */
type ScoreValue = Exclude<Extract<keyof CustomerScoreRecord, `${string}Score`>, 'totalScore'>;

/**
 * The order here is the order of the tabs, because the tab index is used to look up the entry.
 * Index 2, for instance, gives the caption 购房意愿 and reads willingScore and willingText from the
 * record.
 */
const items: { label: string; title: string; score: ScoreValue; text: ScoreText }[] = [
  { label: '带看活跃度', title: '客源带看情况', score: 'takeLookActiveScore', text: 'takeLookActiveText' },
  { label: '信息完善度', title: '客源信息维护的完善情况', score: 'informationScore', text: 'informationText' },
  { label: '购房意愿', title: '客源购房意愿等级', score: 'willingScore', text: 'willingText' },
  { label: 'C端活跃度', title: '客源近一个月内在C端看房统计', score: 'cactiveScore', text: 'cactiveText' },
  { label: '带看套数', title: '客源所有的带看房源汇总', score: 'takeLookNumScore', text: 'takeLookNumText' },
];

async function loadScore(customId: string) {
  // Both requests run at once. If the score request fails, the whole load fails. The detail serves
  // for the name alone, and null is an acceptable result for it.
  const [score, detail] = await Promise.all([
    customerStatisticsApi.getCustomerScore(customId),
    orElse(customerApi.getCustomerDetail(customId), null),
  ]);
  // The optional chain ends at a null detail, so the name falls back instead of throwing. A detail
  // that is present must have custom.
  return scoreRecord(score, detail?.custom.name ?? '');
}

interface Props {
  customId: string;
  /** Loaded here when the opener has none. */
  known?: CustomerScoreRecord;
}

/** How promising the customer is, and why. */
export function CustomerScorePage({ customId, known }: Props) {
  // A known record is used as it is, without a request. The load depends on customId alone, so a
  // change of known by itself is not among its dependencies.
  const load = useLoad(async () => known ?? loadScore(customId), [customId]);
  return (
    <LoadedRecord load={load} skeleton="noImgdetails">
      {(score) => <Scores score={score} />}
    </LoadedRecord>
  );
}

/**
 * The tab index lives here and not in the page, so it lasts as long as the loaded content stays
 * mounted.
 */
function Scores({ score }: { score: CustomerScoreRecord }) {
  const [index, setIndex] = useState(0);
  const item = items[index];
  // Can be empty. The Boolean check below then yields false, which React skips, whereas a bare
  // empty string inside a View is an error in React Native. The score beside the title uses ??
  // instead, so a score of 0 still shows as +0.
  const text = score[item.text];
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <TitledCard title="客户总评分">
        <View style={styles.gauge}>
          <View style={styles.dashboard} />
          <Chart height={250} option={totalScoreGauge(score.totalScore)} />
        </View>
        <Text style={styles.caption}>客源总评分(分)</Text>
      </TitledCard>
      <TitledCard title="客源评分">
        <CustomerScoreRadar radarData={score.radarData} name={score.customName} />
        <Text style={styles.heading}>分析详情</Text>
        <CaptionTabs
          captions={items.map(({ label }) => label)}
          index={index}
          onChange={setIndex}
          style={styles.items}
          captionStyle={styles.itemLabel}
          isFitted
        />
        <View style={styles.item}>
          <View style={styles.line}>
            <View style={styles.dot} />
            <Text style={styles.title}>{item.title}</Text>
            <Text style={styles.score}>{`+${score[item.score] ?? ''}`}</Text>
          </View>
          {Boolean(text) && <Text style={styles.text}>{text}</Text>}
        </View>
      </TitledCard>
    </ScrollView>
  );
}

/**
 * Scaled once, so that width, height and radius come from the same number. Half of it as radius
 * turns the square into a circle.
 */
const DOT = scaleSize(10);

/**
 * dashboard is positioned absolutely and rendered before the chart, so it takes no room and lies
 * behind it. Its height of 216 is about half its width of 434, and both upper corners are rounded
 * by 216, which makes a half disc.
 */
const styles = StyleSheet.create({
  page: { gap: scaleSize(16), paddingVertical: scaleSize(16) },
  // The lower half of the chart is empty.
  gauge: { height: scaleSize(250), overflow: 'hidden' },
  dashboard: {
    position: 'absolute',
    alignSelf: 'center',
    width: scaleSize(434),
    height: scaleSize(216),
    borderTopLeftRadius: scaleSize(216),
    borderTopRightRadius: scaleSize(216),
    backgroundColor: '#F3F7FD',
  },
  caption: { textAlign: 'center', fontSize: setSpText(26), color: TEXT_COLOR.T_999 },
  heading: { fontSize: setSpText(30), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  // Five captions need nearly the whole width of the card.
  items: { marginHorizontal: -scaleSize(20) },
  itemLabel: { fontSize: setSpText(26) },
  item: { gap: scaleSize(12), padding: scaleSize(24), borderRadius: scaleSize(12), backgroundColor: '#F5F6F8' },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: TEXT_COLOR.T_999 },
  title: { flex: 1, fontSize: setSpText(26), color: TEXT_COLOR.T_666 },
  score: { fontSize: setSpText(38), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  text: { fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
});

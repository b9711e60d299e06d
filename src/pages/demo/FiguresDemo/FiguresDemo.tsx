/*
 * Shows charts, a table, bars and work cards together on one page. The index picks one of two data
 * sets: its rate goes to the chart options and the first bar, its areas to the table, the legend
 * and the segmented bar, so one button redraws them together. Taps on the month chart and the
 * treemap come back through onTap into state, which the captions read.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/PQComponent';
import { Chart } from '@/component/shared/figures/Chart';
import { PercentProgressBar } from '@/component/shared/figures/PercentProgressBar';
import { ViewingDetailLegend } from '@/component/shared/figures/ViewingDetailLegend';
import { ViewingDetailTable } from '@/component/shared/figures/ViewingDetailTable';
import { useWorkCard } from '@/component/shared/work/useWorkCard';
import { WorkCard } from '@/component/shared/work/WorkCard';
import { WorkCounts } from '@/component/shared/work/WorkCounts';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import type { ChartItem } from '@/device/chartTypes';
import { Caption, DemoPage } from '../DemoPage';
import { areas as blocks, gauge, months as monthly, performance, radar, rose, scores } from './options';

/**
 * The areas of each set add up to 100, which the percent signs in the legend and currentTotal in
 * the segmented bar rely on.
 */
const months = [
  { rate: 1, areas: [62, 26, 12] },
  { rate: 0.6, areas: [35, 40, 25] },
];
/**
 * Matched by position with areas and colors, so the three arrays must have the same length. The
 * third name carries its tags as part of the text.
 */
const names = ['湖东商圈', '园区中央商务区', '<b>老城</b>'];
const colors = ['#FE592A', '#FE8C4B', '#FFA978'];

export default function FiguresDemo() {
  // Is 0 or 1, and the button swaps them with 1 - index; a third data set would need another way
  // to step.
  const [index, setIndex] = useState(0);
  const { rate, areas } = months[index];
  // Kept when the data set changes. The chart works the mark out from the index again, so a mark
  // on the first month moves from 40 to 24 along with its bar.
  const [tapped, setTapped] = useState<ChartItem>();
  const [block, setBlock] = useState<ChartItem>();
  // The same id loads the work data and goes into the card's details, so both speak of one person.
  const ownId = AppStorage.get('Id') ?? '';
  const work = useWorkCard(ownId);
  // Joins the three arrays by position: in the first set, the first slice is 62 with 湖东商圈 and
  // #FE592A.
  const slices = areas.map((value, place) => ({ value, name: names[place], color: colors[place] }));
  return (
    <DemoPage title="图表">
      <Button type="primary" text="换一组数据" onPress={() => setIndex(1 - index)} style={styles.button} />
      <Caption title="Chart" lines={['折线，点按查看提示']} />
      <View style={styles.card}>
        <Chart option={scores(rate)} height={240} />
      </View>
      <Caption title="Chart" lines={['柱状与折线']} />
      <View style={styles.card}>
        <Chart option={performance(rate)} height={240} />
      </View>
      <Caption title="Chart" lines={['左右滑动看其他月份，点按标出', tapped ? `已标出${tapped.name}` : '未标出']} />
      <View style={styles.card}>
        <Chart option={monthly(rate, tapped?.index)} height={240} onTap={setTapped} />
      </View>
      <Caption title="Chart" lines={['矩形树图', block ? `已选择${block.name}` : '未选择']} />
      <View style={styles.card}>
        <Chart option={blocks()} height={200} onTap={setBlock} />
      </View>
      <Caption title="Chart" lines={['雷达、仪表盘、玫瑰图']} />
      <View style={styles.card}>
        <Chart option={radar(rate)} height={240} />
        <Chart option={gauge(rate)} height={180} />
        <Chart option={rose(rate)} height={240} />
      </View>
      <Caption title="ViewingDetailTable, ViewingDetailLegend" lines={['商圈分布']} />
      <View style={styles.card}>
        <ViewingDetailTable data={slices} />
        {slices.map(({ name, value, color }) => (
          <ViewingDetailLegend key={name} bgColor={color} title={name} percent={`${value}%`} />
        ))}
      </View>
      <Caption title="PercentProgressBar" lines={['占比', '分段']} />
      <View style={styles.bars}>
        <PercentProgressBar data={{ value: rate * 60, total: 100 }} indexNum={index} />
        <PercentProgressBar totalData={areas.map((value) => ({ value }))} currentTotal={100} />
      </View>
      <Caption title="WorkCounts, WorkCard" lines={['本人作业数据']} />
      <View style={styles.card}>
        <WorkCounts creditScore={96} />
      </View>
      <WorkCard work={work} details={{ isSelf: true, userName: '', Id: ownId }} />
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  button: { width: scaleSize(240), margin: scaleSize(24) },
  bars: { gap: scaleSize(16), padding: scaleSize(24), backgroundColor: '#FFFFFF' },
  card: { padding: scaleSize(24), backgroundColor: '#FFFFFF' },
});

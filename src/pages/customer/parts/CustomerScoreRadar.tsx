import { StyleSheet, View } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { Chart } from '@/component/shared/figures/Chart';
import { LegendSwatch } from '@/component/shared/figures/LegendSwatch';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  /** Five scores up to 5; none before they are known. */
  radarData?: number[];
  name?: string;
}

const OWN = '#FE592A';
const OTHERS = '#7075F1';
const axes = ['带看活跃度', '带看套数', 'C端活跃度', '购房意愿', '信息完善度'];

const polygon = (name: string, value: number[], color: string) => ({
  name,
  value,
  symbolSize: 5,
  lineStyle: { color, width: 2 },
  itemStyle: { color: '#FFFFFF', borderColor: color, borderWidth: 2 },
});

/** The customer's scores against those of customers like him. */
export const CustomerScoreRadar = ({ radarData, name = '' }: Props) => (
  <View>
    <View style={styles.legend}>
      <LegendSwatch bgColor={OWN} />
      <Text style={styles.name}>{name}</Text>
      <LegendSwatch bgColor={OTHERS} />
      <Text style={styles.name}>同类客源</Text>
    </View>
    <Chart
      height={240}
      option={{
        title: { text: '核心指标', show: false, zlevel: 2 },
        radar: {
          indicator: axes.map((axis) => ({ name: axis, max: 5 })),
          axisName: { color: '#888888' },
          // The usual 15 would cut the names on a narrow phone.
          axisNameGap: 8,
          splitNumber: 5,
          splitLine: { lineStyle: { color: '#E6E6E6' } },
          axisLine: { lineStyle: { color: '#E6E6E6', type: 'dashed' } },
          splitArea: { show: false },
          radius: '82%',
          center: ['50%', '56%'],
        },
        series: {
          type: 'radar',
          name: '客源分析',
          data: [
            // The first polygon tells the chart how many axes there are: none is better than an empty one.
            ...(radarData ? [polygon(name, radarData, OWN)] : []),
            polygon(
              '同类客源',
              axes.map(() => 2.5),
              OTHERS,
            ),
          ],
        },
      }}
    />
  </View>
);

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), height: scaleSize(36) },
  name: { marginRight: scaleSize(16), fontSize: setSpText(24), color: TEXT_COLOR.T_666 },
});

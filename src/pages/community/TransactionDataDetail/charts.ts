/*
 * Builds the chart options for the two trends and for the area distribution, as plain functions of
 * the loaded series. Both trends prepare one or two named lines and pass them to linesOption,
 * which holds the shared look; unit and shift are what differs between them. Tooltip texts go
 * through chartText, and the legend of the pie is exported for the page to draw.
 */
import { Device, scaleSize } from '@/core/metrics';
import { chartText } from '@/device/chartText';
import type { ChartOption } from '@/device/chartTypes';
import type { AreaBucket, DealCycleSeries, PriceTrendSeries } from '@/services/houseEstateService';

const BLUE = '#1677FF';
const GREEN = '#3CB298';
/**
 * Matched to the tooltip rows by position, so the order has to follow that of the lines.
 */
const DOTS = ['#337DE0', GREEN];

const white = (text: string) => chartText(text, { color: '#FFFFFF', size: 12 });

interface Line {
  name: string;
  /**
   * A null is a period without a figure: the line breaks there, while the tooltip shows 0.
   */
  data: (number | null)[];
}

interface Look {
  /** Behind the figures of the tooltip. */
  unit: string;
  /** How far the tooltip moves to the left once the right half is touched. */
  shift: number;
}

/** One or two lines over the same weeks or months. */
const linesOption = (date: string[], lines: Line[], { unit, shift }: Look): ChartOption => ({
  color: [BLUE, GREEN],
  legend: {
    data: lines.map(({ name }) => name),
    top: 0,
    selectedMode: false,
    itemWidth: scaleSize(20),
    itemHeight: scaleSize(12),
    textStyle: { color: '#333333', fontSize: 10 },
  },
  grid: { left: scaleSize(75), right: scaleSize(40), top: scaleSize(84), bottom: scaleSize(72) },
  tooltip: {
    trigger: 'axis',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    borderWidth: 0,
    padding: 10,
    textStyle: { color: '#FFFFFF', fontSize: 12 },
    axisPointer: { type: 'line', lineStyle: { type: 'dotted', color: '#EEEEEE', width: 2 } },
    // Points 0 to 3 keep the touched x; from index 4 on the tooltip moves left, so x 300 with a
    // shift of 170 gives 130. The top stays at 20.
    position: ([x], points) => {
      const [point] = Array.isArray(points) ? points : [points];
      return [(point.dataIndex ?? 0) > 3 ? x - shift : x, 20];
    },
    formatter(points) {
      const shown = Array.isArray(points) ? points : [points];
      // Keeps the first two parts of a dotted date: 12.01.08 becomes 12.01, and 12.01 stays as it
      // is.
      const label = shown[0].name.split('.').slice(0, 2).join('.');
      const rows = shown.map(({ seriesName = '', value }, index) => {
        const dot = chartText('●', { color: DOTS[index] });
        return `${dot} ${white(`${seriesName}：${Number(value ?? 0)}${unit}`)}`;
      });
      return [white(label), ...rows].join('\n');
    },
  },
  xAxis: {
    type: 'category',
    boundaryGap: false,
    data: date,
    axisLabel: { color: '#999999' },
    axisLine: { lineStyle: { color: '#DDDDDD' } },
    axisTick: { show: false },
  },
  yAxis: {
    type: 'value',
    splitNumber: 5,
    scale: true,
    axisLine: { show: false },
    axisLabel: { color: '#999999' },
    splitLine: { lineStyle: { type: 'dashed', width: 0.5 } },
  },
  series: lines.map(({ name, data }) => ({
    type: 'line',
    name,
    data,
    smooth: true,
    symbol: 'emptyCircle',
    symbolSize: 6,
    showAllSymbol: true,
  })),
});

/** What a square metre costs there, and around it where it belongs to a trade area. */
export function priceTrendOption({ date, estatePrice, areaName, areaPrice }: PriceTrendSeries) {
  const lines = [{ name: '小区均价', data: estatePrice ?? [] }];
  // Only an empty name drops the second line. With areaName undefined the line stays, with
  // whatever areaPrice holds or no points.
  if (areaName !== '') lines.push({ name: '商圈均价', data: areaPrice ?? [] });
  return linesOption(date, lines, { unit: '万元/m²', shift: Device.isAndroid ? 170 : 190 });
}

/** How long homes stood on the market. */
export function dealCycleOption({ date, inside, outside }: DealCycleSeries) {
  const own = inside ?? [];
  // Tells a series with at least one figure from one that is empty or all null.
  const hasOwn = own.some((days) => days !== null);
  // Without a figure of its own the first point becomes 0, so the line has somewhere to begin:
  // [null, null] turns into [0, null], and [] into [0]. A series such as [null, 12] is left alone.
  const lines = [
    { name: '内部成交周期', data: hasOwn ? own : [0, ...own.slice(1)] },
    { name: '外网成交周期', data: outside ?? [] },
  ];
  return linesOption(date, lines, { unit: '天', shift: 170 });
}

/**
 * Colours go to the buckets by position, not by name, so this order must match the order in which
 * the buckets arrive.
 */
export const areaLegend = [
  { color: '#B3CDFF', text: '50-70m²' },
  { color: '#6699FF', text: '70-90m²' },
  { color: '#A1E6CE', text: '90-120m²' },
  { color: '#52CCA3', text: '120-150m²' },
  { color: '#7D8FB3', text: '其他' },
];

/** Which share of the homes sold had which size. */
export const dealAreaOption = (buckets: AreaBucket[]): ChartOption => ({
  color: areaLegend.map(({ color }) => color),
  title: {
    text: '成交面积',
    left: 'center',
    top: 'center',
    textStyle: { fontSize: 14, color: '#333333', fontWeight: 'normal' },
  },
  tooltip: {
    trigger: 'item',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    borderWidth: 0,
    textStyle: { color: '#FFFFFF', fontSize: 12 },
    formatter(point) {
      // ECharts types the argument as one point or several; a pie slice comes as one, and the
      // array case takes the first.
      const { seriesName = '', name, value, percent } = Array.isArray(point) ? point[0] : point;
      return `${white(seriesName)}\n${white(`${name}：${Number(value)}（${percent}%）`)}`;
    },
  },
  series: {
    type: 'pie',
    name: '成交面积',
    radius: ['40%', '70%'],
    label: { show: true, formatter: '{d}%', overflow: 'none' },
    labelLine: { show: true, length: 10, length2: 10 },
    emphasis: { label: { show: true, fontSize: 16, fontWeight: 'bold' } },
    data: buckets.map(({ name, value }) => ({ name, value })),
  },
});

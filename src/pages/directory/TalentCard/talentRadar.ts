/*
 * Turns a talent's results into the option of a radar chart with two polygons, his own values and
 * the standard ones. The results are first lined up with the fixed axes, and the maxima and both
 * polygons are then read from that one lined-up list, so a place means the same axis throughout.
 */
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import type { ChartOption } from '@/device/chartTypes';
import type { TalentInfo } from '@/services/directoryService';

/** The axes in their order, by the number of the result that each shows. */
const axes = [
  { name: '留资数量', reportType: 1 },
  { name: '新房带看数量', reportType: 5 },
  { name: '二手带看数量', reportType: 4 },
  { name: '跟进客户数量', reportType: 3 },
  { name: '直播时长', reportType: 2 },
];

/**
 * The maximum of an axis whose result is missing or has no maxValue, so each axis still has a
 * length.
 */
const SHORTEST = 5;
const LINE = '#E4E6EA';

export const talentColors = { own: '#FE592A', standard: '#7075F1' };
export const STANDARD = '达人标准值';

/**
 * Points are white dots ringed in the colour of the line.
 */
const polygon = (name: string, color: string, value: number[]) => ({
  name,
  value,
  symbol: 'circle',
  symbolSize: 5,
  lineStyle: { width: 2, color },
  itemStyle: { color: '#FFFFFF', borderWidth: 2, borderColor: color },
});

/** A talent's results beside what is expected of him. */
export function talentRadar({ masterName = '', reportData }: TalentInfo): ChartOption {
  // One place per axis, undefined where no result matches. Results of types 2, 9 and 5 end up on
  // the fifth axis, nowhere and on the second. If a type occurs twice, findLast takes the later
  // one.
  const results = axes.map(({ reportType }) =>
    reportData?.findLast((result) => isSameId(result.reportType, reportType)),
  );
  // Gaps become NaN rather than 0, so a missing result isn't drawn as a real zero, and a value
  // that is 0 is kept.
  const values = (field: 'realValue' | 'standardValue') => results.map((result) => result?.[field] ?? Number.NaN);
  return {
    radar: {
      indicator: axes.map(({ name }, place) => ({ name, max: results[place]?.maxValue ?? SHORTEST })),
      center: ['52%', '56%'],
      radius: '82%',
      splitNumber: 5,
      axisNameGap: 6,
      axisName: { color: TEXT_COLOR.T_999, fontSize: 10 },
      axisLine: { lineStyle: { type: 'dashed', color: LINE } },
      splitLine: { lineStyle: { color: LINE } },
      splitArea: { show: false },
    },
    series: {
      type: 'radar',
      // A polygon without points would tell the chart that there are no axes.
      data: reportData?.length
        ? [
            polygon(masterName, talentColors.own, values('realValue')),
            polygon(STANDARD, talentColors.standard, values('standardValue')),
          ]
        : [],
    },
  };
}

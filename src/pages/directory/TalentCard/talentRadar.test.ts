/*
 * Checks the axes and polygons that talentRadar builds from unordered, partial and absent results.
 * A helper reduces the chart option to the parts that matter here, so changes to its styling don't
 * break the test.
 */
import type { TalentInfo } from '@/services/directoryService';
import { talentRadar } from './talentRadar';

const drawn = (talent: TalentInfo) => {
  // The cast gives the general chart option the narrow shape that is read below.
  const { radar, series } = talentRadar(talent) as {
    radar: { indicator: { name: string; max: number }[] };
    series: { data: { name: string; value: number[] }[] };
  };
  return { axes: radar.indicator.map(({ name, max }) => [name, max]), polygons: series.data };
};

test('results stand on their own axes, whatever their order, and those without an axis change nothing', () => {
  const result = (reportType: number, realValue: number) => ({
    reportType,
    realValue,
    standardValue: 40,
    maxValue: 60,
  });
  // Type 9 has no axis, and types 1, 3 and 4 have no result, so one input covers both gaps.
  const { axes, polygons } = drawn({
    userId: '1',
    masterName: '苏小满',
    reportData: [result(2, 22), result(9, 7), result(5, 3)],
  });
  expect(axes).toEqual([
    ['留资数量', 5],
    ['新房带看数量', 60],
    ['二手带看数量', 5],
    ['跟进客户数量', 5],
    ['直播时长', 60],
  ]);
  // toEqual counts NaN as equal to NaN, so gaps can be compared directly.
  const none = Number.NaN;
  expect(polygons.map(({ name, value }) => [name, value])).toEqual([
    ['苏小满', [none, 3, none, none, 22]],
    ['达人标准值', [none, 40, none, none, 40]],
  ]);
  expect(drawn({ userId: '1' }).polygons).toEqual([]);
});

/*
 * Checks the two chart builders on small inputs: the order of their data and the zeros that fill
 * gaps.
 */
import { radarOption, scoreOption } from './charts';

test('the radar goes round in its own order, and what is missing is 0', () => {
  const { radar, series } = radarOption({
    agentHeatScoreVO: { totalPercentScore: 11 },
    operationScoreVO: { totalPercentScore: 15 },
    baseAverageScore: 22,
  });
  expect(radar).toMatchObject({
    indicator: ['经纪人热度', '基本属性', '业主意愿', '性价比', '作业情况'].map((name) => ({ name })),
  });
  expect(series).toMatchObject({ data: [{ value: [11, 0, 0, 0, 15] }, { value: [0, 22, 0, 0, 0] }] });
});

// The points are built latest first, 80 on the 3rd down to 60 on the 1st, so both the labels and
// the scores must come out reversed.
test('the scores run from the oldest day to the latest', () => {
  const points = [80, 70, 60].map((totalScore, ago) => ({ createTime: `2026-05-0${3 - ago} 09:00:00`, totalScore }));
  const { xAxis, series } = scoreOption(points);
  expect(xAxis).toMatchObject({ data: ['5.01', '5.02', '5.03'] });
  expect(series).toMatchObject({ data: [60, 70, 80] });
});

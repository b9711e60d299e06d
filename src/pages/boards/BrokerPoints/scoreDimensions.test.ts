/*
 * Pins down the score helpers: how a reply becomes dimensions, which word a change gets, and where
 * the gauge gains a colour.
 */
import { progressFun } from './gaugeOption';
import { dimensionsOf, radianFun } from './scoreDimensions';

// An empty object still counts as a dimension; only an absent one is dropped. The reply's own key
// order has no effect on the result.
test('a missing dimension moves the later ones up, a missing item stays empty', () => {
  const dimensions = dimensionsOf({
    qualityScoreInfoVO: { max: 100 },
    basicScoreInfoVO: { workScore: 12, workScoreChange: -2 },
    joinScoreInfoVO: {},
  });
  expect(dimensions.map(({ name }) => name)).toEqual(['基础素质', '平台参与', '服务质量']);
  expect(dimensions[0].content.data.slice(0, 2)).toEqual([
    { name: '教育背景', value: '', total: 30, change: '' },
    { name: '从业时间', value: 12, total: 40, change: -2 },
  ]);
});

test.each([
  [-3, '下降'],
  ['4', '上升'],
  [0, '持平'],
  ['', '持平'],
  [null, undefined],
  [undefined, undefined],
])('a change of %p reads %p', (change, text) => expect(radianFun(change)).toBe(text));

// Takes scores on both sides of the limits, where an off-by-one would show.
test.each([
  [138, 2],
  [139, 3],
  [278, 4],
  [416, 4],
  [417, 5],
])('the arc of %p runs through %p colours', (score, count) => expect(progressFun(score)).toHaveLength(count));

import { scoreGroupsOf, scoreHistory, scoreOf } from './houseScore';
import { HOUSE_TAG, type House } from './houses';

const entered = { id: '200076', appeal: 12, roles: {}, tags: [], pictureIds: [] } as unknown as House;
const photographed = { ...entered, pictureIds: ['living-room'] };
const withTour = { ...photographed, tags: [HOUSE_TAG.vr] };
const withKey = { ...withTour, roles: { key: 'a' } };
const withPapers = { ...withKey, roles: { key: 'a', entrust: 'a', certificate: 'a' } };

test('what is done for a house raises its score', () => {
  const scores = [entered, photographed, withTour, withKey, withPapers].map(scoreOf);
  expect(scores).toEqual([12, 24, 29, 37, 50]);
});

test.each([entered, withPapers, { ...entered, appeal: 0 }, { ...withPapers, appeal: 62 }])(
  'the groups of a house add up to its score',
  (house) => {
    const groups = Object.values(scoreGroupsOf(house));
    expect(groups.reduce((sum, { totalPercentScore = 0 }) => sum + totalPercentScore, 0)).toBe(scoreOf(house));
    for (const { totalPercentScore: _, totalScore, ...items } of groups) {
      const parts = Object.values(items);
      expect(parts.reduce((sum, item) => sum + item.score, 0)).toBe(totalScore);
      expect(parts.reduce((sum, item) => sum + item.maxScore, 0)).toBe(100);
    }
    expect(scoreHistory(house, 7, 0)[0].totalScore).toBe(scoreOf(house));
  },
);

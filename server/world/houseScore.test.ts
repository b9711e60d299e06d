import { scoreGroupsOf, scoreHistory } from './houseScore';
import type { House } from './houses';

test.each([0, 12, 57, 98, 100])('the groups of a house that scores %i add up to that', (score) => {
  const house = { id: '200076', score } as House;
  const groups = Object.values(scoreGroupsOf(house));
  expect(groups.reduce((sum, { totalPercentScore = 0 }) => sum + totalPercentScore, 0)).toBe(score);
  for (const { totalPercentScore: _, totalScore, ...items } of groups) {
    const parts = Object.values(items);
    expect(parts.reduce((sum, item) => sum + item.score, 0)).toBe(totalScore);
    expect(parts.reduce((sum, item) => sum + item.maxScore, 0)).toBe(100);
  }
  expect(scoreHistory(house, 7, 0)[0].totalScore).toBe(score);
});

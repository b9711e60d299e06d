/*
 * Covers sums over three platforms, missing records and figures, the short form of a large sum,
 * and the name shown for nothing.
 */
import { figureText } from './figureText';

test.each([
  [{ zanNum: 3 }, { zanNum: 2 }, { zanNum: 5 }, '10'],
  [{ zanNum: 3 }, undefined, { shareNum: 5 }, '3'],
  [{ zanNum: 12_000 }, {}, {}, '1.2万'],
  [{ zanNum: 0 }, { zanNum: 0 }, { zanNum: 0 }, '点赞'],
  [undefined, undefined, undefined, '点赞'],
])('%j, %j and %j together read %s', (douYinData, pqzfC, ksData, text) =>
  expect(figureText({ douYinData, pqzfC, ksData }, 'zanNum')).toBe(text),
);

/*
 * Fixes how resultPieces splits a text round its count and when isHeldBack stops somebody from
 * leaving.
 */
import { isHeldBack, resultPieces } from './quitChecks';

test.each([
  [{ result: '还有%n%套房源', num: 3 }, '还有3套房源'],
  [{ result: '还有%n%套房源' }, '还有0套房源'],
  [{ result: '无未完结合同', num: 3 }, '无未完结合同'],
])('the count stands between the signs of %j', (part, text) => {
  const { before, count, after } = resultPieces(part);
  expect(before + count + after).toBe(text);
});

/**
 * The first argument is the adopt of the item, the others those of its parts: check(1, 1, 0) has
 * passed itself, but its second part has not, so it holds back.
 */
const check = (adopt: number | boolean, ...parts: (number | boolean)[]) => ({
  id: '1',
  pendingInfo: '房源',
  roles: '维护人',
  adopt,
  agentResult: parts.map((part) => ({ adopt: part, result: '' })),
});

test.each([
  ['nothing to check', [], false],
  ['all passed', [check(1), check(true, 1, true)], false],
  ['one has failed', [check(1), check(0)], true],
  ['a part has failed of what has passed', [check(1, 1, 0)], true],
])('%s', (_name, checks, expected) => expect(isHeldBack(checks)).toBe(expected));

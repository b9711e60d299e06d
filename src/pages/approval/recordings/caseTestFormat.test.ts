/*
 * Checks that the causes follow the kind of house, that the written text comes last, and that an
 * empty report reads 暂无数据.
 */
import { caseTestFormat } from './caseTestFormat';

test.each([
  [0, [2, 4], '', '不在售/物业地址有误'],
  [1, [2, 4], undefined, '不在租/物业地址有误'],
  [0, [3], 'abc', '业主联系方式有误/其他 : abc'],
  [0, [], 'abc', '其他 : abc'],
  [0, undefined, '', '暂无数据'],
])('a house of kind %p reported for %p and %p reads %s', (businessType, causeList, caseText, text) =>
  expect(caseTestFormat({ businessType, causeList, caseText })).toBe(text),
);

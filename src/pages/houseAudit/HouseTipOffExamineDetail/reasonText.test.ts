/*
 * Checks the wording by kind of house, that the order of the causes is kept, that unknown id 9 is
 * dropped, and the fallback text.
 */
import { reasonText } from './reasonText';

test.each([
  [{ causeList: [2, 4], caseText: '业主自住' }, true, '不在售;物业地址有误;其他：业主自住'],
  [{ causeList: [2, 4], caseText: '业主自住' }, false, '不在租;物业地址有误;其他：业主自住'],
  [{ causeList: [9, 3] }, true, '业主联系方式有误;'],
  [{ causeList: [], caseText: '业主自住' }, true, '其他：业主自住'],
  [{ causeList: [], caseText: '' }, true, '暂无数据'],
])('%j of a house for sale: %p reads %p', (report, isForSale, text) =>
  expect(reasonText(report, isForSale)).toBe(text),
);

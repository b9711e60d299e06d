/*
 * Checks the everyday and the contract reading of numbers, above all where zeros fall inside or at
 * the end.
 */
import { convertCurrency, numberToChinese } from './chineseNumerals';

test.each([
  [7, '七'],
  [10, '一十'],
  [12, '一十二'],
  [100, '一百'],
  [1001, '一千零一'],
  [100_000, '一十万'],
  [100_010_000, '一亿零一万'],
  [0, 0],
  ['', ''],
])('%p reads %p', (value, text) => expect(numberToChinese(value)).toBe(text));

// Text that is no number reads as zero, but an empty or too large amount gives an empty text.
test.each([
  [4321.5, '肆仟叁佰贰拾壹元伍角'],
  [100_000, '壹拾万元整'],
  [1_000_000, '壹佰万元整'],
  [10_001, '壹万零壹元整'],
  [100_000_000, '壹亿元整'],
  [0.05, '伍分'],
  ['100.00', '壹佰元整'],
  ['0', '零元整'],
  ['面议', '零元整'],
  ['', ''],
  [1e15, ''],
])('a contract writes %p as %p', (amount, text) => expect(convertCurrency(amount)).toBe(text));

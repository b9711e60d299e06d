/*
 * Pins todayLine for an ordinary month, a leap month and a year past 2100.
 */
import dayjs from 'dayjs';
import { todayLine } from './todayLine';

test.each([
  ['2024-12-01', '2024.12.01 星期日 冬月初一'],
  ['2025-07-30', '2025.07.30 星期三 闰六月初六'],
  ['2101-03-01', '2101.03.01 星期二'],
])('%s', (date, line) => expect(todayLine(dayjs(date))).toBe(line));

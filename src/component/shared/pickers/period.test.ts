/*
 * Checks which days a preset or a chosen range stands for.
 */
import dayjs from 'dayjs';
import { daysOf, thisDay } from './period';

// The presets get a fixed present day, and the Sunday case proves that a week begins on that very
// day.
test.each([
  ['today', 0, '2026-12-23', ['2026-12-23', '2026-12-23']],
  ['the week of a Wednesday', 1, '2026-12-23', ['2026-12-20', '2026-12-26']],
  ['the week of a Sunday', 1, '2026-12-20', ['2026-12-20', '2026-12-26']],
  ['the month of a leap year', 2, '2028-02-10', ['2028-02-01', '2028-02-29']],
])('%s', (_name, preset, now, days) => expect(daysOf({ ...thisDay, preset }, dayjs(now))).toEqual(days));

test('chosen days count in place of a preset', () =>
  expect(daysOf({ preset: 2, range: ['2026-03-01', '2026-03-07'] })).toEqual(['2026-03-01', '2026-03-07']));

/*
 * Checks that no days give empty bounds, one day serves as both ends, and two keep their order.
 */
import { boundsOf } from './dayFilter';

test.each([
  [[], ['', '']],
  [['2026-03-02'], ['2026-03-02 00:00:00', '2026-03-02 00:00:00']],
  [
    ['2026-03-02', '2026-03-05'],
    ['2026-03-02 00:00:00', '2026-03-05 00:00:00'],
  ],
])('the days %p are asked for as %p', (days, bounds) => expect(boundsOf(days)).toEqual(bounds));

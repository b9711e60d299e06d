/*
 * Checks that `askedTimes` sends empty texts as null, pads "9:00" to "09:00:00" and splits a span
 * into start and end.
 */
import { askedTimes } from './orderFilter';

test.each([
  [{ day: '', time: '' }, [null, null, null]],
  [{ day: '2026-12-23', time: '9:00-9:30' }, ['2026-12-23', '09:00:00', '09:30:00']],
  [{ day: '', time: '12:30-13:00' }, [null, '12:30:00', '13:00:00']],
])('%p asks for %p', (filter, [orderTime, orderTimeStart, orderTimeEnd]) =>
  expect(askedTimes(filter)).toEqual({ orderTime, orderTimeStart, orderTimeEnd }),
);

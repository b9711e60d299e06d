/*
 * Covers the three helpers for the signing time: the hours a day offers, the text of the last
 * sealing, and the refusal of a time out of bounds. The clock is a fixed text, so the results do
 * not depend on when the tests run.
 */
import { hoursOf, refusalOf, sealedAt } from './signingTime';

/**
 * Both times carry seconds other than 00, which shows that hoursOf cuts to the minute while
 * refusalOf compares to the second: 14:20:00 passes, 14:21:00 does not.
 */
const now = '2026-03-05 14:20:10';
const earliest = '2026-03-02 09:30:40';

test.each([
  ['today', '2026-03-05', earliest, '00:00', '14:20'],
  ['the first day', '2026-03-02', earliest, '09:30', '23:59'],
  ['a day between', '2026-03-03', earliest, '00:00', '23:59'],
  ['the only day', '2026-03-05', '2026-03-05 08:00:00', '08:00', '14:20'],
  ['no first day', '2026-03-01', '', '00:00', '23:59'],
])('%s', (_, day, first, from, to) =>
  expect(hoursOf(day, { earliest: first, now })).toEqual({ from: `${day} ${from}`, to: `${day} ${to}` }),
);

test.each([
  ['2026-03-02 09:30:40', earliest],
  ['2026-03-02 09:30', '2026-03-02 09:30:00'],
  ['2026-03-02T09:30:40', earliest],
  ['', ''],
  ['- -', ''],
])('sealed at "%s"', (time, sealed) => expect(sealedAt([{ index: 4, time, isOk: true }])).toBe(sealed));

test.each([
  [earliest, '请选择大于最新一次有章打印时间'],
  ['2026-03-02 09:31:00', undefined],
  ['2026-03-05 14:20:00', undefined],
  ['2026-03-05 14:21:00', '请选择小于当前时间'],
])('signed at %s', (time, refusal) => expect(refusalOf(time, { earliest, now })).toBe(refusal));

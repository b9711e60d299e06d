/*
 * Checks formatting, day differences, relative labels and the lists for date and time wheels
 * against a clock frozen on 28 February 2024 at 10:30. Labels such as today and the ends of
 * several wheels follow from that moment, so changing it changes the expected values.
 */
import { DateUtils } from './DateUtils';

// Months count from zero, so 1 is February. The year is a leap year, which the three-day wheel
// below relies on for its 29th.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 1, 28, 10, 30) }));
afterEach(() => jest.useRealTimers());

// An undefined date that is passed explicitly gives an empty text; only a call without arguments
// means today.
test.each([
  ['2024-5-9', 'YYYY年MM月DD日', '2024年05月09日'],
  ['2024年05月09日', undefined, '2024-05-09'],
  ['2024-05-09 08:05:00', 'HH:mm', '08:05'],
  [null, undefined, ''],
  [undefined, 'HH:mm', ''],
  ['暂无', undefined, ''],
])('%p in the pattern %p is %p', (date, pattern, text) => expect(DateUtils._format(date, pattern)).toBe(text));

test('without a date it is today', () => expect(DateUtils._format()).toBe('2024-02-28'));

// Calendar days count, not hours: two hours across midnight are 1, 22 hours within a day are 0.
// The 89 are 29 days to the end of March, 30 of April and 30 of May.
test.each([
  ['2024-05-10 01:00:00', '2024-05-09 23:00:00', 1],
  ['2024-05-09 23:00:00', '2024-05-09 01:00:00', 0],
  ['2024-05-09 01:00:00', '2024-05-10 23:00:00', -1],
  ['2024-05-30', '2024-03-02', 89],
])('from %s back to %s are %p days', (date, other, days) => expect(DateUtils._diff(date, other, 'days')).toBe(days));

test('the first row of a list is never on the day of the row before it', () => {
  // A missing second date gives infinity, so a check for 0 fails and the first row gets its day
  // heading.
  expect(DateUtils._diff('2024-02-28 10:00:00', undefined, 'days')).not.toBe(0);
  expect(DateUtils._diff('2024年05月10日', '2024年05月09日')).toBe(86_400_000);
});

// The 24th lies four days back: the chat list still names the weekday, the heading already the
// date.
test.each([
  ['2024-02-28 08:05:00', '今天', '08:05'],
  ['2024-02-27 23:59:00', '昨天', '昨天'],
  ['2024-02-24 08:00:00', '2月24日', '星期六'],
  ['2023-12-31 08:00:00', '2023年12月31日', '2023年12月31日'],
])('%s is %s above a day of rows and %s in the chat list', (time, day, chat) => {
  expect(DateUtils._fromNow(time)).toBe(day);
  expect(DateUtils._fromNowWithIM(new Date(time.replace(' ', 'T')).getTime())).toBe(chat);
});

test('date wheels hold the days between their ends', () => {
  expect(DateUtils.getThreeDay()).toEqual([{ 2024: [{ '02': ['28', '29'] }, { '03': ['01'] }] }]);

  const years = DateUtils.getFiveBeforeYears(1, 21);
  // One year before, this one and 21 after make 23, from 2023 to 2045.
  expect([Object.keys(years[0]), years.length]).toEqual([['2023'], 23]);
  expect(years[0]['2023'][1]['02']).toHaveLength(28);
  expect(years[22]['2045']).toHaveLength(12);

  const [first] = DateUtils.getEndDateUtils(null, '2024-11-29');
  expect(first['2024'][0]).toEqual({ 11: ['29', '30'] });
  // A placeholder instead of a date gives an empty wheel.
  expect(DateUtils.getEndDateUtils(null, '请选择')).toEqual([]);

  // The wheel ends with the current month, so 2024 holds only January and February.
  const months = DateUtils.getFiveBeforeYearsMonth('2022-12-01');
  expect([months[0], months[2]]).toEqual([{ 2022: ['12'] }, { 2024: ['01', '02'] }]);
});

test('the times of a day are half hours', () => {
  // The ranges start at 9:00 without a leading zero; the single times below are padded to five
  // characters.
  expect(DateUtils.getDayTimeList().slice(0, 2)).toEqual(['9:00-9:30', '9:30-10:00']);
  expect(DateUtils.getDaySETimeList().slice(-2)).toEqual(['23:00', '23:30']);
});

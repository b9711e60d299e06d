import dayjs from 'dayjs';
import { Solar } from 'lunar-typescript';

/** The years that the lunar calendar is known for. */
const [FIRST, LAST] = [1900, 2100];

/** "2026.12.24 星期四 冬月十六"; a leap month begins with "闰". */
export function todayLine(today = dayjs()) {
  const solar = Solar.fromYmd(today.year(), today.month() + 1, today.date());
  const parts = [today.format('YYYY.MM.DD'), `星期${solar.getWeekInChinese()}`];
  if (today.year() < FIRST || today.year() > LAST) return parts.join(' ');
  const lunar = solar.getLunar();
  return [...parts, `${lunar.getMonthInChinese()}月${lunar.getDayInChinese()}`].join(' ');
}

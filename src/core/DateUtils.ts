import dayjs, { type QUnitType } from 'dayjs';
import { dayWheel, monthWheel } from './utils/dateWheels';
import { daysBetween, type Moment, momentOf } from './utils/moment';
import { checkIsEmptyString } from './utils/text';

const clock = (minutes: number) => `${Math.floor(minutes / 60)}:${minutes % 60 ? '30' : '00'}`;

/** The half hours between two hours of a day, in minutes. */
const halfHours = (from: number, to: number) => Array.from({ length: (to - from) * 2 }, (_, i) => from * 60 + i * 30);

export const DateUtils = {
  /** Called without anything it gives today; a date that is missing or none gives an empty text. */
  _format(...asked: [date?: Moment | null, pattern?: string]) {
    const [date, pattern = 'YYYY-MM-DD'] = asked;
    const isMissing = asked.length > 0 && checkIsEmptyString(date);
    const moment = momentOf(date ?? undefined);
    return !isMissing && moment.isValid() ? moment.format(pattern) : '';
  },

  /** The first minus the second; days are those of the calendar. Nothing is infinitely long ago. */
  _diff(date?: Moment | null, other?: Moment | null, unit: QUnitType | 'days' = 'millisecond') {
    if (!other) return Number.POSITIVE_INFINITY;
    if (!date) return Number.NEGATIVE_INFINITY;
    if (unit === 'days' || unit === 'day') return daysBetween(date, other);
    return momentOf(date).diff(momentOf(other), unit);
  },

  _fromNow(date?: Moment | null) {
    if (!date) return '';
    const days = daysBetween(Date.now(), date);
    const moment = momentOf(date);
    if (days >= 0 && days < 3) return ['今天', '昨天', '前天'][days];
    return moment.format(moment.isSame(dayjs(), 'year') ? 'M月D日' : 'YYYY年M月D日');
  },

  _fromNowWithIM(time?: Moment | null) {
    if (!time) return '';
    const moment = momentOf(time);
    const days = daysBetween(Date.now(), time);
    if (days === 0) return moment.format('HH:mm');
    if (days === 1) return '昨天';
    if (days > 1 && days < 7) return `星期${'日一二三四五六'[moment.day()]}`;
    return moment.format(moment.isSame(dayjs(), 'year') ? 'M月D日' : 'YYYY年M月D日');
  },

  /** Whole years around this one. */
  getFiveBeforeYears(before = 5, after = 0) {
    const today = dayjs();
    return dayWheel(today.subtract(before, 'year').startOf('year'), today.add(after, 'year').endOf('year'));
  },

  getFiveBeforeYearsMonth: (start: string) => monthWheel(momentOf(start), dayjs()),

  /** The days on which something may end that begins on the start date; they reach 21 years ahead. */
  getEndDateUtils(_days: null | undefined, start: string) {
    const first = momentOf(start);
    return dayWheel(first, first.add(21, 'year').endOf('year'));
  },

  getThreeDay: () => dayWheel(dayjs(), dayjs().add(2, 'day')),

  getDayTimeList: () => halfHours(9, 20).map((minutes) => `${clock(minutes)}-${clock(minutes + 30)}`),

  getDaySETimeList: () => halfHours(0, 24).map((minutes) => clock(minutes).padStart(5, '0')),
};

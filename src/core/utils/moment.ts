import dayjs, { type Dayjs } from 'dayjs';

export type Moment = string | number | Date | Dayjs;

/** Reads the forms in which dates travel, "2024年05月09日" among them. */
export const momentOf = (value?: Moment) =>
  dayjs(typeof value === 'string' ? value.replace(/[年月]/g, '-').replace('日', '') : value);

/** How many midnights lie between two moments. */
export const daysBetween = (later: Moment, earlier: Moment) =>
  momentOf(later).startOf('day').diff(momentOf(earlier).startOf('day'), 'day');

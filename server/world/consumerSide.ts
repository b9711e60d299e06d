import dayjs from 'dayjs';
import type { Span } from './figurePeriods';
import { DAY } from './houses';
import { seeded } from './random';

/** When the consumer side opened. */
const OPENED = dayjs('2020-03-01').valueOf();

/** By which new users come. */
export const channels = ['app', 'xcx', 'dy'] as const;

/** What happened there on one day. Nobody keeps records of it, so it is drawn. */
function dayAt(at: number) {
  const age = Math.round((at - OPENED) / DAY);
  const random = seeded(age * 17 + 5);
  const isWeekend = [0, 6].includes(dayjs(at).day());
  /** More come from year to year, and on weekends. */
  const some = (least: number, most: number) =>
    Math.round(random.int(least, most) * (1 + age / 1500) * (isWeekend ? 1.35 : 1));
  const users = some(180, 420);
  return {
    app: some(20, 60),
    xcx: some(40, 90),
    dy: some(8, 40),
    tradeHouse: some(900, 1700),
    newHouse: some(420, 900),
    video: some(600, 1500),
    signOnline: some(4, 18),
    uv: users,
    pv: users * random.int(6, 11),
    videos: some(4, 16),
    creators: some(2, 9),
    viewers: some(260, 700),
    streams: some(1, 5),
    minutes: some(60, 300),
    streamViewers: some(120, 800),
  };
}

type ConsumerDay = ReturnType<typeof dayAt>;

const nothing = Object.fromEntries(Object.keys(dayAt(OPENED)).map((name) => [name, 0])) as ConsumerDay;

/** What happened in a period; days add up to weeks, months and years. */
export function consumersIn({ from, to }: Span): ConsumerDay {
  const sum = { ...nothing };
  const names = Object.keys(sum) as (keyof ConsumerDay)[];
  const first = Math.max(from, OPENED);
  for (let day = dayjs(first).startOf('day'); day.valueOf() < to; day = day.add(1, 'day')) {
    const one = dayAt(day.valueOf());
    for (const name of names) sum[name] += one[name];
  }
  return sum;
}

/** All that there has been up to a day. */
export const consumersUntil = (to: number) => consumersIn({ from: OPENED, to });

export const newUsersOf = (day: ConsumerDay) => channels.reduce((sum, channel) => sum + day[channel], 0);

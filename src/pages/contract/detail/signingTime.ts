import { momentOf } from '@/core/utils/moment';
import type { StatusFlowEntry } from '@/services/contractRecords';

const SEALED = 4;

/** When the contract was sealed last, in the form that `Bounds` have. */
export function sealedAt(flow: readonly StatusFlowEntry[]) {
  const { time } = flow.find(({ index }) => index === SEALED) ?? {};
  const sealed = momentOf(time);
  return time && sealed.isValid() ? sealed.format('YYYY-MM-DD HH:mm:ss') : '';
}

/** Times are texts as "2026-03-01 09:30:00"; the earliest is empty when there is none. */
interface Bounds {
  earliest: string;
  now: string;
}

const dayOf = (time: string) => time.slice(0, 10);
const minuteOf = (time: string) => time.slice(11, 16);

/** From when to when a contract can have been signed on that day. */
export const hoursOf = (day: string, { earliest, now }: Bounds) => ({
  from: `${day} ${dayOf(earliest) === day ? minuteOf(earliest) : '00:00'}`,
  to: `${day} ${dayOf(now) === day ? minuteOf(now) : '23:59'}`,
});

export function refusalOf(time: string, { earliest, now }: Bounds) {
  if (earliest && time <= earliest) return '请选择大于最新一次有章打印时间';
  return time > now ? '请选择小于当前时间' : undefined;
}

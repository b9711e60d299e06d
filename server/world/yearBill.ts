/*
 * Turns summed figures into a bill for the current year, either for one person or for the whole
 * network. Both ways take the same span from `thisYear` and pass their sums through `partsOf`, so
 * the two bills have the same sections in the same order and differ in title, words and numbers.
 */
import dayjs from 'dayjs';
import { daysBetween } from './figurePeriods';
import { commissionOf, gmvOf, type Sums, sumOf } from './figures';
import type { User } from './people';
import type { World } from './world';

interface YearBill {
  year: number;
  title: string;
  /** What stands out before all figures. */
  words: string;
  /**
   * Values are finished text, with the unit already in them where there is one, so a reader of the
   * bill must not calculate with them.
   */
  parts: { name: string; figures: { name: string; value: string }[] }[];
}

/** Cents as people say them. */
function moneyText(cents: number) {
  // The larger unit is tested first, on the unrounded amount. 1,234,567,800 cents are 12,345,678
  // yuan, below 1e8 but above 1e4, and give 1234.6万; 999,960 cents are 9,999.6 yuan and still give
  // 10000元.
  const yuan = cents / 100;
  if (yuan >= 1e8) return `${(yuan / 1e8).toFixed(2)}亿`;
  return yuan >= 1e4 ? `${(yuan / 1e4).toFixed(1)}万` : `${Math.round(yuan)}元`;
}

const partsOf = (sums: Sums): YearBill['parts'] => [
  {
    name: '成交',
    figures: [
      { name: '成交单数', value: `${sums['trade.signed'] + sums['rent.signed'] + sums['newHome.signed']}` },
      { name: '成交金额', value: moneyText(gmvOf(sums)) },
      { name: '佣金', value: moneyText(commissionOf(sums)) },
    ],
  },
  {
    name: '客源',
    figures: [
      { name: '新增客源', value: `${sums['customer.added']}` },
      { name: '带看', value: `${sums['customer.looks']}` },
      { name: '写跟进', value: `${sums['customer.followUps']}` },
    ],
  },
  {
    name: '房源',
    figures: [
      { name: '新增房源', value: `${sums['trade.added'] + sums['rent.added']}` },
      { name: '拿到钥匙', value: `${sums['trade.keys'] + sums['rent.keys']}` },
      { name: '完成实勘', value: `${sums['trade.surveys'] + sums['rent.surveys']}` },
    ],
  },
  {
    name: '新房',
    figures: [
      { name: '报备', value: `${sums['newHome.reports']}` },
      { name: '带看', value: `${sums['newHome.looks']}` },
      { name: '认购', value: `${sums['newHome.subscriptions']}` },
    ],
  },
];

function thisYear() {
  const year = dayjs().year();
  // Both ends are calendar dates by the server's clock, so the span starts anew on 1 January and
  // the bill then has little to show.
  return { year, span: daysBetween(`${year}-01-01`, dayjs().format('YYYY-MM-DD')) };
}

/** What somebody has done since New Year's Day. */
export function billOf(world: World, user: User): YearBill {
  const { year, span } = thisYear();
  // Compared as objects, not by id: a copy of the account would not match.
  const own = sumOf(world, span, ({ person }) => person === user);
  // Zero picks the other sentence below, so nobody reads that he took customers out 0 times.
  const looks = own['customer.looks'];
  return {
    year,
    title: `${user.name}，这一年辛苦了`,
    words: looks ? `您陪客户看了 ${looks} 次房，每一次都离家更近一步。` : '新的客户，正在等您带他看第一套房。',
    parts: partsOf(own),
  };
}

/** The same of everybody together, for whoever opens the page. */
export function networkBill(world: World): YearBill {
  const { year, span } = thisYear();
  // Nobody is filtered out of the sums, whereas the number of people in the words is that of the
  // present staff.
  const all = sumOf(world, span, () => true);
  return {
    year,
    title: '这一年，我们一起走过',
    words: `${world.staff.length} 位伙伴陪客户看了 ${all['customer.looks']} 次房，谢谢每一位同行的人。`,
    parts: partsOf(all),
  };
}

import { noFigures } from '../world/figures';

const HOUR = 3_600_000;
const SHARE = 0.03;

/** Of a month. */
export const liveTargets = { hours: 40, customers: 30 };

/** What an anchor has done and brought, as his card, the directory and the report board show it; hours to a tenth, 元. */
export const anchorFigures = (sums = noFigures()) => ({
  liveTime: Math.round((sums['live.time'] / HOUR) * 10) / 10,
  customCount: sums['live.customers'],
  customFollow: sums['live.followUps'],
  tradeTakeLook: sums['live.tradeLooks'],
  newHouseTakeLook: sums['live.newHomeLooks'],
  newHouseSub: sums['live.subscriptions'],
  tradeContract: sums['live.sales'],
  commission: Math.round((sums['live.fee'] / 100) * SHARE),
  totalSign: sums['live.deals'],
});

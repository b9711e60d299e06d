/*
 * Answers with the figures of a user's own Douyin and Kuaishou accounts: totals, a trend over some
 * days, fan charts and the portrait of the fans. Each handler first finds the account through own,
 * with the user and the platform, and works on what that returns. The trend and the charts share
 * daysAsked, which takes the newest days from the end of a list.
 */
import { DEFAULT_API } from '@/core/api';
import {
  type AccountTrend,
  type AccountTrendQuery,
  FANS_CHART,
  type FansChart,
  type FansPortrait,
} from '@/services/videoFigureRecords';
import type { Area } from '../area';
import { type DayFigures, daysOf, starsOf } from '../world/accountFigures';
import { fansPortraitOf } from '../world/fansPortraits';
import { shortVideos } from '../world/shortVideos';
import { DOUYIN, fansOf, KUAISHOU, videoAccounts } from '../world/videoAccounts';

type Counted = Omit<DayFigures, 'date'>;

const none: Counted = { video: 0, play: 0, comment: 0, stars: 0, share: 0, fans: 0, visit: 0 };

/**
 * Returns a new object, so that none can serve as the start of each sum without being changed.
 */
const add = (sum: Counted, day: Counted): Counted => ({
  video: sum.video + day.video,
  play: sum.play + day.play,
  comment: sum.comment + day.comment,
  stars: sum.stars + day.stars,
  share: sum.share + day.share,
  fans: sum.fans + day.fans,
  visit: sum.visit + day.visit,
});

/** How the latest day compares with the one before. */
function marksOf(latest: Counted, before: Counted) {
  // Gives 1 for a rise, 0 for no change and -1 for a fall: 30 after 50 gives -1.
  const mark = (figure: keyof Counted) => Math.sign(latest[figure] - before[figure]);
  return {
    videoTrend: mark('video'),
    playTrend: mark('play'),
    commentTrend: mark('comment'),
    fansTrend: mark('fans'),
    contentTrend: mark('video'),
    starsTrend: mark('stars'),
    shareTrend: mark('share'),
    visitTrend: mark('visit'),
  };
}

/** Of all that is on record, the newest last. */
const daysAsked = <Day>(days: Day[], dateType: unknown) => days.slice(-Math.max(Number(dateType) || 7, 1));

/** What the accounts at Douyin and Kuaishou have brought those who have bound them. */
export const videoAccountDataArea: Area = ({ get, post, world }) => {
  const accounts = () => videoAccounts(world);

  get(DEFAULT_API.DOUYIN_USER_DATA_OVERVIEW, ({ user, query }) => {
    const account = accounts().own(user, query.id, DOUYIN);
    const [fansNum, starsNum] = [fansOf(account), starsOf(world, account)];
    // Without stars the proportion is 0%, which avoids a division by zero; 250 fans and 1000 stars
    // give 25.0%.
    return {
      videoNum: shortVideos(world).publishedOn(account).length,
      fansNum,
      starsNum,
      proportion: `${starsNum ? ((fansNum / starsNum) * 100).toFixed(1) : 0}%`,
    };
  });
  post(DEFAULT_API.KUSISHOU_USER_DATA_OVERVIEW, ({ user, body }) => {
    const account = accounts().own(user, body.id, KUAISHOU);
    return {
      videoNum: shortVideos(world).publishedOn(account).length,
      fansNum: fansOf(account),
      zanNum: starsOf(world, account),
      follow: account.follow,
    };
  });

  post<AccountTrendQuery>(DEFAULT_API.DOUYIN_USER_DATA_TREND, ({ user, body: { id, dateType } }): AccountTrend => {
    const days = daysOf(world, accounts().own(user, id, DOUYIN));
    // The order matters: the last of the two is the latest day. At least two days must be on
    // record.
    const [before, latest] = days.slice(-2);
    // A dateType that is missing, 0 or not a number means 7 days, and a negative one means 1.
    const sum = daysAsked(days, dateType).reduce(add, none);
    // The date is the latest day's for any period, and the marks are added for a dateType of 1
    // alone.
    return {
      date: latest.date,
      ...sum,
      content: sum.video,
      ...(Number(dateType) === 1 && marksOf(latest, before)),
    };
  });

  post<AccountTrendQuery & { type: number }>(
    DEFAULT_API.DOUYIN_FANS_DATA_LINE_CHART,
    ({ user, body: { id, dateType, type } }): FansChart => {
      const account = accounts().own(user, id, DOUYIN);
      // The total starts from the fans had before the first day and runs over all days before the
      // cut, or a short period would start too low or too high: 100 with days of 5 and -2 gives
      // 105 and 103.
      let fans = account.fansBefore;
      const totals = account.days.map((day) => {
        fans += day.fans;
        return fans;
      });
      const values = type === FANS_CHART.total ? totals : account.days.map((day) => day.fans);
      // Both lists are cut alike, so each value keeps its date.
      return {
        xvalue: daysAsked(account.days, dateType).map(({ date }) => date),
        yvalue: daysAsked(values, dateType),
      };
    },
  );

  get(
    DEFAULT_API.DOUYIN_FANS_DATA_PORTRAIT,
    ({ user, query }): FansPortrait => fansPortraitOf(accounts().own(user, query.id, DOUYIN)),
  );
};

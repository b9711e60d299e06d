/*
 * Checks that the figures of a video account agree wherever they are shown: in the overview, the
 * trend, the charts, the fans' portrait and the board for managers. The calls go through one
 * answer function over one world, which the tests share, so the film published in the last test
 * stays in it. Most expectations compare one answer with another rather than with fixed numbers,
 * as the figures come from the world.
 */
import { DEFAULT_API } from '@/core/api';
import type { DouyinOverview, DouyinVideo } from '@/services/shortVideoRecords';
import type { AccountTrend, AgentVideos, FansChart, FansPortrait, StoreVideos } from '@/services/videoFigureRecords';
import { answersOf } from '../answersOf';
import type { Account } from '../world/people';
import { DOUYIN, type VideoAccount, videoAccounts } from '../world/videoAccounts';
import { World } from '../world/world';
import { agentVideosArea } from './agentVideos';
import { shortVideoArea } from './shortVideo';
import { videoAccountDataArea } from './videoAccountData';

const world = new World();
const answer = answersOf(world, shortVideoArea, videoAccountDataArea, agentVideosArea);
/**
 * An account without a holder has nobody to ask as, so it is left out.
 */
const accounts = videoAccounts(world).all.filter(({ holder, platform }) => holder && platform === DOUYIN);
const [account] = accounts;
const user = account.holder as Account;

const overviewOf = ({ id, holder }: VideoAccount) =>
  answer<DouyinOverview>(DEFAULT_API.DOUYIN_USER_DATA_OVERVIEW, { user: holder, query: { id } });
const trendOf = (dateType: number) =>
  answer<AccountTrend>(DEFAULT_API.DOUYIN_USER_DATA_TREND, { user, body: { id: account.id, dateType } });
const chartOf = (type: number, dateType: number) =>
  answer<FansChart>(DEFAULT_API.DOUYIN_FANS_DATA_LINE_CHART, { user, body: { id: account.id, dateType, type } });
const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

test('an account’s overview, days, periods, charts and videos tell the same', () => {
  const { fansNum, starsNum, videoNum } = overviewOf(account);
  // Asking for videoNum at once brings the whole list in one page, which the sum of the likes
  // needs.
  const { list } = answer<{ list: DouyinVideo[] }>(DEFAULT_API.GET_DOUYIN_VIDEO_LIST, {
    user,
    body: { id: account.id, cursor: 0, count: videoNum },
  });
  expect(sum(list.map(({ statistics }) => statistics?.diggCount ?? 0))).toBe(starsNum);

  for (const days of [7, 15]) {
    // Chart type 1 gives the fans won on each day, type 2 the running total.
    const [won, all] = [chartOf(1, days), chartOf(2, days)];
    expect([won.xvalue.length, sum(won.yvalue)]).toEqual([days, trendOf(days).fans]);
    expect([all.xvalue, all.yvalue.at(-1)]).toEqual([won.xvalue, fansNum]);
  }
  // Period 2 sums the last two days, so taking the latest day off it leaves the day before: 50
  // less 30 is 20, and 30 against 20 gives a playTrend of 1.
  const [latest, before] = [trendOf(1), trendOf(2)];
  expect(latest.date).toBe(chartOf(1, 7).xvalue.at(-1));
  expect(latest.playTrend).toBe(Math.sign(latest.play - (before.play - latest.play)));
  // The marks come with a period of one day only.
  expect(trendOf(7)).not.toHaveProperty('playTrend');
});

test('who the fans are is told from a hundred on, and counts every one of them', () => {
  const portraitOf = ({ id, holder }: VideoAccount) =>
    answer<FansPortrait>(DEFAULT_API.DOUYIN_FANS_DATA_PORTRAIT, { user: holder, query: { id } });
  const isSmall = (one: VideoAccount) => overviewOf(one).fansNum < 100;
  expect(portraitOf(accounts.find(isSmall) as VideoAccount)).not.toHaveProperty('genderDistributions');

  const { allFansNum, genderDistributions, ageDistributions, geographicalDistributions } = portraitOf(account);
  // A missing distribution sums to 0, so it fails as soon as the account has fans.
  for (const shares of [genderDistributions, ageDistributions, geographicalDistributions]) {
    expect(sum((shares ?? []).map(({ value }) => value))).toBe(allFansNum);
  }
});

test('a manager’s board counts what is published at once, a store as the sum of its agents, and is not for agents', () => {
  const manager = world.account('zhoumin') as Account;
  const ask = <Row>(path: string, type: number, name?: string) =>
    answer<{ data: Row[] }>(path, { user: manager, body: { page: 1, size: 50, type, name } }).data;
  const agentsIn = (type: number, name?: string) =>
    ask<AgentVideos>(DEFAULT_API.POST_MYAGENT_VIDEO_AGENT_DATA, type, name);
  // The first row is taken as the manager's store. The page of 50 has to hold all its agents for
  // the sums to agree.
  const storeIn = (type: number) => ask<StoreVideos>(DEFAULT_API.POST_MYAGENT_VIDEO_STORE_DATA, type)[0];

  for (const type of [0, 2]) {
    const [store, agents] = [storeIn(type), agentsIn(type)];
    expect(store.userNum).toBe(agents.length);
    for (const figure of ['videoNum', 'fansNum', 'zanNum', 'dyNum', 'ksNum'] as const) {
      expect(store[figure]).toBe(sum(agents.map((agent) => agent[figure])));
    }
  }
  expect(storeIn(2).videoNum).toBeGreaterThan(storeIn(0).videoNum);
  // Part of a name is enough to find an agent.
  expect(agentsIn(0, '许佳').map(({ username }) => username)).toEqual(['许佳宁']);

  // Read before the film goes up, as the check below looks for a rise of exactly one.
  const before = storeIn(0).videoNum;
  const agent = world.account('xujianing') as Account;
  // The steps build on each other: the upload passes on this signature, and publishing passes on
  // the id that the upload returns.
  const signature = answer<string>(DEFAULT_API.GET_TENCENT_SIGN, { user: agent });
  const film = { name: 'a.mp4', type: '', bytes: Buffer.from('\0\0\0\x18ftypmp42') };
  const { videoId } = answer<{ videoId: string }>(DEFAULT_API.CLOUD_VIDEO_UPLOAD, {
    user: agent,
    body: { signature },
    files: [film],
  });
  answer(DEFAULT_API.POST_USER_VIDEO_PUBLISH, {
    user: agent,
    body: { title: '湖边的家', location: '金鸡湖', outVideoId: videoId, sendC: true },
  });
  expect(storeIn(0).videoNum).toBe(before + 1);

  const refused = { user: agent, body: { page: 1, size: 10, type: 0 } };
  expect(() => answer(DEFAULT_API.POST_MYAGENT_VIDEO_STORE_DATA, refused)).toThrow('暂无权限');
});

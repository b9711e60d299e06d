/*
 * Sums up the short videos and video accounts of the people a manager may see, as a total, per
 * person and per store. Every endpoint obtains its people from `peopleOf`, which also checks the
 * right to these figures. The two lists add figures for a period through `countsOf`, filter by
 * keyword, and sort before the page is cut, so the ranking runs across pages.
 */
import { DEFAULT_API } from '@/core/api';
import type { AgentVideos, AgentVideosQuery, StoreVideos } from '@/services/videoFigureRecords';
import { type Area, type Call, pageOf } from '../area';
import { textEntered } from '../entered';
import { need } from '../rights';
import { peopleSeenBy, storesSeenBy } from '../world/figureRights';
import { storeIn } from '../world/organization';
import { type Account, worksHere } from '../world/people';
import { shortVideos, totalsOf } from '../world/shortVideos';
import { DOUYIN, fansOf, KUAISHOU, videoAccounts } from '../world/videoAccounts';

const DAY = 86_400_000;
/** By `type`; today is the last of them. */
const periods = [7, 15, 30];

const sumOf = <Row>(rows: Row[], figure: (row: Row) => number) => rows.reduce((sum, row) => sum + figure(row), 0);

type Counts = Pick<AgentVideos, 'videoNum' | 'zanNum'>;
/** Who makes videos stands before who does not. */
const byVideos = (one: Counts, other: Counts) => other.videoNum - one.videoNum || other.zanNum - one.zanNum;

/** What those whom a manager leads do with short videos. */
export const agentVideosArea: Area = ({ get, post, world }) => {
  // The check of the right sits here, so an endpoint that takes its people from elsewhere would go
  // without it.
  const peopleOf = ({ user, region }: Pick<Call, 'user' | 'region'>) => {
    need(user, 'checkMyAgentVideoData');
    return peopleSeenBy(world, user, region).filter(worksHere);
  };
  const worksOf = (person: Account) => shortVideos(world).by(person, false);
  const accountsOf = (person: Account) => videoAccounts(world).of(person);
  // Counts accounts, not people: somebody with two accounts on a platform adds two.
  const onPlatform = (people: Account[], platform: number) =>
    people.flatMap(accountsOf).filter((account) => account.platform === platform).length;

  get(DEFAULT_API.GET_MYAGENT_VIDEO_DATA, (call) => {
    const people = peopleOf(call);
    const works = people.flatMap(worksOf).map(totalsOf);
    return {
      userNum: people.length,
      dyNum: onPlatform(people, DOUYIN),
      ksNum: onPlatform(people, KUAISHOU),
      videoNum: works.length,
      playNum: sumOf(works, ({ playNum }) => playNum),
      zanNum: sumOf(works, ({ zanNum }) => zanNum),
    };
  });

  /** The accounts as they are now, and the works that came out in the period. */
  const countsOf = (people: Account[], type: number) => {
    // Today is one of the days, so type 0 reaches back six days and type 1 fourteen. An unknown
    // type falls back to seven days.
    const since = world.today - ((periods[type] ?? periods[0]) - 1) * DAY;
    const works = people.flatMap(worksOf).filter(({ at }) => at >= since);
    // Only works and their likes depend on the period; fans and account numbers are the same for
    // any `type`.
    return {
      videoNum: works.length,
      fansNum: sumOf(people.flatMap(accountsOf), fansOf),
      zanNum: sumOf(works.map(totalsOf), ({ zanNum }) => zanNum),
      dyNum: onPlatform(people, DOUYIN),
      ksNum: onPlatform(people, KUAISHOU),
    };
  };

  post<AgentVideosQuery>(DEFAULT_API.POST_MYAGENT_VIDEO_AGENT_DATA, (call) => {
    // Taking out `type` and `name` leaves just the paging fields in `page`.
    const { type, name, ...page } = call.body;
    const keyword = textEntered(name);
    const rows = peopleOf(call)
      .map((person): AgentVideos => {
        // Somebody without a store in this region stays in the list with an empty store name.
        const storeName = storeIn(person, call.region)?.name ?? '';
        return { id: person.id, username: person.name, storeName, ...countsOf([person], type) };
      })
      .filter(({ username, storeName }) => username.includes(keyword) || storeName.includes(keyword));
    return pageOf(rows.sort(byVideos), page);
  });

  post<AgentVideosQuery>(DEFAULT_API.POST_MYAGENT_VIDEO_STORE_DATA, (call) => {
    const { type, name, ...page } = call.body;
    const keyword = textEntered(name);
    // Must come before the stores are listed, since this call is what refuses a user without the
    // right.
    const people = peopleOf(call);
    // A store is kept if its own name or that of anyone in its team contains the keyword, and its
    // figures then cover the whole team, not just the person who matched. A store with nobody in
    // its team still gets a row, with zeros.
    const rows = storesSeenBy(call.user, call.region)
      .map((store) => ({ store, team: people.filter((person) => storeIn(person, call.region) === store) }))
      .filter(({ store, team }) => [store, ...team].some((named) => named.name.includes(keyword)))
      .map(
        ({ store, team }): StoreVideos => ({
          id: store.id,
          storeName: store.name,
          userNum: team.length,
          ...countsOf(team, type),
        }),
      );
    return pageOf(rows.sort(byVideos), page);
  });
};

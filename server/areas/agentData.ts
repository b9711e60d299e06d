/*
 * Reports an agent's score by dimension, the districts and trade areas he works in, what he has
 * shown, and his daily follow-ups. Houses and new-home projects are first brought to the common
 * shape `Place`, by `offersOf` for what he offers now and by `looksOf` for what he has shown since
 * a given time. The endpoints then filter these by kind and count them, mostly through `ranked`.
 * Nothing is stored: each answer is computed from the world when it is asked for.
 */
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import { cloudScoreAnalysis } from '@/core/cloudScore';
import type {
  AgentScoreInfoRecord,
  DistrictRecord,
  FollowUpTrend,
  HouseTopList,
  HouseTopType,
  LookStatistics,
  TakeLookTopQuery,
} from '@/services/personalCenterService';
import { type Area, type Call, fail } from '../area';
import type { CityArea, TradeArea } from '../world/city';
import { type AgentScore, cloudScoresOf } from '../world/cloudScore';
import { DAY, isOffMarket } from '../world/houses';
import { postKnownIn } from '../world/organization';
import type { Account } from '../world/people';
import type { World } from '../world/world';

type Kind = 'two' | 'lease' | 'xin';

/**
 * The numbers come from the client and do not follow the order in `Kind`: 2 is `xin` and 3 is
 * `lease`.
 */
const kinds: Record<HouseTopType, Kind> = { 1: 'two', 2: 'xin', 3: 'lease' };

/** Where something is that somebody looks after or has shown. */
interface Place {
  kind: Kind;
  name: string;
  area: CityArea;
  tradeArea: TradeArea;
}

/** What an agent offers: the houses he looks after, and the projects that he has reported customers to. */
function offersOf({ houses, newHomeOrders }: World, { id }: Account): Place[] {
  // Houses off the market are left out, though he may still be their maintainer.
  const own = [...houses.values()].filter((house) => house.roles.maintainer === id && !isOffMarket(house));
  // The set keeps a project once, however many customers he has reported to it.
  const projects = new Set(newHomeOrders.filter(({ agent }) => agent.id === id).map(({ project }) => project));
  // The community or project supplies name, district and trade area. `kind` comes after the spread
  // so that it wins over a property of the same name.
  return [
    ...own.map(({ kind, community }): Place => ({ ...community, kind: kind === 'rent' ? 'lease' : 'two' })),
    ...[...projects].map((project): Place => ({ ...project, kind: 'xin' })),
  ];
}

/** What he has shown since then. */
function looksOf({ houses, takeLooks, newHomeOrders }: World, { id }: Account, since: number): Place[] {
  // One take-look counts once for each house shown in it, so a tour of three houses gives three
  // places. Houses that the world no longer holds drop out through the empty array.
  const shown = takeLooks
    .filter(({ agentId, isInvalid, from }) => agentId === id && !isInvalid && from >= since)
    .flatMap((look) => look.houses.flatMap((one) => houses.get(one.id) ?? []));
  // Unlike in `offersOf`, repeats are kept on purpose: three visits to one project give three
  // places and weigh three times in the ranking.
  const visited = newHomeOrders
    .filter(({ agent }) => agent.id === id)
    .flatMap(({ project, takeLooks: visits }) => visits.filter(({ at }) => at >= since).map(() => project));
  return [
    ...shown.map(({ kind, community }): Place => ({ ...community, kind: kind === 'rent' ? 'lease' : 'two' })),
    ...visited.map((project): Place => ({ ...project, kind: 'xin' })),
  ];
}

/**
 * Counts places by name, so two places with the same name share a row. Rows with equal counts stay
 * in the order in which their names first appeared, because the map keeps insertion order and the
 * sort is stable.
 */
function ranked(places: Place[], nameOf: (place: Place) => string): Pick<HouseTopList, 'hotHouseDetailVOS'> {
  const counts = new Map<string, number>();
  for (const place of places) counts.set(nameOf(place), (counts.get(nameOf(place)) ?? 0) + 1);
  const rows = [...counts].map(([name, num]) => ({ name, num }));
  return { hotHouseDetailVOS: rows.sort((one, other) => other.num - one.num) };
}

/** Of the item that has most to gain. */
function commentsOn(items: { name: string; score: number; total: number }[]) {
  // Compares shares of the total rather than points: 15 of 20 (0.75) is weaker than 8 of 10 (0.8),
  // and the comment then names the 5 missing points. Sorting a copy leaves the caller's order
  // alone. If even the weakest item is full, all are, which is why the praise can rest on this one
  // item.
  const [weakest] = [...items].sort((one, other) => one.score / one.total - other.score / other.total);
  const missing = weakest.total - weakest.score;
  return missing ? `${weakest.name}还可提升${missing}分，建议优先完善` : '各项表现优秀，请继续保持';
}

function breakdownOf({ dimensions }: AgentScore): AgentScoreInfoRecord {
  const breakdown: AgentScoreInfoRecord = {};
  for (const { name, field, items } of cloudScoreAnalysis) {
    const own = dimensions.find((dimension) => dimension.name === name);
    // A dimension that the agent has no score for is left out of the reply instead of being shown
    // as zero.
    if (!own) continue;
    // `item.score` is not a number here but the name of a reply field, and the agent's own items
    // are found by that same name.
    const scored = items.map((item) => ({ ...item, own: own.items.find((one) => one.name === item.score) }));
    // For the comment, `score` is overwritten with the agent's points, a missing item counting as
    // 0. The spread at the end turns each item into two reply fields, named by `item.score` and
    // `item.change`; there a missing item stays undefined.
    breakdown[field] = {
      max: own.max,
      totalSocre: own.score,
      hbDeclineScore: own.change,
      comments: commentsOn(scored.map((item) => ({ ...item, score: item.own?.score ?? 0 }))),
      ...Object.fromEntries(
        scored.flatMap((item) => [
          [item.score, item.own?.score],
          [item.change, item.own?.change],
        ]),
      ),
    };
  }
  return breakdown;
}

const DAYS = 7;
/** Places in the range of take-looks. */
const LEADING = 10;

/** What an agent's score consists of, and where and how he works. */
export const agentDataArea: Area = ({ get, post, world }) => {
  const agentOf = (id: string) => world.accountById(id) ?? fail('该人员不存在');
  // A function, so that the date moves on while the server keeps running.
  const today = () => dayjs().startOf('day');

  get(DEFAULT_API.GET_AGENT_SCORE_INFO, ({ id, region }: Call): AgentScoreInfoRecord | null => {
    // Scores are worked out per region, so the region of the agent's post decides which set he is
    // looked up in; without an entry there the answer is null.
    const own = cloudScoresOf(world, postKnownIn(agentOf(id), region).region).get(id);
    return own ? breakdownOf(own) : null;
  });

  get(DEFAULT_API.GET_AGENT_TOP_DISTRICT, ({ id }: Call) => {
    const districts = new Map<CityArea, Required<DistrictRecord>>();
    for (const { area, kind } of offersOf(world, agentOf(id))) {
      const record = districts.get(area) ?? {
        districtId: area.id,
        districtName: area.name,
        num: 0,
        two: 0,
        lease: 0,
        xin: 0,
      };
      // `num` grows together with one of the three kinds and so remains their sum.
      record.num += 1;
      record[kind] += 1;
      districts.set(area, record);
    }
    return [...districts.values()].sort((one, other) => other.num - one.num);
  });

  post<{ houseType: HouseTopType; agentId: string; districtId: string }>(
    DEFAULT_API.POST_AGENT_TRADE_AREA_TOP,
    ({ body }) => {
      const offers = offersOf(world, agentOf(body.agentId));
      const here = offers.filter(({ area, kind }) => area.id === body.districtId && kind === kinds[body.houseType]);
      return ranked(here, ({ tradeArea }) => tradeArea.name);
    },
  );

  post<TakeLookTopQuery>(DEFAULT_API.POST_TACK_LOOK_TOP, ({ body }) => {
    // Seven days include today, so on the 10th the range starts with the 4th. Any other `timeType`
    // means one calendar month back from the start of today.
    const since = Number(body.timeType) === 1 ? today().subtract(DAYS - 1, 'day') : today().subtract(1, 'month');
    const looks = looksOf(world, agentOf(body.agentId), since.valueOf());
    // Scope 2 adds up whole trade areas; otherwise each community or project is counted under its
    // own name.
    const { hotHouseDetailVOS } = ranked(
      looks.filter(({ kind }) => kind === kinds[body.houseType]),
      ({ name, tradeArea }) => (Number(body.searchScope) === 2 ? tradeArea.name : name),
    );
    return { hotHouseDetailVOS: hotHouseDetailVOS.slice(0, LEADING) };
  });

  get(DEFAULT_API.GET_AGENT_LOOK_STATISTICS, ({ id }: Call): LookStatistics => {
    const looks = looksOf(world, agentOf(id), today().subtract(1, 'month').valueOf());
    const count = (kind: Kind) => looks.filter((look) => look.kind === kind).length;
    return { two: count('two'), lease: count('lease'), xin: count('xin') };
  });

  get(DEFAULT_API.GET_AGENT_FOLLOW_UPS, ({ id }: Call): FollowUpTrend => {
    const agent = agentOf(id);
    // Oldest first: index 0 lies six days back and index 6 is today.
    const days = Array.from({ length: DAYS }, (_, index) => today().subtract(DAYS - 1 - index, 'day'));
    // The upper bound is exclusive, so a follow-up written at midnight belongs to the day that
    // begins then. Days without any give 0, which keeps the values aligned with the axis.
    const perDay = (times: number[]) =>
      days.map((day) => times.filter((at) => at >= day.valueOf() && at < day.valueOf() + DAY).length);
    // Goes by who wrote the follow-up, not by whose customer it is.
    const onCustomers = world.customers.flatMap(({ followUps }) => followUps.filter(({ authorId }) => authorId === id));
    return {
      xAxis: days.map((day) => day.format('MM.DD')),
      houseValues: perDay(world.followUps.by(agent).map(({ writtenAt }) => writtenAt)),
      customerValues: perDay(onCustomers.map(({ at }) => at)),
    };
  });
};

// The cloud score of agents. `cloudScoresOf` gives everybody's, with the items under the names by which replies know them: they
// add up to their dimension, the dimensions to the total, and the changes since a month ago likewise.

import dayjs from 'dayjs';
import { type CloudScoreDimension, cloudScoreAnalysis, cloudScoreDimensions } from '@/core/cloudScore';
import { timeOfStep } from './contracts';
import { courses } from './courses';
import { noFigures, type Sums, sumsBy } from './figures';
import { proofState } from './houseProofs';
import { scoreOf } from './houseScore';
import { DAY, type House } from './houses';
import { roleIn } from './organization';
import { type Account, worksHere } from './people';
import { type Random, seeded } from './random';
import type { World } from './world';

/** What counts for an agent on one day. */
interface Work {
  agent: Account;
  at: number;
  /** Of the thirty days before. */
  done: Sums;
  /** The houses that he looks after. */
  houses: House[];
  /** Of other people's houses, too. */
  films: number;
  /** Deals that colleagues have made with his houses. */
  soldByOthers: number;
  refutedPapers: number;
  /** Communities whose expert he is. */
  communities: number;
  /** With courses of the college, in all. */
  hoursLearned: number;
  /** For what nobody keeps records of: the same in each month. */
  drawn: Random;
}

/** Before the most that the item can give is applied. */
type Points = (work: Work) => number;

const items = {
  基础素质: {
    educationScore: ({ agent }) => [15, 20, 25, 30][Number(agent.userCode) % 4],
    workScore: ({ agent, at }) => dayjs(at).diff(agent.joinedOn, 'month') / 2,
    certificateScore: ({ agent }) => (agent.practiceNumber ? 15 : 0),
    headPhotoScore: ({ agent }) => (agent.photoId ? 10 : 0) + (agent.realNameStatus === 2 ? 10 : 0),
  },
  服务质量: {
    customerCommentsScore: ({ drawn }) => drawn.int(32, 50),
    goodHouseScore: ({ houses }) => 2 * houses.filter((house) => scoreOf(house) >= 70).length,
  },
  平台合作: {
    creditScore: ({ refutedPapers }) => creditAfter(refutedPapers),
    houseVerifyTruthScore: ({ houses }) => 20 * shareOf(houses, (house) => proofState(house) === 'ended'),
    myHouseHeSellScore: ({ soldByOthers }) => 2 * soldByOthers,
    houseMaintainScore: ({ houses }) => houses.length / 3,
  },
  平台参与: {
    uploadVideoScore: ({ films }) => 2 * films,
    estateFieldScore: ({ communities }) => 5 * communities,
    pqCollegeScore: ({ hoursLearned }) => 3 * hoursLearned,
  },
  行业影响: {
    takeLookScore: ({ done }) => 3 * (done['customer.looks'] + done['newHome.looks']),
    signContractScore: ({ done }) => 10 * (done['trade.signed'] + done['newHome.signed']) + 5 * done['rent.signed'],
    followScore: ({ done }) => (done['trade.calls'] + done['rent.calls']) / 2,
    delegatScore: ({ done }) => 2 * (entrusts(done, 'trade') + entrusts(done, 'rent')),
  },
} satisfies Record<CloudScoreDimension, Record<string, Points>>;

const mostOf = new Map<string, number>(
  cloudScoreAnalysis.flatMap((dimension) => dimension.items.map(({ score, total }) => [score, total] as const)),
);

const creditAfter = (refutedPapers: number) => Math.max(120 - 5 * refutedPapers, 0);

const shareOf = (houses: House[], isSo: (house: House) => boolean) =>
  houses.length ? houses.filter(isSo).length / houses.length : 0;

const entrusts = (done: Sums, kind: 'trade' | 'rent') => done[`${kind}.entrusts`] + done[`${kind}.vips`];

type KeysOf<Union> = Union extends unknown ? keyof Union : never;
type CloudScoreItem = KeysOf<(typeof items)[CloudScoreDimension]>;

interface Scored {
  score: number;
  /** Since a month ago; who was not here yet has none. */
  change?: number;
}

export interface AgentScore extends Scored {
  dimensions: (Scored & { name: CloudScoreDimension; max: number; items: (Scored & { name: CloudScoreItem })[] })[];
}

const groupBy = <One>(all: Iterable<One>, idOf: (one: One) => string | undefined) => {
  const groups = new Map<string, One[]>();
  for (const one of all) {
    const id = idOf(one);
    if (!id) continue;
    const group = groups.get(id);
    if (group) group.push(one);
    else groups.set(id, [one]);
  }
  return (id: string) => groups.get(id) ?? [];
};

/** Tells what counted for an agent at a time. */
function worksAt(world: World, at: number) {
  const done = sumsBy(world, { from: at - 30 * DAY, to: at }, ({ person }) => person.id);
  const known = [...world.houses.values()].filter(({ createdAt }) => createdAt < at);
  const offered = groupBy(known, ({ roles, bank }) => (bank ? undefined : roles.maintainer));
  const films = groupBy(known, ({ roles }) => roles.video);
  const refuted = groupBy(world.housePapers.all, ({ holder, isRefuted, filedAt }) =>
    isRefuted && filedAt < at ? holder.id : undefined,
  );
  const soldByOthers = groupBy(world.contracts, (contract) => {
    const { maintainer } = contract.houseRoles ?? contract.house.roles;
    const isSold = contract.kind !== 'deposit' && (timeOfStep(contract, 'signed') ?? at) < at;
    return isSold && maintainer !== contract.agent.id ? maintainer : undefined;
  });
  const experts = groupBy(
    [...world.communities.values()].flatMap((community) => world.communityExperts.of(community)),
    ({ id }) => id,
  );
  const month = dayjs(at).diff('2020-01-01', 'month');
  return (agent: Account): Work => ({
    agent,
    at,
    done: done.get(agent.id) ?? noFigures(),
    houses: offered(agent.id),
    films: films(agent.id).length,
    soldByOthers: soldByOthers(agent.id).length,
    refutedPapers: refuted(agent.id).length,
    communities: experts(agent.id).length,
    hoursLearned: courses(world).hoursOf(agent, at),
    drawn: seeded(Number(agent.userCode) * 131 + month),
  });
}

const pointsOf = (name: CloudScoreItem, points: Points, work: Work) =>
  Math.min(Math.max(Math.floor(points(work)), 0), mostOf.get(name) ?? 0);

function sumUp(parts: Scored[]): Scored {
  const changes = parts.flatMap(({ change }) => change ?? []);
  return {
    score: parts.reduce((sum, { score }) => sum + score, 0),
    change: changes.length ? changes.reduce((sum, change) => sum + change, 0) : undefined,
  };
}

/** Whatever post he works in today. */
const isAgentIn = (person: Account, region: string) => roleIn(person, region)?.role === 'A';

/** The item that people ask for by itself; only agents have one. */
export function creditScoreOf({ housePapers }: World, person: Account) {
  if (!person.posts.some(({ region }) => isAgentIn(person, region)) || !worksHere(person)) return;
  return creditAfter([...housePapers.all].filter(({ holder, isRefuted }) => isRefuted && holder === person).length);
}

/** Of the agents who work in a city, by their ids. */
export function cloudScoresOf(world: World, region: string) {
  const now = Date.now();
  const monthAgo = dayjs(now).subtract(1, 'month');
  const [workNow, workBefore] = [worksAt(world, now), worksAt(world, monthAgo.valueOf())];
  const scoreOfAgent = (agent: Account): AgentScore => {
    const work = workNow(agent);
    const before = monthAgo.isBefore(agent.joinedOn) ? undefined : workBefore(agent);
    const dimensions = (Object.keys(cloudScoreDimensions) as CloudScoreDimension[]).map((name) => {
      const scored = (Object.entries(items[name]) as [CloudScoreItem, Points][]).map(([field, points]) => {
        const score = pointsOf(field, points, work);
        return { name: field, score, change: before && score - pointsOf(field, points, before) };
      });
      return { name, max: cloudScoreDimensions[name], ...sumUp(scored), items: scored };
    });
    return { ...sumUp(dimensions), dimensions };
  };
  const agents = world.staff.filter((person) => isAgentIn(person, region));
  return new Map(agents.map((agent) => [agent.id, scoreOfAgent(agent)]));
}

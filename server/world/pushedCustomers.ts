import { fail } from '../area';
import { textRequired } from '../entered';
import { type Appeal, seedFeedback } from './customerFeedback';
import { type Customer, LIVE_STREAM, type Note, ownCustomer } from './customers';
import { DAY } from './houses';
import { anchorOf, type LiveStream, liveStreams } from './liveStreams';
import type { Account, User } from './people';
import { privacyNumber } from './privacyNumbers';
import type { World } from './world';

const NOTE = 1;
const CALL = 3;

interface PushedNote extends Note {
  kind: typeof NOTE | typeof CALL;
}

/** The anchor of a live stream has handed a customer to an agent. */
export interface CustomerPush {
  id: string;
  customer: Customer;
  /** Records of the same person that were given up, the last one first. */
  earlier?: Customer[];
  agent: Account;
  /** When that agent got him. */
  agentSince: number;
  stream: LiveStream;
  pushedAt: number;
  remark: string;
  /** Of the crew, and the agents' calls; what those write stands with the customer. The newest first. */
  notes: PushedNote[];
  /** His agent has been told of him. */
  isAnnounced: boolean;
  /** What the anchor has to say against the agent's feedback. */
  appeal?: Appeal;
}

/** Who works as an agent at the moment has his own customers alone. */
export const isOfStream = ({ stream }: CustomerPush, user: User) =>
  user.role !== 'A' && stream.crew.some(({ person }) => person === user);

const LONGEST = 500;

/** His agent has written about him, on whichever page. */
export const isFollowedUp = ({ customer, agent, agentSince }: CustomerPush) =>
  customer.followUps.some(({ at, authorId }) => authorId === agent.id && at >= agentSince);

export const recordsOfPushed = ({ customer, earlier = [] }: CustomerPush) => [customer, ...earlier];

/** Everything that anybody has written about him since, the newest first. */
export function notesOf(push: CustomerPush): PushedNote[] {
  const followUps = recordsOfPushed(push).flatMap((customer) => customer.followUps);
  const since = followUps.filter(({ at }) => at >= push.pushedAt);
  return [...push.notes, ...since.map((note) => ({ ...note, kind: NOTE }) as const)].sort(
    (one, other) => other.at - one.at,
  );
}

export function notePushed(
  world: Pick<World, 'customers'>,
  { customer, agent, notes }: CustomerPush,
  author: Account,
  sent: unknown,
) {
  const text = textRequired(sent, '请输入跟进内容');
  if (text.length > LONGEST) fail(`跟进内容最多${LONGEST}字`);
  const at = Date.now();
  if (author === agent) ownCustomer(world, customer.id, agent).followUps.unshift({ at, authorId: agent.id, text });
  else notes.unshift({ at, authorId: author.id, kind: NOTE, text });
}

/**
 * Gives a number that keeps his own private. Whoever has it may still not call, and a call alone doesn't follow him up.
 */
export function callPushed({ customer, notes }: CustomerPush, caller: Account) {
  notes.unshift({ at: Date.now(), authorId: caller.id, kind: CALL, text: '未接通' });
  return privacyNumber(customer.phones[0]);
}

/** Whoever is given the customer has to follow him up from now on; what was written about him before stays. */
export function handOn({ pushedCustomers }: Pick<World, 'pushedCustomers'>, customer: Customer, agent: Account) {
  for (const push of pushedCustomers) {
    if (push.customer === customer) Object.assign(push, { agent, agentSince: Date.now() });
  }
}

const HOUR = 3_600_000;

const remarks = [
  '直播间留言想看三房，周末方便',
  '预算不变的话可以多看两个小区，\n最好带电梯',
  '先电话沟通，工作日晚上七点后有空',
  '',
];
const calls = ['通话58秒', '通话2分11秒', '未接通'];
const notes = ['已加微信，发了三套房源', '约好周六上午看房', '客户出差，下周再联系', '直播间里问过贷款，已转告经纪人'];

/** The agent has written that about him, or nothing since he was pushed. */
function follow(customer: Customer, authorId: string, pushedAt: number, text?: string) {
  const at = pushedAt + 3 * HOUR;
  const earlier = customer.followUps.filter((note) => note.at < pushedAt);
  customer.followUps = text && at < Date.now() ? [{ at, authorId, text }, ...earlier] : earlier;
}

/** One in so many agents gets his customers from the evenings of the first channel, the others from all streams. */
const OF_THE_EVENING = 6;

/** One came today. Before that, the first agent got one every third day, the others every ninth, not all on the same day. */
function daysBack(place: number, turn: number) {
  const apart = place ? 9 : 3;
  return turn && turn * apart - (place % apart);
}

/** Most agents have a few such customers, the newest of this morning. */
export function createPushedCustomers(world: World): CustomerPush[] {
  const { staff, customers, customerPool, today } = world;
  /** The last morning that has come. */
  const morning = Date.now() > today + 10 * HOUR ? today : today - DAY;
  const agents = staff.filter(({ groupName, posts: [{ role }] }) => role === 'A' && groupName === '一组');
  const streams = liveStreams(world);
  const ofPools = new Set(customerPool.map(({ customerId }) => customerId));

  const toAgents = agents.flatMap((agent, place) => {
    const own = customers.filter(
      ({ id, maintainerId, isInvalid }) => maintainerId === agent.id && !isInvalid && !ofPools.has(id),
    );
    return Array.from({ length: 14 }).flatMap((_, turn): CustomerPush[] => {
      const day = morning - daysBack(place, turn) * DAY;
      const pushedAt = day + 8 * HOUR + ((turn * 17 + place * 5) % 50) * 60_000;
      const dayBefore = streams.filter(({ startsAt }) => startsAt >= day - DAY && startsAt < day);
      const stream =
        place % OF_THE_EVENING
          ? dayBefore[(place * 5 + turn) % dayBefore.length]
          : dayBefore.find(({ channel, startsAt }) => channel === 1 && startsAt === day - 4 * HOUR);
      const customer = own.find(({ createdAt }) => createdAt < pushedAt);
      if (!customer || !stream) return [];
      own.splice(own.indexOf(customer), 1);
      const isFresh = (turn + place) % 3 === 0;
      follow(customer, agent.id, pushedAt, isFresh ? undefined : notes[turn % 3]);
      return [
        {
          id: `push-${customer.id}`,
          customer,
          agent,
          agentSince: pushedAt,
          stream,
          pushedAt,
          remark: remarks[turn % remarks.length],
          notes: isFresh
            ? []
            : ([
                { at: pushedAt + 26 * HOUR, authorId: anchorOf(stream).id, kind: NOTE, text: notes[3] },
                { at: pushedAt + 2 * HOUR, authorId: agent.id, kind: CALL, text: calls[turn % calls.length] },
              ].filter(({ at }) => at < Date.now()) as PushedNote[]),
          isAnnounced: turn > 0,
        },
      ];
    });
  });
  seedFeedback(toAgents);
  return [...toAgents, ...pushedToPools(world)];
}

/** The manager of the store has them until he hands them on. */
function pushedToPools(world: World) {
  const { staff, customers, customerPool } = world;
  return customerPool.flatMap(({ customerId, channel, storeId, pushedBy, remark }): CustomerPush[] => {
    const customer = customers.find(({ id }) => id === customerId);
    if (!customer || channel !== LIVE_STREAM) return [];
    const manager = staff.find((person) => person.posts[0].role === 'M' && person.posts[0].storeId === storeId);
    const agent = staff.find(({ id }) => id === customer.maintainerId) ?? manager;
    const before = liveStreams(world).filter(({ endsAt }) => endsAt <= customer.createdAt);
    const stream = before.findLast((one) => anchorOf(one).name === pushedBy) ?? before.at(-1);
    if (!agent || !stream) return [];
    const pushedAt = customer.createdAt;
    const push = { id: `push-${customerId}`, customer, agent, agentSince: pushedAt, stream, pushedAt, remark };
    return [{ ...push, notes: [], isAnnounced: true }];
  });
}

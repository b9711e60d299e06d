import { fail } from '../area';
import { type Customer, ownCustomer } from './customers';
import type { Account } from './people';
import type { World } from './world';

/** What somebody is in a live stream. */
const STREAM_ROLE = { anchor: 1, second: 2, operator: 3 } as const;
type StreamRole = (typeof STREAM_ROLE)[keyof typeof STREAM_ROLE];

const NOTE = 1;
const CALL = 3;

interface PushedNote {
  at: number;
  author: Account;
  kind: typeof NOTE | typeof CALL;
  text: string;
}

/** A live stream has handed one of his customers to an agent. */
export interface CustomerPush {
  id: string;
  customer: Customer;
  agent: Account;
  liveTitle: string;
  pushedAt: number;
  /** Who was on air and behind it; the first of them has pushed the customer. */
  crew: { person: Account; role: StreamRole }[];
  remark: string;
  /** Of the crew, and the agent's calls; what he writes himself stands with the customer. The newest first. */
  notes: PushedNote[];
  /** His agent has been told of him. */
  isAnnounced: boolean;
}

export const isOfStream = ({ crew }: CustomerPush, user: Account) => crew.some(({ person }) => person === user);

const LONGEST = 500;

/** What his agent has written about him since, on whichever page. */
const ownNotes = ({ customer, agent, pushedAt }: CustomerPush): PushedNote[] =>
  customer.followUps
    .filter(({ at, authorId }) => authorId === agent.id && at >= pushedAt)
    .map(({ at, text }) => ({ at, author: agent, kind: NOTE, text }));

export const isFollowedUp = (push: CustomerPush) => ownNotes(push).length > 0;

/** Everything written about him, the newest first. */
export const notesOf = (push: CustomerPush) =>
  [...push.notes, ...ownNotes(push)].sort((one, other) => other.at - one.at);

export function notePushed(
  world: Pick<World, 'customers'>,
  { customer, agent, notes }: CustomerPush,
  author: Account,
  text: string,
) {
  if (!text) fail('请输入跟进内容');
  if (text.length > LONGEST) fail(`跟进内容最多${LONGEST}字`);
  const at = Date.now();
  if (author === agent) ownCustomer(world, customer.id, agent).followUps.unshift({ at, authorId: agent.id, text });
  else notes.unshift({ at, author, kind: NOTE, text });
}

/** Whoever is given the customer has to follow him up from now on; what was written about him before stays. */
export function handOn({ pushedCustomers }: Pick<World, 'pushedCustomers'>, customer: Customer, agent: Account) {
  for (const push of pushedCustomers) {
    if (push.customer !== customer || push.agent === agent) continue;
    push.notes.push(...ownNotes(push));
    push.agent = agent;
  }
}

const DAY = 86_400_000;
const HOUR = 3_600_000;

const titles = ['湖东三房现场看', '地铁口小户型专场', '学区好房直播间', '老城改善房源一小时'];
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

/** Most agents have a few such customers, the newest of this morning. */
export function createPushedCustomers({ staff, customers, today }: Pick<World, 'staff' | 'customers' | 'today'>) {
  const anchors = staff.filter(({ role }) => role === 'ZB').slice(0, 2);
  const operator = staff.find(({ role }) => role === 'XF');
  /** The last morning that has had its live stream. */
  const morning = Date.now() > today + 10 * HOUR ? today : today - DAY;
  const agents = staff.filter(({ role, groupName }) => role === 'A' && groupName === '一组');

  return agents.flatMap((agent, place) => {
    const own = customers.filter(({ maintainerId, isInvalid }) => maintainerId === agent.id && !isInvalid);
    return Array.from({ length: 14 }).flatMap((_, turn): CustomerPush[] => {
      const pushedAt = morning + 8 * HOUR - turn * 2 * DAY + ((turn * 17 + place * 5) % 50) * 60_000;
      const customer = own.find(({ createdAt }) => createdAt < pushedAt);
      if (!customer) return [];
      own.splice(own.indexOf(customer), 1);
      const [anchor, second] = turn % 2 ? anchors : [...anchors].reverse();
      const isFresh = turn % 3 === 0;
      follow(customer, agent.id, pushedAt, isFresh ? undefined : notes[turn % 3]);
      return [
        {
          id: `push-${customer.id}`,
          customer,
          agent,
          liveTitle: titles[(turn + place) % titles.length],
          pushedAt,
          crew: [
            { person: anchor, role: STREAM_ROLE.anchor },
            { person: second, role: STREAM_ROLE.second },
            ...(operator ? [{ person: operator, role: STREAM_ROLE.operator }] : []),
          ],
          remark: remarks[turn % remarks.length],
          notes: isFresh
            ? []
            : ([
                { at: pushedAt + 26 * HOUR, author: anchor, kind: NOTE, text: notes[3] },
                { at: pushedAt + 2 * HOUR, author: agent, kind: CALL, text: calls[turn % calls.length] },
              ].filter(({ at }) => at < Date.now()) as PushedNote[]),
          isAnnounced: turn > 0,
        },
      ];
    });
  });
}

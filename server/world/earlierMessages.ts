/*
 * Builds the message history that a user finds when the world starts, derived from records already
 * there instead of being stored as they happened. Each newsOf function turns one kind of record
 * into dated news for one user, and createMessages merges them, cuts them to a time window, sorts
 * them and marks the older ones as read. The texts mostly come from messageTexts; the functions
 * here decide who is told, when, and under which category.
 */
import { SURVEY_STATUS } from '@/core/surveyStatus';
import { waitingStep } from './approvals';
import { isAgentOf } from './contracts';
import { isFeedback } from './customerFeedback';
import { firstEntry } from './customers';
import { DAY } from './houses';
import { anchorOf } from './liveStreams';
import {
  appealDecided,
  customerPushed,
  feedbackGiven,
  feedbackRefuted,
  feePaid,
  houseDropped,
  messageOfEnd,
  namedHouse,
  orderDecided,
  surveyDone,
} from './messageTexts';
import type { Account } from './people';
import { createMessage, type Message, type MessageKind, type StoredMessage } from './tell';
import type { World } from './world';

interface News {
  at: number;
  type: MessageKind;
  message: Message;
}

const HOUR = 3_600_000;
const DAYS_BACK = 30;

/** What everybody is told. */
function newsOfNetwork({ today, projects, communities }: World, { posts: [{ region }] }: Account): News[] {
  // The first two projects of the user's region, in map order. Either may be undefined in a region
  // with few projects; its message is then undefined too and is dropped below.
  const [project, other] = [...projects.values()].filter(({ area }) => area.region === region);
  const [community] = [...communities.values()].filter(({ area }) => area.region === region);
  const news: [daysAgo: number, type: MessageKind, message: Message | undefined][] = [
    [
      1,
      '系统消息',
      {
        title: '直播预告',
        content: '明晚八点，金牌主播苏小满带您云看湖景三房。',
        link: { pageName: 'DAVIR', para: { routerKey: 'liveRoom', roomId: 'room-1' } },
      },
    ],
    [2, '系统消息', { title: '版本更新', content: '新版本已发布：地图找房更快，聊天可以查看已读状态。' }],
    [
      4,
      '系统消息',
      {
        title: '流程审批上线',
        content: '请假、报销等流程现在可以在手机上提交和审批。',
        link: { pageName: 'PQOA', para: { routerKey: 'pages/approval/list' } },
      },
    ],
    ...[project, other].map((one, index): [number, MessageKind, Message | undefined] => [
      1 + index * 4,
      '房源',
      one && {
        title: '新房价格更新',
        content: `${one.name}更新了在售户型的价格，点击${one.name}查看最新户型与优惠。`,
        project: one,
      },
    ]),
    [
      3,
      '楼盘字典',
      community && {
        title: '楼栋信息更新',
        content: `${community.name}补充了楼栋与单元信息，录入房源时可直接选择。`,
      },
    ],
  ];
  // The hour grows with the place in the list, so entries of one day get different times: the
  // first is 10 hours into yesterday, the last 15 hours into the day three days back. Skipped
  // entries still use up their index, so the times of the others stay put.
  return news.flatMap(([daysAgo, type, message], index) =>
    message ? [{ at: today - daysAgo * DAY + (10 + index) * HOUR, type, message }] : [],
  );
}

function newsOfHouses(world: World, user: Account): News[] {
  const { houses: followed } = world.follows(user.id);
  const news = [...world.houses.values()].flatMap((house): [at: number, message: Message][] => {
    const { bank, roles, priceChanges = [] } = house;
    // A house with a bank entry tells its maintainer alone that it was dropped. Followers hear
    // nothing of it, not even its earlier price changes.
    if (bank) return roles.maintainer === user.id ? [[bank.droppedAt, houseDropped(house)]] : [];
    if (!followed.has(house.id)) return [];
    const unit = house.kind === 'trade' ? '万' : '元/月';
    return priceChanges.map(({ at, to }) => [
      at,
      { title: '房源调价提醒', content: `您关注的房源${namedHouse(house)}已调价，现价${to}${unit}。`, house },
    ]);
  });
  // Without a recorded readyAt, the survey counts as ready one hour after its appointment ended.
  const surveyed = world.surveys.all
    .filter(({ booker, status }) => booker === user && status === SURVEY_STATUS.done)
    .map(({ readyAt, endsAt, house }): [number, Message] => [readyAt ?? endsAt + HOUR, surveyDone(house)]);
  return [...news, ...surveyed].map(([at, message]) => ({ at, type: '房源', message }));
}

const newsOfApprovals = ({ approvals }: World, user: Account): News[] =>
  approvals.all
    .filter((task) => task.applicant === user && !waitingStep(task))
    .map((task) => {
      // Relies on the log holding the latest step first: that entry gives the time, the outcome
      // and the reason. Any action other than 审核通过 is told as not passed.
      const [{ at, action, reason }] = task.log;
      return { at, type: '系统消息', message: messageOfEnd(task, { passed: action === '审核通过', reason }) };
    });

const newsOfNewHomes = ({ newHomeOrders }: World, user: Account): News[] =>
  newHomeOrders
    .filter(({ agent }) => agent === user)
    .flatMap((order) => {
      const visits = order.takeLooks.map((part) => ({ part, name: '带看' }) as const);
      // The report and its visits carry the same decision fields, so one pass handles both and
      // only the name differs.
      return [{ part: order, name: '报备' } as const, ...visits].flatMap(
        ({ part: { status, decidedAt, reason = '' }, name }): News[] => {
          // Only status 1 (passed) and 2 (turned down) are told, and only with a decision time. A
          // refusal without a reason passes on an empty string, which keeps it distinct from the
          // undefined of an approval.
          if (!decidedAt || (status !== 1 && status !== 2)) return [];
          const message = orderDecided(order, name, status === 1 ? undefined : reason);
          return [{ at: decidedAt, type: '客源', message }];
        },
      );
    });

/** What agents wrote about an anchor's customers, and what became of his appeals. */
const newsOfFeedback = ({ pushedCustomers }: World, user: Account): News[] =>
  pushedCustomers.filter(isFeedback).flatMap(({ customer, agent, stream, appeal }) => {
    const anchor = anchorOf(stream);
    const decision = appeal?.decision;
    // Gives the news only if the user is its recipient, so the list below can name every recipient
    // in turn. A passed appeal yields two messages, one for the anchor and one for the agent whose
    // feedback was refuted.
    const told = (to: Account, at: number, message: Message): News[] =>
      to === user ? [{ at, type: '客源', message }] : [];
    return [
      ...told(anchor, customer.feedback.at, feedbackGiven(customer, agent)),
      ...(decision ? told(anchor, decision.at, appealDecided(customer, decision)) : []),
      ...(decision?.isPassed ? told(agent, decision.at, feedbackRefuted(customer, anchor)) : []),
    ];
  });

/** Whoever has come through a pool was given to him by his manager. */
const newsOfPushes = (world: World, user: Account): News[] =>
  world.pushedCustomers
    .filter(({ agent, customer }) => agent === user && !firstEntry(world, customer))
    .map(({ customer, stream, pushedAt }) => ({
      at: pushedAt,
      type: '客源',
      message: customerPushed(customer, anchorOf(stream)),
    }));

const newsOfFees = ({ contracts }: World, user: Account): News[] =>
  contracts
    .filter((contract) => isAgentOf(contract, user))
    .flatMap((contract) =>
      contract.receipts.map(({ at, amount }) => ({ at, type: '签约', message: feePaid(contract, amount) })),
    );

/** How many of each category are still unread when the day begins. */
const unread: Partial<Record<MessageKind, number>> = { 系统消息: 2, 房源: 6, 客源: 2, 签约: 1 };

/**
 * What somebody was told before today, the newest first: of his own records, and what everybody hears. Streams have pushed
 * their customers until this morning.
 */
export function createMessages(world: World, userId: string): StoredMessage[] {
  const user = world.accountById(userId);
  if (!user) return [];
  // Pushes are left out here because this filter would remove those made since the day began; they
  // are added below without that limit.
  const beforeToday = [newsOfNetwork, newsOfHouses, newsOfApprovals, newsOfNewHomes, newsOfFeedback, newsOfFees]
    .flatMap((newsOf) => newsOf(world, user))
    .filter(({ at }) => at < world.today);
  const news = [...beforeToday, ...newsOfPushes(world, user)]
    .filter(({ at }) => at > world.today - DAYS_BACK * DAY)
    .sort((one, other) => other.at - one.at);
  const count = new Map<MessageKind, number>();
  // Relies on the newest-first order: place counts the messages of the same category already seen,
  // so the newest ones stay unread. For 房源, places 0 to 5 are unread and place 6 onwards is read.
  // A category without an entry in unread, such as 楼盘字典, is read throughout.
  return news.map(({ at, type, message }) => {
    const place = count.get(type) ?? 0;
    count.set(type, place + 1);
    return { ...createMessage(type, message, at), isRead: place >= (unread[type] ?? 0) };
  });
}

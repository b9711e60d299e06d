import { fail } from '../area';
import { textRequired } from '../entered';
import { type Customer, tellOfPool } from './customers';
import { anchorOf } from './liveStreams';
import { appealDecided, feedbackGiven, feedbackRefuted, namedCustomer } from './messageTexts';
import type { Account } from './people';
import type { CustomerPush } from './pushedCustomers';
import { tell } from './tell';
import type { World } from './world';

/** The office's, about an appeal. */
export interface Verdict {
  at: number;
  isPassed: boolean;
  reason: string;
}

/** What an anchor has written against an agent's feedback. */
export interface Appeal {
  at: number;
  text: string;
  decision?: Verdict;
}

/** What an agent had to say about a customer from a live stream. */
export type Feedback = CustomerPush & { customer: { feedback: NonNullable<Customer['feedback']> } };

export const isFeedback = (push: CustomerPush): push is Feedback => push.customer.feedback !== undefined;

/** The appeal's: 0 there is none, 1 waits, 2 passed, 3 rejected. */
export function appealStatus({ appeal }: CustomerPush) {
  if (!appeal) return 0;
  if (!appeal.decision) return 1;
  return appeal.decision.isPassed ? 2 : 3;
}

const LONGEST = { feedback: 100, appeal: 50 };

const pushOf = ({ pushedCustomers }: World, customer: Customer) =>
  pushedCustomers.find((push) => push.customer === customer);

/** The anchors hear once what has become of somebody from their stream. */
export const maySendFeedback = (world: World, customer: Customer, { id }: Account) =>
  !customer.feedback && customer.maintainerId === id && pushOf(world, customer) !== undefined;

/** The anchor who has pushed the customer hears of it. */
export function giveFeedback(world: World, customer: Customer, agent: Account, sent: unknown) {
  if (!maySendFeedback(world, customer, agent)) fail('该客源已反馈');
  const text = textRequired(sent, '请输入详细跟进内容');
  customer.feedback = { at: Date.now(), authorId: agent.id, text: text.slice(0, LONGEST.feedback) };
  const push = pushOf(world, customer);
  if (push) tell(world, [anchorOf(push.stream)], '客源', feedbackGiven(customer, agent));
}

export function appealAgainst(feedback: Feedback, sent: unknown) {
  const text = textRequired(sent, '问题描述为空，请填写');
  if (text.length > LONGEST.appeal) fail(`申诉原因最多${LONGEST.appeal}字`);
  if (feedback.appeal) fail('该反馈已申诉');
  feedback.appeal = { at: Date.now(), text };
}

/** The office judges what the anchor has appealed against last; where it agrees, his agent has to go on, or the next one. */
export function decideAppeal(world: World, anchor: Account, isPassed: boolean, reason: string) {
  const waiting = world.pushedCustomers.filter((push) => appealStatus(push) === 1 && anchorOf(push.stream) === anchor);
  const [push] = waiting.sort((one, other) => (other.appeal?.at ?? 0) - (one.appeal?.at ?? 0));
  if (!push?.appeal) throw new Error(`${anchor.name} has appealed against nothing`);
  push.appeal.decision = { at: Date.now(), isPassed, reason };
  tell(world, [anchor], '客源', appealDecided(push.customer, push.appeal.decision));
  if (!isPassed) return;
  const { customer, agent } = push;
  if (!customer.isInvalid) return tell(world, [agent], '客源', feedbackRefuted(customer, anchor));
  tellOfPool(world, customer.storeId, `主播${anchor.name}对客户${namedCustomer(customer)}的反馈提出的申诉已通过`);
}

const HOUR = 3_600_000;

const verdicts = [
  '电话三次未接通，客户没有回复微信',
  '客户只是在直播间随便问问，近期没有购房计划',
  '已带看两次，客户还在比较价格',
  '客户已通过其他中介看房，暂不考虑我们的房源',
  '预算与需求差距较大，建议暂缓跟进',
];
const objections = [
  '客户在直播间留言过三次，明确想看三房，请再联系',
  '我刚和客户通过电话，他周末可以看房',
  '客户反映没有接到过经纪人的电话',
  '预算是首付金额，不是总价，请重新核对',
];
const reasons = ['通话记录显示经纪人已联系三次，反馈属实', '客户确认近期没有购房计划'];

/** Agents gave their feedback a day later; each anchor has some in every state. */
export function seedFeedback(pushes: CustomerPush[]) {
  const turns = new Map<Account, number>();
  for (const push of pushes) {
    const { customer, agent, pushedAt, stream } = push;
    const at = pushedAt + 26 * HOUR;
    if (at + 40 * HOUR > Date.now()) continue;
    const turn = turns.get(anchorOf(stream)) ?? 0;
    turns.set(anchorOf(stream), turn + 1);
    customer.feedback = { at, authorId: agent.id, text: verdicts[turn % verdicts.length] };
    if (turn % 4 === 0) continue;
    push.appeal = { at: at + 5 * HOUR, text: objections[turn % objections.length] };
    if (turn % 4 === 1) continue;
    const isPassed = turn % 4 === 2;
    const reason = isPassed ? '' : reasons[turn % reasons.length];
    push.appeal.decision = { at: at + 29 * HOUR, isPassed, reason };
  }
}

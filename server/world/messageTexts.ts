import type { Decision } from './approvals';
import type { Contract } from './contracts';
import type { Verdict } from './customerFeedback';
import type { Customer } from './customers';
import type { House } from './houses';
import { yuan } from './money';
import type { NewHomeOrder } from './newHomeOrders';
import type { Account } from './people';
import type { Message } from './tell';

const nameOf = ({ community, rooms, parlors }: House) => `${community.name}${rooms}室${parlors}厅`;

export const namedHouse = (house: House) => `${house.code}（${nameOf(house)}）`;

/** By his number he is found in every list of customers. */
export const namedCustomer = ({ name, no }: Customer) => `${name}（${no}）`;

export const surveyDone = (house: House): Message => ({
  title: '实勘完成',
  content: `房源${namedHouse(house)}的实勘已完成，照片已上传，现在就可以分享给客户。`,
  house,
  pictureId: house.pictureIds[0],
});

export const houseDropped = (house: House): Message => ({
  title: '房源掉落',
  content: `您维护的房源${namedHouse(house)}已掉落资料盘，可在资料盘中重新认领。`,
  house,
});

export const houseGone = (house: House, contractNo: string): Message => ({
  title: '房源成交提醒',
  content: `您参与的房源${namedHouse(house)}已${house.kind === 'trade' ? '售出' : '出租'}，合同${contractNo}。`,
  house,
});

/** What was paid on a contract that has come to nothing. */
const refundOf = (received: number, what = '代理费') =>
  received ? `已收${what}¥${yuan(received)}，请退还付款方。` : '';

/** Somebody else's contract about the same house was signed first. */
export const draftLapsed = ({ house, number }: Contract, received: number): Message => ({
  title: '合同失效提醒',
  content: `合同${number}已失效，原因：房源${namedHouse(house)}已由其他合同成交。${refundOf(received)}`,
  house,
});

export const contractGivenUp = ({ kind, house, number }: Contract, received: number): Message => ({
  title: '合同失效提醒',
  content: `合同${number}（房源${house.code}）已作废。${refundOf(received, kind === 'deposit' ? '定金' : undefined)}`,
  house,
});

/** Its customer has paid for a house that somebody else has bought, or that is no longer on offer. */
export const depositStranded = ({ house, number, price }: Contract, why: string): Message => ({
  title: '合同失效提醒',
  content: `房源${namedHouse(house)}${why}，定金合同${number}的定金¥${yuan(price)}请与双方协商处理。`,
  house,
});

export const signaturesVoid = ({ house, number }: Contract, by?: Account): Message => ({
  title: '合同变更提醒',
  content: `合同${number}（房源${house.code}）已${by ? `由${by.name}` : ''}修改，已有签名全部失效，须重新发送签署。`,
  house,
});

/** A colleague has to sign and carry out what was drafted for him. */
export const leaseDrafted = ({ house, number }: Contract, by: Account): Message => ({
  title: '合同起草提醒',
  content: `${by.name}以您的名义起草了租赁合同${number}（房源${house.code}）。`,
  house,
});

export const maintainerChanged = (house: House, to: Account): Message => ({
  title: '维护人变更',
  content: `房源${namedHouse(house)}的维护人已变更为${to.name}。`,
  house,
});

export const feePaid = ({ house, number }: Contract, amount: number): Message => ({
  title: '佣金到账',
  content: `合同${number}（房源${house.code}）收到代理费¥${yuan(amount)}。`,
  house,
});

/** What has become of a report, or of what followed it; without a reason it has passed. */
export const orderDecided = (
  { project, customer }: NewHomeOrder,
  name: '报备' | '带看' | '复访' | '认购',
  reason?: string,
): Message => ({
  title: `新房${name}${reason === undefined ? '成功' : '驳回'}` as const,
  content: `您为客户${namedCustomer(customer)}提交的${project.name}${name}${reason === undefined ? '已通过' : `被驳回，原因：${reason}`}。`,
  project,
});

export const orderGoesOn = ({ project, customer }: NewHomeOrder, what: string): Message => ({
  title: '新房进度更新',
  content: `客户${namedCustomer(customer)}的${project.name}${what}。`,
  project,
});

/** Feedback and appeals are opened from the anchor's workbench. */
const link = { pageName: 'DAVIR', para: { routerKey: 'appeals' } } as const;

export const customerPushed = (customer: Customer, anchor: Account): Message => ({
  title: '新客源推送',
  content: `主播${anchor.name}把直播间的客户${namedCustomer(customer)}推送给了您，请尽快联系，入口：跟进。`,
  region: customer.region,
});

export const feedbackGiven = (customer: Customer, agent: Account): Message => ({
  title: '客户反馈',
  content: `${agent.name}反馈了您推送的客户${namedCustomer(customer)}，如有异议，可以主播身份申诉。`,
  link,
});

export const appealDecided = (customer: Customer, { isPassed, reason }: Verdict): Message => ({
  title: '反馈申诉结果',
  content: `您对客户${namedCustomer(customer)}的反馈提出的申诉${isPassed ? '已通过' : `被驳回，原因：${reason}`}。`,
  link,
});

export const feedbackRefuted = (customer: Customer, anchor: Account): Message => ({
  title: '反馈申诉结果',
  content: `主播${anchor.name}对客户${namedCustomer(customer)}的反馈提出的申诉已通过，请继续跟进该客户，入口：跟进。`,
  region: customer.region,
});

interface Application {
  content: string;
  about: unknown;
}

/** What an application is about has its house with it, or is a part of what a house has. */
function houseOf(about: unknown) {
  const { house, paper, key, contract } = about as Partial<
    { house: House } & Record<'paper' | 'key' | 'contract', { house: House }>
  >;
  return house ?? (paper ?? key ?? contract)?.house;
}

/** What he has asked for can be granted no more. */
export function requestLapsed({ about, content: name }: Application, reason: string): Message {
  const message = { title: '审批失效提醒', content: `您提交的“${name}”已失效，原因：${reason}。` } as const;
  const house = houseOf(about);
  return house ? { ...message, house } : message;
}

/** Tells how it was decided what somebody has applied for: himself, or others, who read his name. */
export function messageOfEnd({ about, content: name }: Application, { passed, reason }: Decision, by = '您'): Message {
  const title = passed ? '审批通过提醒' : '审批驳回提醒';
  const content = `${by}提交的“${name}”${passed ? '已通过审批' : `被驳回${reason ? `，原因：${reason}` : ''}`}。`;
  const house = houseOf(about);
  return house ? { title, content, house } : { title, content };
}

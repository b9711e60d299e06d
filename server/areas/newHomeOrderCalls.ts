import dayjs from 'dayjs';
import { type Call, fail } from '../area';
import { picturesEntered, textRequired } from '../entered';
import { need } from '../rights';
import { namedCustomer, orderDecided } from '../world/messageTexts';
import type { NewHomeOrder } from '../world/newHomeOrders';
import type { Post, User } from '../world/people';
import { roleOf } from '../world/roles';
import { tell } from '../world/tell';

type Asker = Pick<Call, 'world' | 'user'>;

export const mayUseOrders = (user: User) => need(user, 'tabberreport', 'homeModulesfunctionButtonListnewhouseReport');

/** Agents see what is theirs, those who lead a store what its agents have, the others all. */
function mayRead({ agent, storeId }: NewHomeOrder, user: User) {
  if (user.role === 'A') return agent.id === user.id;
  return !['M', 'S'].includes(user.role) || storeId === user.storeId;
}

export function ordersOf({ world, user, region }: Asker & Pick<Call, 'region'>) {
  mayUseOrders(user);
  return world.newHomeOrders.filter((order) => order.project.area.region === region && mayRead(order, user));
}

/** What has that id, with its order; for those who may read the orders at all. */
export function foundPart<Part extends { id: string }>(
  partsOf: (order: NewHomeOrder) => Part[],
  id: unknown,
  { world, user }: Asker,
) {
  for (const order of world.newHomeOrders) {
    const part = partsOf(order).find((each) => each.id === String(id));
    if (part) return mayRead(order, user) ? { order, part } : fail('暂无权限');
  }
  return fail('报备单不存在');
}

/** The take-look, revisit or subscription of that id, with its order. */
export function partOf<Part extends { id: string }>(
  partsOf: (order: NewHomeOrder) => Part[],
  id: unknown,
  asker: Asker,
) {
  mayUseOrders(asker.user);
  return foundPart(partsOf, id, asker);
}

export const orderOf = (id: unknown, asker: Asker) => partOf((order) => [order], id, asker).order;

export interface Review {
  id: string;
  status?: number;
  checkRemark?: string;
}

export const reasonOf = ({ checkRemark }: Review) => textRequired(checkRemark, '请输入驳回原因');

/** Why it is sent back, or nothing when it passes. */
export function verdictOf(review: Review) {
  if (review.status === 1) return undefined;
  return review.status === 2 ? reasonOf(review) : fail('请选择通过或驳回');
}

/** Only the staff of the projects decides; what was bought is for others than who was there. */
const deciders = { 报备: ['R', 'BD'], 带看: ['R', 'BD'], 认购: ['BD', 'XF'] };
type Entry = keyof typeof deciders;

export function decides({ role }: User, name: Entry) {
  if (!deciders[name].includes(role)) fail('暂无权限');
}

/** Tells those who decide that something waits for them. */
export function tellDeciders({ world }: Pick<Asker, 'world'>, { project, customer, agent }: NewHomeOrder, name: Entry) {
  const isThere = ({ region, roleNum }: Post) =>
    region === project.area.region && deciders[name].includes(roleOf(roleNum).role);
  const staff = world.staff.filter(({ posts }) => posts.some(isThere));
  const content = `${agent.name}为客户${namedCustomer(customer)}提交了${project.name}的${name}，请审核。`;
  tell(world, staff, '客源', { title: `新房${name}待审核` as const, content, project });
}

/** Tells the agent what has become of his report, or of what followed it. */
export const tellAgent = ({ world }: Asker, order: NewHomeOrder, name: Entry, reason?: string) =>
  tell(world, [order.agent], '客源', orderDecided(order, name, reason));

/** Whether it was on one of these days, each of which counts in full, whatever time stands behind it. */
export function isBetween(at: number, first?: string | null, last?: string | null) {
  const day = dayjs(at).format('YYYY-MM-DD');
  return (!first || day >= first.slice(0, 10)) && (!last || day <= last.slice(0, 10));
}

/** When something was, as it was picked. */
export function momentOf(text: unknown, missing: string) {
  const moment = dayjs(typeof text === 'string' ? text : '');
  return text && moment.isValid() ? moment.valueOf() : fail(missing);
}

export const photosOf = (sent: unknown, missing: string, { world }: Pick<Asker, 'world'>) =>
  picturesEntered(world, sent, { most: 8, missing });

/** Only the agent of a customer writes down what he did with him, until the report has ended. */
export function needOwn({ agent, status }: NewHomeOrder, { user }: Asker) {
  if (agent.id !== user.id) fail('暂无权限');
  if (status === 3) fail('该报备单已无效');
}

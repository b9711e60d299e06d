/*
 * Lets the agent of a customer ask a colleague to share the work at an agreed rate, and records
 * the answer. An invitation is stored with status 0, and `invitationStatus` works out from
 * `sentAt` whether it has run out, so expiry needs no timer and is not written back here. Both
 * inviting and answering go by that derived status rather than the stored one. Acceptance is what
 * sets the customer's `partner`, and that in turn blocks further invitations.
 */
import { fail } from '../area';
import { type Customer, customerIn, type Invitation } from './customers';
import { namedCustomer } from './messageTexts';
import type { Account, User } from './people';
import { tell } from './tell';
import type { World } from './world';

/**
 * An invitation counts as expired from the very millisecond at which this span is over. The
 * message to the invitee names the three days in words, so both have to change together.
 */
const LASTS = 3 * 86_400_000;
const ACCEPTED = 1;
const REJECTED = 2;

/** Nobody can answer any more after three days. It ends before, when the customer is given up or the invitee leaves. */
export const invitationStatus = ({ status, sentAt }: Invitation) =>
  status === 0 && sentAt + LASTS <= Date.now() ? 3 : status;

/** The one that a customer's colleague has not answered yet. */
export const openInvitation = ({ customerInvitations }: Pick<World, 'customerInvitations'>, { id }: Customer) =>
  customerInvitations.find((one) => one.customerId === id && invitationStatus(one) === 0);

export function invitePartner(world: World, customer: Customer, inviter: Account, partner: Account, rate: number) {
  if (customer.partner) fail('该客户已有合作人');
  // Goes by the derived status, so an unanswered invitation older than three days does not stand
  // in the way of a new one.
  if (openInvitation(world, customer)) fail('合作邀请正在处理中');
  if (partner === inviter) fail('不能绑定自己为合作人');
  if (!Number.isInteger(rate) || rate < 1 || rate > 99) fail('分成比例为1至99的整数');
  world.customerInvitations.unshift({
    id: `invitation-${customer.id}-${world.customerInvitations.length}`,
    customerId: customer.id,
    inviterId: inviter.id,
    inviteeId: partner.id,
    rate,
    sentAt: Date.now(),
    status: 0,
    isSeen: false,
  });
  const content = `${inviter.name}邀请您合作维护客户${namedCustomer(customer)}，分成比例${rate}%，请在3天内答复，入口：客源 › 合作邀请 › 我收到的。`;
  tell(world, [partner], '客源', { title: '客户合作邀请', content });
}

/** Only who was invited answers, once; then he works for the customer too. */
export function answerInvitation(world: World, id: string, user: User, answer: number) {
  // An id that belongs to somebody else's invitation ends in the same message as an unknown one.
  const invitation = world.customerInvitations.find((one) => one.id === id && one.inviteeId === user.id);
  if (!invitation) return fail('邀请不存在');
  if (answer !== ACCEPTED && answer !== REJECTED) return fail('请选择同意或拒绝');
  const status = invitationStatus(invitation);
  const customer = customerIn(world, invitation.customerId);
  // An answer is final: once 1 or 2 is stored, a second call stops here. A customer who is no
  // longer found is reported as already dealt with, unless the time had run out.
  if (status !== 0 || !customer) return fail(status === 3 ? '邀请已过期' : '邀请已处理');
  invitation.status = answer;
  if (answer === ACCEPTED) customer.partner = { id: user.id, rate: invitation.rate };
  const content = `${user.name}${answer === ACCEPTED ? '接受' : '拒绝'}了客户${namedCustomer(customer)}的合作邀请。`;
  tell(world, [invitation.inviterId], '客源', { title: '客户合作答复', content });
}

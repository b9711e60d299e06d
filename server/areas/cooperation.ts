/*
 * Registers the handlers through which agents offer colleagues a share in a customer, and through
 * which agents and stream crews list, annotate and call pushed customers. A handler first narrows
 * the shared arrays of the world to what the asker may touch, then leaves the change itself to a
 * function of the world. Lists are filtered and sorted as copies and turned into rows at each
 * request, so derived values such as an expired invitation are current.
 */
import { DEFAULT_API } from '@/core/api';
import { phoneNumberAnonymous } from '@/core/utils/text';
import type { CustomerInvitation, PartnerCandidate } from '@/services/customerRecords';
import type { PushedCustomer, PushedCustomerQuery, PushedFollowUp } from '@/services/pushedCustomerService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { customerIn, type Invitation, maintainedCustomer } from '../world/customers';
import { answerInvitation, invitationStatus, invitePartner } from '../world/invitations';
import { anchorOf } from '../world/liveStreams';
import { storeIn } from '../world/organization';
import type { Account, User } from '../world/people';
import { type CustomerPush, callPushed, isFollowedUp, isOfStream, notePushed, notesOf } from '../world/pushedCustomers';

/**
 * The list type for invitations that the user has sent; any other value, such as the 2 used by the
 * tests, gives the received ones.
 */
const SENT = 1;
/**
 * Indexed by the role number of a crew member. The first place is a filler, so that role 1 gives
 * 主播 and role 3 gives 运营.
 */
const roleNames = ['', '主播', '副播', '运营'];

/**
 * The day is the first ten characters of the formatted time, with year, month and day in falling
 * order, so two days can be compared as plain text.
 */
const dayOf = (moment: number) => dateTime(moment).slice(0, 10);

/** Partners, pushed customers and viewing orders. */
export const cooperationArea: Area = ({ post, world }) => {
  // Both arrays are taken once, when the area is set up. The world has to change them in place, as
  // a replaced array would not be seen by the handlers.
  const { customerInvitations, pushedCustomers } = world;

  // Works without the customer or either person: their fields then fall back to blanks or 0, so
  // one missing record does not break the whole list. The call serves just to build photo
  // addresses, hence `never` for its body.
  const invitationRow = (invitation: Invitation, call: Call<never>): CustomerInvitation => {
    const customer = customerIn(world, invitation.customerId);
    const [partner, inviter] = [invitation.inviteeId, invitation.inviterId].map((id) => world.accountById(id));
    // A store is looked up for the customer's region, because a person's store depends on the
    // region asked for.
    const storeNameOf = (person?: Account) => (person && storeIn(person, customer?.region ?? '')?.name) ?? '';
    const photoOf = (person?: Account) => fileAt(call, person?.photoId);
    // The status is worked out now and not copied, since an invitation can expire without being
    // touched. The demands are given by their keys: a customer with demands 1 and 2 yields "1,2".
    return {
      id: invitation.id,
      status: invitationStatus(invitation),
      customerName: customer?.name ?? '',
      customSex: customer?.sex ?? '',
      inviteTime: dateTime(invitation.sentAt),
      customerWishes: customer?.wishes ?? 0,
      customGrade: customer?.grade ?? 0,
      requirementType: Object.keys(customer?.demands ?? {}).join(','),
      partnerRate: invitation.rate,
      partnerName: partner?.name ?? '',
      partnerStoreName: storeNameOf(partner),
      partnerOnePhotoUrl: photoOf(partner),
      partnerPhotoUrl: photoOf(partner),
      inviteName: inviter?.name ?? '',
      inviteStoreName: storeNameOf(inviter),
      inviteOnePhotoUrl: photoOf(inviter),
      invitePhotoUrl: photoOf(inviter),
    };
  };

  post<Paged & { type: number }>(DEFAULT_API.CUSTOMER_PARTNER_LIST, (call) => {
    const { user, body } = call;
    // `filter` makes a new array, so sorting newest first leaves the shared one in its own order.
    const found = customerInvitations
      .filter(({ inviterId, inviteeId }) => (body.type === SENT ? inviterId : inviteeId) === user.id)
      .sort((one, other) => other.sentAt - one.sentAt);
    return pageOf(found, body, (invitation) => invitationRow(invitation, call as Call<never>));
  });
  // Marks all received invitations at once, whatever their status. The unread count in the
  // customer area goes by this flag and falls to 0.
  post(DEFAULT_API.CUSTOMER_PARTNER_RECEIVED, ({ user }) => {
    for (const invitation of customerInvitations) if (invitation.inviteeId === user.id) invitation.isSeen = true;
  });
  post<{ id: string; status: number }>(DEFAULT_API.CUSTOMER_PARTNER_ANSWER, ({ user, body }) =>
    answerInvitation(world, body.id, user, body.status),
  );

  // One and the same post has to meet all three conditions. An agent's post in another region does
  // not make somebody a colleague here, even if he holds a different post in this one.
  const colleaguesOf = (user: User) =>
    world.staff.filter(({ posts }) =>
      posts.some(({ role, storeId, region }) => role === 'A' && storeId && region === user.region),
    );
  // Goes by the stored status, in which 1 is an accepted invitation, and counts the person as
  // invitee, not as inviter.
  const timesOf = ({ id }: Account) =>
    customerInvitations.filter(({ inviteeId, status }) => inviteeId === id && status === 1).length;

  post<Paged & { name?: string }>(DEFAULT_API.CUSTOMER_PARTNER_COLLEAGUES, ({ user, body }) => {
    const name = (body.name ?? '').trim();
    // Name and code are joined by a space so that one search covers both. A blank search is
    // contained in any text and therefore keeps everybody except the asker.
    const found = colleaguesOf(user).filter(
      (person) => person !== user && `${person.name} ${person.userCode}`.includes(name),
    );
    return pageOf(
      found,
      body,
      (person): PartnerCandidate => ({
        id: person.id,
        name: person.name,
        onePhotoId: person.photoId,
        photoId: person.photoId,
        partnerNum: timesOf(person),
        userCode: person.userCode,
      }),
    );
  });
  post<{ customId: string; partnerId: string; partnerRate: number }>(
    DEFAULT_API.CUSTOMER_PARTNER_INVITE,
    ({ user, body }) => {
      // Comes first, so whoever does not maintain the customer is refused before the partner or
      // the rate is looked at.
      const customer = maintainedCustomer(world, body.customId, user);
      // Unlike the list of candidates, this does not leave out the asker. Naming oneself gets as
      // far as `invitePartner`, which refuses it with its own message.
      const partner = colleaguesOf(user).find(({ id }) => id === body.partnerId) ?? fail('请选择合作人');
      invitePartner(world, customer, user, partner, body.partnerRate);
    },
  );

  /** Whoever is given up leaves his agent's list; the crew calls him before it appeals. */
  const pushesOf = (user: User) =>
    pushedCustomers.filter((push) => (push.agent === user && !push.customer.isInvalid) || isOfStream(push, user));
  // Searches what the user may see, so a push of somebody else fails just like an unknown id. The
  // handlers below that take a push id rely on it as their check of access.
  const pushNamed = ({ user, body }: Pick<Call<{ pushId: string }>, 'user' | 'body'>) =>
    pushesOf(user).find(({ id }) => id === body.pushId) ?? fail('客户不存在');

  // The phone goes out masked; a caller gets a number by the separate request below. Whether the
  // push is followed up is worked out from its present state as 1 or 0.
  const pushRow = (push: CustomerPush): PushedCustomer => {
    const { id, customer, agent, pushedAt, stream, remark } = push;
    return {
      customerId: customer.id,
      pushId: id,
      customerName: customer.name,
      customerPhone: phoneNumberAnonymous(customer.phones[0]),
      demand: Object.keys(customer.demands).join(','),
      followStatus: isFollowedUp(push) ? 1 : 0,
      remark,
      pushName: anchorOf(stream).name,
      pushTime: dateTime(pushedAt),
      brokerName: agent.name,
      userList: stream.crew.map(({ person, role }) => ({
        roleType: role,
        roleTypeDesc: roleNames[role],
        userName: person.name,
      })),
    };
  };

  post<PushedCustomerQuery>(DEFAULT_API.GET_CUSTOMER_FOLLOW_UP_LIST, ({ user, body }) => {
    const { startTime, endTime, name, followStatus } = body;
    // Both ends of the period are included, and either may be left out. The status is compared
    // last because it exists on the finished row alone. A `followStatus` of 0 is a real filter,
    // which is why the test is against a missing or blank value and not for falsiness.
    const rows = pushesOf(user)
      .filter(({ pushedAt }) => {
        const day = dayOf(pushedAt);
        return (!startTime || day >= startTime) && (!endTime || day <= endTime);
      })
      .sort((one, other) => other.pushedAt - one.pushedAt)
      .filter(({ customer }) => [customer.name, customer.no].some((text) => text.includes((name ?? '').trim())))
      .map(pushRow)
      .filter((row) => (followStatus ?? '') === '' || row.followStatus === followStatus);
    return pageOf(rows, body);
  });
  post<{ pushId: string }>(DEFAULT_API.GET_CUSTOMER_SOURCE_FOLLOW_UP_INFO_LIST, (call) => {
    const push = pushNamed(call);
    // The role comes from the stream's crew, so it stays undefined for an author outside it, such
    // as the agent. Characters 11 to 15 of the formatted time are hours and minutes.
    return notesOf(push).map(
      ({ at, authorId, kind, text }): PushedFollowUp => ({
        followDate: dayOf(at),
        followTime: dateTime(at).slice(11, 16),
        userName: world.accountById(authorId)?.name ?? '',
        roleType: push.stream.crew.find(({ person }) => person.id === authorId)?.role,
        type: kind,
        content: text,
      }),
    );
  });
  // The push is looked up before anything is written, so a user without access leaves no note.
  post<{ pushId: string; context: string }>(DEFAULT_API.ADD_CUSTOMER_FOLLOW_UP, (call) =>
    notePushed(world, pushNamed(call), call.user, call.body.context),
  );
  // Not a mere reading: the call is also recorded among the notes of the push under the caller's
  // name.
  post<{ pushId: string }>(DEFAULT_API.GET_CUSTOMER_FOLLOW_UP_VIRTUAL_NUMBER, (call) =>
    callPushed(pushNamed(call), call.user),
  );
};

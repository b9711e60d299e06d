/*
 * Answers the requests for an agent's customers, his leads and the pool of his store. Lists start
 * from what the asker may see, are narrowed by the query and become rows page by page; single
 * records are fetched by helpers that refuse a foreign one. Giving a customer up puts him into the
 * pool, and handing him out from there makes him somebody's own again, along with his pushes. The
 * arrays belong to the world and are shared with other areas, so changes are made in place.
 */
import { DEFAULT_API } from '@/core/api';
import { isByLinkage, ORIGIN } from '@/core/customerOrigins';
import { SELECTLIST } from '@/core/pickerDictionaries';
import type { FollowUpRecord } from '@/services/customerRecords';
import type { BusinessListQuery, CustomerListQuery, PoolListQuery, SourceListQuery } from '@/services/customerRows';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { textEntered, textRequired } from '../entered';
import { need } from '../rights';
import { findCustomers, fitsKind, isFound } from '../world/customerQueries';
import {
  allocate,
  customerIn,
  findCustomer,
  leadState,
  maintainedCustomer,
  markInvalid,
  type Note,
  ownCustomer,
  tellOfPool,
  worksFor,
  writeMemo,
} from '../world/customers';
import { namedCustomer } from '../world/messageTexts';
import { privacyNumber } from '../world/privacyNumbers';
import { handOn } from '../world/pushedCustomers';
import { tell } from '../world/tell';
import { customerDetail } from './customerRecord';
import { allocatedRow, customerRow, leadRow, sourceRow, undistributedRow } from './customerRows';

/** The customer tab and the customer's page. */
export const customerArea: Area = ({ get, post, world }) => {
  const { customers, customerInvitations, customerPool, leads } = world;

  // Accepts a missing id, since a customer without a partner has none to look up, and gives
  // undefined when no account is found.
  const nameOf = (id = '') => world.accountById(id)?.name;

  // The base of both customer lists: the region is that of the call, given-up customers are left
  // out, and a partner sees the customer as the maintainer does.
  const customersOf = ({ user, region }: Pick<Call, 'user' | 'region'>) =>
    customers.filter((customer) => customer.region === region && !customer.isInvalid && worksFor(customer, user.id));

  post<CustomerListQuery>(DEFAULT_API.CUSTOMER_LIST, (call) => {
    // The text is split off because it is matched by `isFound`, which needs the asker to decide
    // about phone numbers, and the names of maintainer and partner to search in them.
    const { searchText, ...query } = call.body;
    const found = findCustomers(customersOf(call), world, query).filter((customer) =>
      isFound(customer, call.user, searchText, [customer.maintainerId, customer.partner?.id].map(nameOf)),
    );
    return pageOf(found, call.body, (customer) => customerRow(customer, call));
  });

  post<SourceListQuery>(DEFAULT_API.CUSTOMER_SOURCE_LIST, (call) => {
    const { searchText, customerWishes, requirementType, isDeal } = call.body;
    // The source list offers a single choice of wishes, while the shared search expects a list:
    // "3" becomes [3], and no choice becomes null, which sets no limit.
    const found = findCustomers(customersOf(call), world, {
      refId: ORIGIN.linkage,
      customerWishes: customerWishes ? [Number(customerWishes)] : null,
      requirementType,
      isDeal,
    }).filter((customer) => isFound(customer, call.user, searchText, [customer.linkagePartner?.name]));
    return pageOf(found, call.body, (customer) => sourceRow(customer, call));
  });

  const leadsOf = ({ user }: Pick<Call, 'user'>) => leads.filter(({ agentId }) => agentId === user.id);

  post<BusinessListQuery>(DEFAULT_API.CUSTOMER_BUSINESS_LIST, (call) => {
    const { states, customerName, startDate, endDate } = call.body;
    // Both ends of the period are cut to the day and included, so a lead pushed late on the last
    // day still counts. The days compare correctly as text. The state is worked out for each lead
    // now, as a passed deadline changes it.
    const found = leadsOf(call).filter((lead) => {
      const day = dateTime(lead.pushedAt).slice(0, 10);
      return (
        (!states || states.includes(leadState(lead))) &&
        lead.partner.name.includes((customerName ?? '').trim()) &&
        (!startDate || day >= startDate.slice(0, 10)) &&
        (!endDate || day <= endDate.slice(0, 10))
      );
    });
    return pageOf(found, call.body, leadRow);
  });

  // The id may come from a path or a body, hence the conversion to text. A lead of another agent
  // fails in the same way as an unknown one.
  const ownLead = (sourceId: unknown, call: Pick<Call, 'user'>) =>
    leadsOf(call).find((lead) => lead.sourceId === String(sourceId)) ?? fail('线索不存在');

  get(DEFAULT_API.CUSTOMER_LEAD_PARTNER_NUMBER, (call) => ({
    privacyPhone: privacyNumber(ownLead(call.id, call).partner.phone),
  }));

  // Shared by the memos of a lead and the follow-ups of a customer, which differ in their field
  // names alone. An author whose account is not found is shown with a blank name.
  const notesOf = <Row>(notes: Note[], paged: Paged, row: (note: Note, author: string) => Row) =>
    pageOf(notes, paged, (note) => row(note, nameOf(note.authorId) ?? ''));

  post<Paged & { id: string }>(DEFAULT_API.CUSTOMER_MEMO_LIST, (call) =>
    notesOf(ownLead(call.body.id, call).memos, call.body, ({ at, text }, createBy) => ({
      createTime: dateTime(at),
      createBy,
      remark: text,
    })),
  );
  // The lead is checked before the text, and `writeMemo` comes last, which refuses a lead whose
  // time is over.
  post<{ sourceId: string; remark: string }>(DEFAULT_API.CUSTOMER_MEMO_ADD, ({ body, user }) =>
    writeMemo(ownLead(body.sourceId, { user }), user, textRequired(body.remark, '请输入详细备注内容')),
  );

  // Reading is more lenient than writing: a customer that is not found for this user gives an
  // empty page and no error.
  post<Paged & { customId: string }>(DEFAULT_API.CUSTOMER_FOLLOW_LIST, (call) =>
    notesOf(
      findCustomer(world, call.body.customId, call.user)?.followUps ?? [],
      call.body,
      ({ at, text }, userName): FollowUpRecord => ({
        time: dateTime(at),
        userName,
        memo: text,
      }),
    ),
  );
  post<{ customId: string; memo: string }>(DEFAULT_API.CUSTOMER_FOLLOW_ADD, ({ body, user }) => {
    // The text is checked while the note is built, so a blank one fails before the customer is
    // touched.
    const note = { at: Date.now(), authorId: user.id, text: textRequired(body.memo, '请输入详细跟进内容') };
    // New notes go to the front. The lists show them in stored order, and appending instead would
    // put the latest follow-up last.
    ownCustomer(world, body.customId, user).followUps.unshift(note);
  });

  const virtualNumber = (call: Call<{ id: string; phone: string }>) => {
    const { phones } = ownCustomer(world, call.body.id, call.user);
    // The phone has to stand in the customer's record, so a privacy number is not handed out for
    // just any phone that a client sends.
    return phones.includes(call.body.phone) ? privacyNumber(call.body.phone) : fail('号码不存在');
  };
  post(DEFAULT_API.CUSTOMER_VIRTUAL_NUMBER, virtualNumber);
  post(DEFAULT_API.CUSTOMER_VIRTUAL_NUMBER_LINKAGE, virtualNumber);

  get(DEFAULT_API.CUSTOMER_DETAIL, (call) => {
    const customer = findCustomer(world, call.id, call.user);
    // Gives null for a customer that is not found, where most handlers here would fail.
    return customer ? customerDetail(customer, call) : null;
  });
  get(DEFAULT_API.CUSTOMER_STATE, ({ query }) => {
    const customer = customerIn(world, query.id);
    // A customer who is unknown and one who was given up look the same to the client: both give 1.
    // The value can go back to 0 once he is handed out again.
    return { isDeleted: !customer || customer.isInvalid ? 1 : 0 };
  });
  post<{ customerSourceId: string; reason: string; type: number }>(DEFAULT_API.CUSTOMER_INVALID, (call) => {
    const { customerSourceId, reason, type } = call.body;
    const cause = SELECTLIST.invalid[Number(type) - 1];
    // Types count from 1 and the list from 0, so type 1 with the reason 已在外地购房 becomes
    // 外公司成交：已在外地购房. Whichever part is missing is dropped together with the colon.
    const remark = [cause, textEntered(reason)].filter(Boolean).join('：');
    // Both checks, that the user maintains the customer and that the linkage did not bring him,
    // have to pass before `markInvalid` changes anything.
    const customer = maintainedCustomer(world, customerSourceId, call.user);
    if (isByLinkage(customer.refId)) fail('全员联动的客源不能设为无效');
    // The last argument singles out the one cause that means a deal within the own brand.
    markInvalid(world, customer, call.user, remark, cause === '本品牌成交');
    tellOfPool(world, customer.storeId, `${call.user.name}不再维护客户${namedCustomer(customer)}`, call.user);
  });

  post<PoolListQuery>(DEFAULT_API.CUSTOMER_POOL_LIST, (call) => {
    need(call.user, 'tabbercustomer');
    const { searchText, status, customerWishes } = call.body;
    const isAllocated = Number(status) === 2;
    // The pool is limited to the asker's store, and a status other than 2 means the waiting half.
    // Waiting entries have no allocation and all compare as 0, so the stable sort leaves them in
    // the order of the pool, while allocated ones come latest first.
    const ofStore = customerPool
      .filter(({ storeId, allocation }) => storeId === call.user.storeId && Boolean(allocation) === isAllocated)
      .sort((one, other) => (other.allocation?.at ?? 0) - (one.allocation?.at ?? 0));
    // An entry holds just the id of its customer, so he is looked up for each one, and an entry
    // without a customer is skipped. No names of staff are passed to the text search here.
    const found = ofStore.filter(({ customerId }) => {
      const customer = customerIn(world, customerId);
      return (
        customer !== undefined &&
        isFound(customer, call.user, searchText) &&
        fitsKind(customer, call.body, world) &&
        (!customerWishes || customer.wishes === Number(customerWishes))
      );
    });
    // The halves have different row types, so the choice is made around `pageOf` and not inside
    // its callback.
    return isAllocated
      ? pageOf(found, call.body, (entry) => allocatedRow(entry, call))
      : pageOf(found, call.body, (entry) => undistributedRow(entry, call));
  });

  // Store and role must belong to the same post: a manager here who is an agent elsewhere does not
  // count.
  const agentsOf = (storeId: string) =>
    world.staff.filter((person) => person.posts.some((post) => post.storeId === storeId && post.role === 'A'));

  get(DEFAULT_API.CUSTOMER_POOL_AGENTS, ({ id, user }) => {
    // The store comes from the path and is compared with the one the user now works for.
    if (id !== user.storeId) fail('暂无权限');
    return agentsOf(id).map((agent) => ({ id: agent.id, name: agent.name, cellPhone: agent.phone }));
  });
  post<{ agentId: string; shareId: string }>(DEFAULT_API.CUSTOMER_POOL_DISTRIBUTE, ({ body, user }) => {
    need(user, 'tabbercustomer');
    // Entry and agent are both sought in the user's own store, and either failing ends the request
    // before `allocate` changes anything.
    const entry =
      customerPool.find(({ id, storeId }) => id === body.shareId && storeId === user.storeId) ?? fail('客源不存在');
    const agent = agentsOf(user.storeId).find(({ id }) => id === body.agentId) ?? fail('经纪人不在本门店');
    // The customer returned is the one to go on with. If the agent has already entered the same
    // person anew, it is that record and not the one the entry was made from.
    const customer = allocate(world, entry, agent, user);
    // Has to follow the allocation, since the pushes are attached to the customer it returned.
    // Without this step the new agent would not see them in his list.
    handOn(world, customer, agent);
    // Whoever hands a customer to himself needs no message; the allocation is complete by now.
    if (agent === user) return;
    const content = `${user.name}把客户${namedCustomer(customer)}分配给了您，请尽快联系，入口：客源 › 我的客源。`;
    tell(world, [agent], '客源', { title: '新客源分配', content, region: customer.region });
  });

  // Counts what the user has received and not yet seen, whatever its status. The cooperation area
  // sets the flag when he opens the list.
  get(
    DEFAULT_API.CUSTOMER_PARTNER_UNREAD,
    ({ user }) => customerInvitations.filter(({ inviteeId, isSeen }) => inviteeId === user.id && !isSeen).length,
  );
};

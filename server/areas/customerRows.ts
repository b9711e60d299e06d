/*
 * Builds the rows that list replies show for customers, leads and pool entries, turning times into
 * text and filling gaps where a linked record is missing. Customer rows start in customerRow,
 * which sourceRow extends with the partner's name. The two pool rows look up the entry's customer
 * in the world and share poolRow for their common columns. The functions take the asker because
 * the phone numbers depend on the user and the lookups on the world.
 */
import { phoneNumberAnonymous } from '@/core/utils/text';
import type { AllocatedRow, CustomerRow, LeadRow, SourceCustomerRow, UndistributedRow } from '@/services/customerRows';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { dealKindsOf } from '../world/customerDeals';
import {
  type Customer,
  customerIn,
  type Lead,
  lastFollowUp,
  leadState,
  type PoolEntry,
  worksFor,
} from '../world/customers';
import { storeOf } from '../world/stores';

type Asker = Pick<Call, 'world' | 'user'>;

/** Whole numbers are for those who work for the customer. */
export const telOf = (customer: Customer, { user }: Pick<Call, 'user'>) =>
  customer.phones.map((phone) => (worksFor(customer, user.id) ? phone : phoneNumberAnonymous(phone))).join(',');

export function customerRow(customer: Customer, asker: Asker): CustomerRow {
  const { id, name, sex, refId, wishes, grade, demands, createdAt } = customer;
  // The kinds come as numbers, one for each flag below: [1, 3] gives dealTrade and dealNew true
  // and dealRent false.
  const deals = dealKindsOf(customer, asker.world);
  // A customer nobody has followed up has no newest entry, so memo falls back to an empty text and
  // dateTime gets undefined.
  const newest = lastFollowUp(customer);
  return {
    id,
    name,
    sex,
    tel: telOf(customer, asker),
    refId,
    customerWishes: wishes,
    customGrade: grade,
    dealTrade: deals.includes(1),
    dealRent: deals.includes(2),
    dealNew: deals.includes(3),
    requirementType: Object.keys(demands).join(','),
    memo: newest?.text ?? '',
    lastFollowTime: dateTime(newest?.at),
    currentTime: dateTime(Date.now()),
    createTime: dateTime(createdAt),
  };
}

export const sourceRow = (customer: Customer, asker: Asker): SourceCustomerRow => ({
  ...customerRow(customer, asker),
  customerName: customer.linkagePartner?.name ?? '',
});

export const leadRow = (lead: Lead): LeadRow => ({
  id: lead.id,
  pushTime: dateTime(lead.pushedAt),
  failureTime: dateTime(lead.deadline),
  state: leadState(lead),
  customerName: lead.partner.name,
  context: lead.text,
  sourceId: lead.sourceId,
});

/**
 * Labels by channel number. The type admits undefined because an entry may carry a number that is
 * not listed here.
 */
const channels: Record<number, string | undefined> = {
  1: '天猫',
  2: '新媒体',
  3: '高德',
  4: 'Pelqo新媒体',
  1061: '主播',
};

/**
 * The columns both pool rows share. The customer may not be found, which leaves an empty name and
 * a refId of 0.
 */
const poolRow = ({ id, status, channel }: PoolEntry, customer: Customer | undefined) => ({
  id,
  name: customer?.name ?? '',
  status,
  refId: customer?.refId ?? 0,
  llcChannel: channel,
});

export function undistributedRow(entry: PoolEntry, { world }: Asker): UndistributedRow {
  const customer = customerIn(world, entry.customerId);
  // An entry without a channel of its own is labelled as channel 4 if its customer has refId 106.
  // A channel that is set wins: refId 106 with channel 1 shows the label of 1. Only the label
  // changes, since poolRow still sends llcChannel as undefined.
  const isNewMedia = customer?.refId === 106 && entry.channel === undefined;
  return {
    ...poolRow(entry, customer),
    llcChannelDesc: channels[isNewMedia ? 4 : (entry.channel ?? 0)] ?? '',
    storeId: entry.storeId,
    storeName: storeOf(entry.storeId)?.name ?? '',
    pushUserName: entry.pushedBy ?? '',
    llcRemark: entry.remark,
  };
}

export function allocatedRow(entry: PoolEntry, { world }: Asker): AllocatedRow {
  const customer = customerIn(world, entry.customerId);
  // Takes an optional id because an entry may have no allocation yet; an account that is not found
  // gives an empty name.
  const nameOf = (id?: string) => world.accountById(id ?? '')?.name ?? '';
  return {
    ...poolRow(entry, customer),
    customId: entry.customerId,
    customNo: customer?.no ?? '',
    bindCustomId: entry.boundCustomerId,
    assignerTime: dateTime(entry.allocation?.at),
    agentName: nameOf(entry.allocation?.agentId),
    assignerName: nameOf(entry.allocation?.assignerId),
  };
}

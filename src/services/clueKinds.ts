/*
 * Puts one interface over two sets of service calls, one for house clues and one for customer
 * clues. A caller picks an entry of `clueKinds` by the type of clue and then uses the same methods
 * for either. On the way out each entry turns the common filters and arguments into the names and
 * codes of its own calls. On the way back it reshapes a reply only where that differs from the
 * common form. Nothing is kept between calls.
 */
import { callCenterDictionary } from '@/core/callCenterDictionary';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import { callCenterClueService as service } from './callCenterClueService';
import type {
  ClueAnswerNumber,
  ClueConversion,
  ClueLogEntry,
  ClueType,
  CustomerClue,
  CustomerLogEntry,
  HouseClue,
} from './callCenterRecords';

/** The codes that a list is filtered by. */
export interface ClueFilter {
  contact?: number;
  myContact?: number;
  state?: number;
}

/**
 * Zero and undefined both count as no filter, and one other code is enough: { contact: 0, state: 2
 * } is filtered, { contact: 0 } is not.
 */
export const isFiltered = (filter: ClueFilter) => Object.values(filter).some(Boolean);

export type ClueLog = 'all' | 'follow' | 'tel';

type Filter = (typeof callCenterDictionary)['houseContactState'];

export interface ClueKind<Clue> {
  /** What a list can be filtered by. */
  filters: Record<keyof ClueFilter, Filter>;
  list(filter: ClueFilter, query: PagedListRequest & { name: string }): Promise<PagedListReply<Clue>>;
  detail(id: string): Promise<Clue>;
  /** From 1: nothing has come of it, a house, a customer, both. */
  stateOf(clue: Clue): number;
  /** With everything that is to be seen before a call, as it stands now. */
  answerNumber(id: string): Promise<ClueAnswerNumber>;
  setAnswerNumber(id: string, number: string): Promise<void>;
  ownerPhone(id: string): Promise<string>;
  call(id: string): Promise<void>;
  log(log: ClueLog, query: PagedListRequest & { id: string }): Promise<PagedListReply<ClueLogEntry>>;
  addFollowUp(id: string, text: string): Promise<void>;
  /** What the forms of a new house and a new customer open with. */
  toHouse(id: string): Promise<ClueConversion & { ownerInfo: { name: string; phoneNumber: string } }>;
  toCustomer(id: string): Promise<ClueConversion>;
}

/**
 * Only a missing code becomes the empty text; 0 is passed on as 0, which `||` would swallow.
 */
const codeOf = (state?: number): number | '' => state ?? '';

/**
 * Gives a customer's log entry the field names that the house log is returned with, so both logs
 * can be shown alike.
 */
const logEntry = ({ type, typeStr, content, createTime, createId, createBy }: CustomerLogEntry): ClueLogEntry => ({
  operateType: type,
  operateTypeName: typeStr,
  operateContent: content,
  operateTime: createTime,
  userId: createId,
  userName: createBy,
});

const house: ClueKind<HouseClue> = {
  filters: {
    contact: callCenterDictionary.houseContactState,
    myContact: callCenterDictionary.houseMyContactState,
    state: callCenterDictionary.houseClueState,
  },
  // The codes follow the spread, so all three are sent each time: { state: 2 } gives `houseStatus`
  // 2 and empty texts for the other two.
  list: ({ contact, myContact, state }, query) =>
    service.getHouseClue({
      ...query,
      houseLinkStatus: codeOf(contact),
      userLinkStatus: codeOf(myContact),
      houseStatus: codeOf(state),
    }),
  detail: service.getHouseClueDetail,
  stateOf: ({ houseStatus }) => Number(houseStatus),
  answerNumber: service.queryHouseClueAnswerNumber,
  // The shorthand makes the parameter's name the key of the request: `text` here, `answerNo` for
  // customers. Renaming either changes what is sent.
  setAnswerNumber: (id, text) => service.setHouseClueAnswerNumber({ id, text }),
  ownerPhone: service.queryHouseClueOwnerPhone,
  call: service.callHouseClueOwner,
  // The two kinds number their logs differently: 'follow' is 5 here and 2 for customers. A new
  // member of `ClueLog` needs a code in both maps.
  log: (log, query) =>
    service.getHouseClueOperationLog({ ...query, operateType: ({ all: '', follow: 5, tel: 6 } as const)[log] }),
  addFollowUp: (id, text) => service.addHouseClueFollowUp({ id, content: text, text }),
  // The type stands after the spread, so it wins over one in the reply. It is 1 for conversions
  // from a house clue and 2 from a customer clue.
  toHouse: async (id) => ({ ...(await service.getHouseClueToFormalHouseInfos(id)), callCenterLogType: 1 }),
  toCustomer: async (id) => ({ ...(await service.getHouseClueToFormalCustomerInfos(id)), callCenterLogType: 1 }),
};

const customer: ClueKind<CustomerClue> = {
  filters: {
    contact: callCenterDictionary.customerContactState,
    myContact: callCenterDictionary.customerMyContactState,
    state: callCenterDictionary.customerClueState,
  },
  list: ({ contact, myContact, state }, query) =>
    service.getCustomerClue({
      ...query,
      contactStatus: codeOf(contact),
      myContactStatus: codeOf(myContact),
      customerStatus: codeOf(state),
    }),
  detail: service.getCustomerClueDetail,
  stateOf: ({ customerStatus }) => Number(customerStatus),
  // Fetches the detail anew for each question and picks four fields from it, renamed to those of
  // the house answer.
  async answerNumber(clueId) {
    const { id, name, phone, answerNo } = await service.getCustomerClueDetail(clueId);
    return { id, ownerName: name, ownerPhone: phone, answerPhone: answerNo };
  },
  setAnswerNumber: (id, answerNo) => service.setCustomerClueAnswerNumber({ id, answerNo }),
  ownerPhone: service.queryCustomerClueOwnerPhone,
  call: service.callCustomerClueOwner,
  async log(log, query) {
    const type = ({ all: 1, follow: 2, tel: 3 } as const)[log];
    // An empty reply becomes an empty list without paging fields. Otherwise the paging fields pass
    // through untouched and only the rows are renamed.
    const { data, ...page } = (await service.getCustomerClueOperationLog({ ...query, type })) ?? {};
    return { ...page, data: (data ?? []).map(logEntry) };
  },
  addFollowUp: (id, text) => service.addCustomerClueFollowUp({ id, content: text, text }),
  async toHouse(id) {
    // The customer of the clue becomes the owner in the form of the new house, hence the nesting
    // under `ownerInfo`.
    const { callCenterCustomerId, name, phoneNumber } = await service.getCustomerClueToFormalHouseInfos(id);
    return { callCenterLogId: callCenterCustomerId, callCenterLogType: 2, ownerInfo: { name, phoneNumber } };
  },
  async toCustomer(id) {
    const reply = await service.getCustomerClueToFormalCustomerInfos(id);
    // The form wants the clue's id as `callCenterLogId`, so it is copied there; the rest of the
    // reply stays, its own `callCenterCustomerId` included.
    return { ...reply, callCenterLogId: reply.callCenterCustomerId, callCenterLogType: 2 };
  },
};

/** Houses and customers are asked for under different names: here they are one. */
export const clueKinds = { house, customer } satisfies Record<ClueType, unknown>;

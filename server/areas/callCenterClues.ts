/*
 * Answers the requests about a store's house and customer clues: lists, details, edits, logs,
 * calls to the owner and the values for turning a clue into a house or customer. Handlers reach
 * clues through two lookups, one for lists and one for a single id, which both keep a user to the
 * clues of their own store. Edits change the clue in place and then add an event to its log, which
 * the log requests read back. The answer number is the exception: it is kept for each user in the
 * call centre and holds for both types of clue.
 */
import { DEFAULT_API } from '@/core/api';
import { isAnswerNumber } from '@/core/callCenterDictionary';
import { MULSELECTLIST } from '@/core/pickerDictionaries';
import { phoneNumberAnonymous } from '@/core/utils/text';
import type {
  ClueAnswerNumber,
  ClueType,
  CustomerLogEntry,
  HouseClue,
  HouseClueFacts,
} from '@/services/callCenterRecords';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { textEntered, textRequired } from '../entered';
import { need } from '../rights';
import { callCenter, callOwner } from '../world/callCenter';
import { type ClueEvent, type ClueRecord, type CustomerClueRecord, clueStateOf, contactOf } from '../world/clues';
import type { Account, User } from '../world/people';
import { placeOf } from '../world/regions';
import { customerRow, demandNames, houseRow, logOf, logTypes } from './callCenterClueRows';

const HOUSE_RIGHTS = ['houseModulespreownedHouseAdd', 'houseModulesrentHouseAdd'] as const;

/** What the form of a house clue changes, as its log names it. */
const factNames: Record<keyof HouseClueFacts, string> = {
  name: '楼盘名称',
  building: '楼栋',
  cell: '单元',
  doorPlate: '门牌',
  floor: '楼层',
  totalFloor: '总楼层',
  usage: '用途',
  decoration: '装修情况',
  area: '面积',
  toward: '朝向',
  roomNumber: '室',
  parlorNumber: '厅',
  bathroomNumber: '卫',
  kitchenNumber: '厨',
  salePrice: '售价',
  rentPrice: '租价',
  remark: '备注',
};
/**
 * These keys decide which fields the house form can set, and their order is the order in which
 * changes are named in the log.
 */
const factKeys = Object.keys(factNames) as (keyof HouseClueFacts)[];

/**
 * What the name filter searches: the estate's name for a house, with none counting as empty, and
 * the owner's name for a customer.
 */
const titleOf = (clue: ClueRecord) => (clue.type === 'house' ? (clue.facts.name ?? '') : clue.ownerName);

/**
 * The filters of both lists under common names. A state that is missing, empty or 0 does not
 * filter.
 */
interface States {
  name?: string;
  contact?: number | '';
  myContact?: number | '';
  state?: number | '';
}

/** The clues of a store, for the people who work there. */
export const clueArea: Area = ({ get, post, world }) => {
  const centre = () => callCenter(world);

  // Both a store and one of the three roles are needed; the store's id is returned so that callers
  // can compare it with the clue's.
  const storeOf = ({ role, storeId }: User) => (storeId && ['A', 'M', 'S'].includes(role) ? storeId : fail('暂无权限'));

  // All filters must hold together. An empty word is part of any title and so keeps every clue.
  // "contact" looks at what anybody reached, "myContact" only at this user's own state. The newest
  // import comes first, and sorting touches only the filtered copy.
  const cluesFor = <Type extends ClueType>(type: Type, user: User, { name, contact, myContact, state }: States) => {
    const storeId = storeOf(user);
    const word = textEntered(name).trim();
    return [...centre().clues.values()]
      .filter((clue): clue is Extract<ClueRecord, { type: Type }> => clue.type === type && clue.storeId === storeId)
      .filter((clue) => titleOf(clue).includes(word))
      .filter((clue) => !contact || contactOf(clue) === Number(contact))
      .filter((clue) => !myContact || contactOf(clue, user) === Number(myContact))
      .filter((clue) => !state || clueStateOf(clue) === Number(state))
      .sort((one, other) => other.importedAt - one.importedAt);
  };

  // An unknown id, a clue of the other type and a clue of another store get the same message, so
  // the answer does not tell which of them it was. Handlers rely on this check before they read or
  // change a clue.
  const ownClue = <Type extends ClueType>(type: Type, id: unknown, user: User) => {
    const clue = centre().clues.get(String(id));
    const isOwn = clue?.type === type && clue.storeId === storeOf(user);
    return isOwn ? (clue as Extract<ClueRecord, { type: Type }>) : fail('该线索不存在');
  };

  // Events go to the end, which keeps the log oldest first; logOf counts on that when it reverses
  // it.
  const note = (clue: ClueRecord, by: Account, kind: ClueEvent['kind'], text?: string) =>
    void clue.log.push({ kind, at: Date.now(), by, text });

  /** The whole number, of which a trace stays. */
  const phoneOf = (type: ClueType) => (call: Call) => {
    const clue = ownClue(type, call.id, call.user);
    // The log gets the anonymous form, because its text is shown to everyone who opens the log;
    // the full number goes only into the answer.
    note(clue, call.user, 'look', phoneNumberAnonymous(clue.ownerPhone));
    return clue.ownerPhone;
  };

  // The name is checked before anything changes, so an empty one leaves the clue and its log as
  // they were. The log keeps the new name as cut to 50 characters, not the old one.
  const renameOwner = (clue: ClueRecord, by: Account, sent: unknown) => {
    const name = textRequired(sent, '请输入业主姓名').slice(0, 50);
    clue.ownerName = name;
    note(clue, by, 'owner', name);
  };

  // The number is stored under the user, so setting it from one clue changes it for all the clues
  // they open. It is returned so that the customer edit can write it to the log.
  const setAnswerNumber = (user: User, sent: unknown) => {
    const number = textEntered(sent).trim();
    if (!isAnswerNumber(number)) fail('请输入正确的电话');
    centre().answerNumbers.set(user, number);
    return number;
  };

  // Builds the handler for one type of clue. The text is checked first and cut to 200 characters.
  const addFollowUp =
    (type: ClueType) =>
    ({ body, user }: Call<{ id?: string; text?: string }>) => {
      const text = textRequired(body.text, '请输入跟进内容').slice(0, 200);
      note(ownClue(type, body.id, user), user, 'followUp', text);
    };

  /** A clue becomes one house and one customer at most. */
  const clueToTurn = <Type extends ClueType>(type: Type, into: ClueType, { id, user }: Call) => {
    // The right depends on what the clue is to become, not on what it is.
    need(user, ...(into === 'house' ? HOUSE_RIGHTS : (['customerAdd'] as const)));
    const clue = ownClue(type, id, user);
    // A clue may become both a house and a customer, but each only once. "became" is only read
    // here, so asking for the form's values again does not use up the turn.
    if (clue.became.has(into)) fail(into === 'house' ? '该线索已转房源' : '该线索已转客源');
    return clue;
  };
  const personIn = ({ ownerName: name, ownerPhone: tel, ownerSex: sex }: ClueRecord) => ({ name, tel, sex });

  post<Paged & { name?: string; houseLinkStatus?: number; userLinkStatus?: number; houseStatus?: number }>(
    DEFAULT_API.GET_CALL_CENTER_HOUSE_LIST,
    ({ body, user }) => {
      // The house page and the customer page name their filters differently; each handler renames
      // its own to those of States.
      const { name, houseLinkStatus: contact, userLinkStatus: myContact, houseStatus: state } = body;
      return pageOf(cluesFor('house', user, { name, contact, myContact, state }), body, (clue) => houseRow(clue, user));
    },
  );
  get(DEFAULT_API.GET_CALL_CENTER_HOUSE_DETAIL, ({ id, user }) => houseRow(ownClue('house', id, user), user));

  post<HouseClue>(DEFAULT_API.EDIT_CALL_CENTER_HOUSE_BASIC_INFOS, ({ body, user }) => {
    const clue = ownClue('house', body.id, user);
    // The old values are copied before the assignment below replaces them. The remark is added
    // because it lives on the clue and not in its facts, while the form treats it as one more
    // field.
    const before: HouseClueFacts = { ...clue.facts, remark: clue.remark };
    const sent = Object.fromEntries(factKeys.map((key) => [key, textEntered(body[key]).slice(0, 100)]));
    const { remark = '', ...facts }: HouseClueFacts = sent;
    textRequired(facts.name, '请输入楼盘名称');
    // The facts are replaced as a whole, not merged, after the name has been checked, so a refused
    // form changes nothing.
    Object.assign(clue, { facts, remark });
    // A value that was missing counts as empty text. If the area goes from 80 to 90 and the sale
    // price was missing and is sent empty, only 面积 is logged; a form sent unchanged leaves no
    // event.
    const changed = factKeys.filter((key) => (before[key] ?? '') !== sent[key]).map((key) => factNames[key]);
    if (changed.length) note(clue, user, 'facts', changed.join('、'));
  });
  post<{ id: string; text: string }>(DEFAULT_API.EDIT_CALL_CENTER_HOUSE_OWNER_NAME, ({ body, user }) =>
    renameOwner(ownClue('house', body.id, user), user, body.text),
  );

  get(DEFAULT_API.QUERY_HOUSE_CLUE_ANSWER_NUMBER, ({ id, user }): ClueAnswerNumber => {
    const { ownerName, ownerPhone } = ownClue('house', id, user);
    return { id, ownerName, ownerPhone: phoneNumberAnonymous(ownerPhone), answerPhone: centre().answerNumberOf(user) };
  });
  post<{ id: string; text: string }>(DEFAULT_API.SET_HOUSE_CLUE_ANSWER_NUMBER, ({ body, user }) => {
    // The clue is looked up only for its checks; nothing on it changes.
    ownClue('house', body.id, user);
    setAnswerNumber(user, body.text);
  });
  get(DEFAULT_API.QUERY_HOUSE_CLUE_OWNER_PHONE, phoneOf('house'));
  get(DEFAULT_API.CALL_CENTER_HOUSE_CLUE_CALL_OWNER, ({ id, user }) =>
    callOwner(world, ownClue('house', id, user), user),
  );
  post<Paged & { id: string; operateType?: number | '' }>(
    DEFAULT_API.GET_CALL_CENTER_HOUSE_CLUE_OPERATION_LOG,
    (call) => pageOf(logOf(ownClue('house', call.body.id, call.user), call.body.operateType, call), call.body),
  );
  post(DEFAULT_API.ADD_CALL_CENTER_HOUSE_CLUE_FOLLOW_UP, addFollowUp('house'));
  get(DEFAULT_API.GET_CALL_CENTER_HOUSE_CLUE_TO_FORMAL_HOUSE_INFOS, (call) => {
    const { id: callCenterLogId, ownerName: name, ownerPhone: phoneNumber } = clueToTurn('house', 'house', call);
    return { callCenterLogId, ownerInfo: { name, phoneNumber } };
  });
  get(DEFAULT_API.GET_CALL_CENTER_HOUSE_CLUE_TO_FORMAL_CUSTOMER_INFOS, (call) => {
    const clue = clueToTurn('house', 'customer', call);
    // A house clue knows no demands, so the type stays empty for the form to fill in; a customer
    // clue sends its own as joined codes, such as "1,3".
    return { callCenterLogId: clue.id, ...personIn(clue), requirementType: '' };
  });

  // Shared by the list and the detail, so that both show the same row. The list therefore looks
  // each clue up a second time by its id.
  const customerRecord = ({ id, user }: Pick<Call, 'id' | 'user'>) =>
    customerRow(ownClue('customer', id, user), user, centre().answerNumberOf(user));

  post<Paged & { name?: string; contactStatus?: number; myContactStatus?: number; customerStatus?: number }>(
    DEFAULT_API.GET_CALL_CENTER_CUSTOMER_LIST,
    ({ body, user }) => {
      const { name, contactStatus: contact, myContactStatus: myContact, customerStatus: state } = body;
      return pageOf(cluesFor('customer', user, { name, contact, myContact, state }), body, ({ id }) =>
        customerRecord({ id, user }),
      );
    },
  );
  get(DEFAULT_API.GET_CALL_CENTER_CUSTOMER_DETAIL, customerRecord);

  // One edit for each editType. Each reads only its own fields of the body and writes its own
  // event.
  const customerEdits: Record<number, (clue: CustomerClueRecord, user: User, sent: CustomerEdit) => void> = {
    1: (clue, user, { answerNo }) => note(clue, user, 'answerNumber', setAnswerNumber(user, answerNo)),
    2(clue, user, { typeList, tradeIdList }) {
      const known = MULSELECTLIST.requirementTypeTxt.map(({ key }) => key);
      // Filtering the known keys, not the sent ones, drops unknown and repeated types and fixes
      // their order. Without a typeList the demands are cleared.
      clue.demandTypes = known.filter((key) => typeList?.includes(key));
      // Repeated and unknown areas go before the cut to three, so they take no place: a, a, x, b
      // with x unknown leaves a and b.
      clue.tradeAreaIds = [...new Set(tradeIdList)].filter((id) => placeOf(id)).slice(0, 3);
      const places = clue.tradeAreaIds.map((id) => placeOf(id)?.tradeArea.name);
      note(clue, user, 'facts', [...demandNames(clue.demandTypes), ...places].join('、'));
    },
    3: (clue, user, { customerName }) => renameOwner(clue, user, customerName),
  };
  post<CustomerEdit>(DEFAULT_API.EDIT_CALL_CENTER_CUSTOMER, ({ body, user }) => {
    // A missing or unknown editType finds no edit and is refused before the clue is looked up.
    const edit = customerEdits[Number(body.editType)] ?? fail('暂不支持该操作');
    edit(ownClue('customer', body.id, user), user, body);
  });

  get(DEFAULT_API.QUERY_CUSTOMER_CLUE_ANSWER_NUMBER, ({ id, user }) => {
    ownClue('customer', id, user);
    return centre().answerNumberOf(user);
  });
  get(DEFAULT_API.QUERY_CUSTOMER_CLUE_OWNER_PHONE, phoneOf('customer'));
  get(DEFAULT_API.CALL_CENTER_CUSTOMER_CLUE_CALL_OWNER, ({ id, user }) =>
    callOwner(world, ownClue('customer', id, user), user),
  );
  post<Paged & { id: string; type?: number }>(DEFAULT_API.GET_CALL_CENTER_CUSTOMER_CLUE_OPERATION_LOG, (call) => {
    // The customer page sends the position of a tab, not a log type. 0 and 1 both give everything,
    // 2 the follow-ups (type 4) and 3 the calls (type 5); a missing or larger number finds
    // undefined, which again means everything.
    const wanted = [undefined, '', logTypes.customer.followUp, logTypes.customer.call][Number(call.body.type)];
    const entries = logOf(ownClue('customer', call.body.id, call.user), wanted, call);
    return pageOf(
      entries,
      call.body,
      (entry): CustomerLogEntry => ({
        type: entry.operateType,
        typeStr: entry.operateTypeName,
        content: entry.operateContent,
        createTime: entry.operateTime,
        createId: entry.userId,
        createBy: entry.userName,
      }),
    );
  });
  post(DEFAULT_API.ADD_CALL_CENTER_CUSTOMER_CLUE_FOLLOW_UP, addFollowUp('customer'));
  get(DEFAULT_API.GET_CALL_CENTER_CUSTOMER_CLUE_TO_FORMAL_HOUSE_INFOS, (call) => {
    const {
      id: callCenterCustomerId,
      ownerName: name,
      ownerPhone: phoneNumber,
    } = clueToTurn('customer', 'house', call);
    return { callCenterCustomerId, name, phoneNumber };
  });
  get(DEFAULT_API.GET_CALL_CENTER_CUSTOMER_CLUE_TO_FORMAL_CUSTOMER_INFOS, (call) => {
    const clue = clueToTurn('customer', 'customer', call);
    return { callCenterCustomerId: clue.id, ...personIn(clue), requirementType: clue.demandTypes.join() };
  });
};

/**
 * The editType decides which fields count: answerNo for 1, typeList and tradeIdList for 2,
 * customerName for 3.
 */
interface CustomerEdit {
  id: string;
  editType: number;
  answerNo?: string;
  typeList?: number[];
  tradeIdList?: string[];
  customerName?: string;
}

/*
 * Turns stored clues into the rows and log entries that the clue pages receive. A row is built for
 * one user: codes become labels, the phone number leaves in its anonymous form, and the contact
 * state appears twice, once for the clue as a whole and once for that user. The log is built from
 * the clue's events, whose kinds get their numbers from a table for each type of clue. The clues
 * themselves are only read here; the callers look them up and pass them in.
 */
import { callCenterDictionary, clueStates, contactStates } from '@/core/callCenterDictionary';
import { MULSELECTLIST } from '@/core/pickerDictionaries';
import { houseUsages, maintenance, orientations } from '@/core/utils/houseTables';
import { phoneNumberAnonymous } from '@/core/utils/text';
import type { ClueLogEntry, ClueType, CustomerClue, HouseClue, HouseClueFacts } from '@/services/callCenterRecords';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import {
  type ClueEvent,
  type ClueRecord,
  type CustomerClueRecord,
  clueStateOf,
  contactOf,
  type HouseClueRecord,
} from '../world/clues';
import type { User } from '../world/people';
import { placeOf } from '../world/regions';

/** The types of log entries; a house's log has none for some. */
export const logTypes: Record<ClueType, Partial<Record<ClueEvent['kind'], number>>> = {
  house: { import: 1, facts: 2, owner: 3, look: 4, followUp: 5, call: 6 },
  customer: { import: 1, owner: 2, look: 3, followUp: 4, call: 5, convert: 6, facts: 7, answerNumber: 8 },
};

/**
 * Codes without a label drop out. With three labels, "1,,9" gives only the second one: the empty
 * piece is skipped before Number could turn it into 0 and pick the first label, and 9 finds
 * nothing.
 */
const labelsOf = (codes: string | undefined, labels: readonly string[]) =>
  (codes ?? '')
    .split(',')
    .flatMap((code) => (code && labels[Number(code)]) || [])
    .join();

/**
 * A missing or empty number counts as 0, so three rooms and one parlor with nothing else give
 * 3室1厅0卫0厨.
 */
const layoutOf = ({ roomNumber, parlorNumber, bathroomNumber, kitchenNumber }: HouseClueFacts) =>
  [`${roomNumber || 0}室`, `${parlorNumber || 0}厅`, `${bathroomNumber || 0}卫`, `${kitchenNumber || 0}厨`].join('');

export function houseRow(clue: HouseClueRecord, user: User): HouseClue {
  const { community, facts } = clue;
  // The facts are spread early, so the fields named after them win, such as the remark, which the
  // clue keeps beside its facts. States count from 1 and the label lists from 0, hence each "- 1".
  return {
    id: clue.id,
    ...facts,
    usageCh: labelsOf(facts.usage, houseUsages),
    decorateCh: labelsOf(facts.decoration, maintenance.decorationState),
    towardCh: labelsOf(facts.toward, orientations),
    doorModel: layoutOf(facts),
    remark: clue.remark,
    countryAreaName: community.area.name,
    tradeAreaName: community.tradeArea.name,
    houseLinkStatusName: contactStates[contactOf(clue) - 1],
    userStatusName: contactStates[contactOf(clue, user) - 1],
    houseStatus: clueStateOf(clue),
    houseStatusName: clueStates[clueStateOf(clue) - 1],
    entryTime: dateTime(clue.importedAt).slice(0, 10),
    houseCode: clue.code,
    ownerName: clue.ownerName,
    genderName: clue.ownerSex,
    mobile: phoneNumberAnonymous(clue.ownerPhone),
  };
}

/**
 * Names come in the order of the dictionary, not of the keys; unknown keys are ignored and a
 * repeated key gives one name.
 */
export const demandNames = (keys: number[]) =>
  MULSELECTLIST.requirementTypeTxt.filter(({ key }) => keys.includes(key)).map(({ value }) => value);

/**
 * The answer number is a parameter because it belongs to the user, not to the clue.
 */
export function customerRow(clue: CustomerClueRecord, user: User, answerNo: string): CustomerClue {
  const types = demandNames(clue.demandTypes);
  const places = clue.tradeAreaIds.flatMap((id) => placeOf(id)?.tradeArea.name ?? []);
  return {
    id: clue.id,
    name: clue.ownerName,
    phone: phoneNumberAnonymous(clue.ownerPhone),
    answerNo,
    typeStr: types.join(),
    typeStrList: types,
    typeList: clue.demandTypes,
    tradeNameList: places,
    sellerName: places.join(),
    contactStatusStr: contactStates[contactOf(clue) - 1],
    myContactStatusStr: contactStates[contactOf(clue, user) - 1],
    customerStatus: clueStateOf(clue),
    customerStatusStr: clueStates[clueStateOf(clue) - 1],
    createTime: dateTime(clue.importedAt).slice(0, 10),
    customerNo: clue.code,
    gender: clue.ownerSex,
    remark: clue.remark,
  };
}

/** What was done about a clue, the newest first: all of it, or what is of one type. */
export const logOf = (clue: ClueRecord, type: unknown, call: Pick<Call, 'origin'>) =>
  [...clue.log].reverse().flatMap((event): ClueLogEntry[] => {
    const { kind, at, by, text = '', call: made } = event;
    const operateType = logTypes[clue.type][kind];
    // A kind without a number for this type of clue is left out, such as convert on a house. An
    // empty or missing type keeps the rest, and Number lets a type sent as text match.
    if (!operateType || (type && operateType !== Number(type))) return [];
    // A call that lasted 42 seconds points to recording-42. One with no seconds shows the label of
    // its result instead, and a missing result counts as 1, the first label.
    const outcome = made?.seconds ? fileAt(call, `recording-${made.seconds}`) : contactStates[(made?.result ?? 1) - 1];
    return [
      {
        operateType,
        operateTypeName: callCenterDictionary.operateLogType[clue.type][operateType]?.name,
        operateContent: made ? outcome : text,
        operateTime: dateTime(at),
        userId: by.id,
        userName: by.name,
      },
    ];
  });

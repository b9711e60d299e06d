/*
 * Holds the rules for the people of a contract: what is asked of them, how they are stored and
 * what counts as a fault. A draft keeps two lists, sealer and buyer, while the form works with
 * four, so partiesOf splits them by type and withParties joins them again and writes the template
 * values p2 and p3 from the same people. The functions leave their arguments as they are and
 * return new objects where something changes. Form and check both read partyFields, so a field is
 * shown and demanded together.
 */
import type { RentContractCustomer } from '@/services/onlineSignRecords';
import type { ContractMode, RentDraft } from '../parts/rentDraft';

/**
 * The order in which faultOfParties looks for faults, lessors first.
 */
const PARTY_LISTS = ['lessorInfos', 'lessorAgentInfos', 'tenantryInfo', 'tenantryAgentInfo'] as const;
export type PartyList = (typeof PARTY_LISTS)[number];
export type Parties = Record<PartyList, RentContractCustomer[]>;

/**
 * A person not filled in yet. Nationality, English name and type have values from the start, so
 * blank means equal to this object, not empty; withOwner compares against it.
 */
export const customerInfoField: RentContractCustomer = {
  name: '',
  enName: '/',
  sex: '',
  nationality: '中国',
  birthday: '',
  cardType: '',
  cardValue: '',
  phone: '',
  email: '',
  address: '',
  type: 'ow',
};

/** What follows the side's prefix in the keys of the template. */
const keyOfField = {
  name: '_1',
  enName: '_2',
  sex: '_3',
  nationality: '_4',
  birthday: '_5',
  cardType: '_6',
  cardValue: '_7',
  phone: '_8',
  email: '_9',
  address: '_10',
  type: '_11',
} satisfies Record<keyof RentContractCustomer, string>;

/** The main party of a side first, then those beside him, and apart from them who speaks for them. */
export function partiesOf({ contractBase: { customersSealer = [], customersBuyer = [] } }: RentDraft): Parties {
  // Goes through the types in the order given, so 'ow' comes before 'gy' however the list was
  // sorted. A person of a type not asked for is in none of the lists.
  const of = (people: RentContractCustomer[], ...types: string[]) =>
    types.flatMap((type) => people.filter((person) => person.type === type));
  return {
    lessorInfos: of(customersSealer, 'ow', 'gy'),
    lessorAgentInfos: of(customersSealer, 'dl'),
    tenantryInfo: of(customersBuyer, 'ow', 'gy'),
    tenantryAgentInfo: of(customersBuyer, 'dl'),
  };
}

/**
 * Turns each person into an object with template keys: for 'p2' the name stands under p2_1 and the
 * type under p2_11.
 */
const templateKeys = (prefix: 'p2' | 'p3', people: RentContractCustomer[]) =>
  people.map((person) =>
    Object.fromEntries(
      Object.entries(keyOfField).map(([field, key]) => [prefix + key, person[field as keyof RentContractCustomer]]),
    ),
  );

export function withParties(draft: RentDraft, parties: Parties): RentDraft {
  const customersSealer = [...parties.lessorInfos, ...parties.lessorAgentInfos];
  const customersBuyer = [...parties.tenantryInfo, ...parties.tenantryAgentInfo];
  // Replaces p2 and p3 as a whole, so somebody taken out of the parties leaves the template too;
  // other values and base info stay.
  return {
    ...draft,
    value: { ...draft.value, p2: templateKeys('p2', customersSealer), p3: templateKeys('p3', customersBuyer) },
    contractBase: { ...draft.contractBase, customersSealer, customersBuyer },
  };
}

/** A lessor of whom nothing was entered yet is the owner of the house. */
export function withOwner(parties: Parties, name: string): Parties {
  // There has to be at least one lessor, as the first is read without asking. A single entry, such
  // as a phone number, is enough to keep the owner's name out.
  const [first, ...others] = parties.lessorInfos;
  const isUntouched = Object.entries(customerInfoField).every(
    ([field, blank]) => first[field as keyof RentContractCustomer] === blank,
  );
  return isUntouched ? { ...parties, lessorInfos: [{ ...first, name }, ...others] } : parties;
}

export interface PartyField {
  name: Exclude<keyof RentContractCustomer, 'type'>;
  label: string;
  /** Absent for a field that is typed into. */
  choice?: 'sex' | 'cardType' | 'birthday';
  /** What a message calls it, where that is not its label. */
  spokenOf?: string;
  maxLength?: number;
  isOptional?: boolean;
}

const customMade: PartyField[] = [
  { name: 'name', label: '姓名', maxLength: 88 },
  { name: 'enName', label: '英文名', maxLength: 32, isOptional: true },
  { name: 'sex', label: '性别', choice: 'sex' },
  { name: 'nationality', label: '国籍', maxLength: 10 },
  { name: 'birthday', label: '出生日期', choice: 'birthday' },
  { name: 'cardType', label: '证件名称', spokenOf: '证件', choice: 'cardType' },
  { name: 'cardValue', label: '证件号码', maxLength: 32 },
  { name: 'phone', label: '联系电话', maxLength: 12 },
  { name: 'email', label: '电子邮箱', spokenOf: '邮箱', maxLength: 48 },
  { name: 'address', label: '通讯地址', maxLength: 108 },
];
/**
 * Neither shown nor checked in mode 2.
 */
const notInSimple = ['enName', 'nationality', 'birthday', 'email'];

/** What is asked of a party, in its order. */
export const partyFields: Record<ContractMode, PartyField[]> = {
  1: customMade,
  2: customMade.filter(({ name }) => !notInSimple.includes(name)),
};

/**
 * How a message names the person; only among lessors does the position matter.
 */
const roleOf: Record<PartyList, (index: number) => string> = {
  lessorInfos: (index) => (index ? '共同出租方' : '出租方'),
  lessorAgentInfos: () => '出租方代理人',
  tenantryInfo: () => '承租方',
  tenantryAgentInfo: () => '承租方代理人',
};

const CHINESE = /^[\u4E00-\u9FA5]+$/;

function faultOfParty(person: RentContractCustomer, role: string, mode: ContractMode) {
  for (const { name, label, choice, spokenOf = label, isOptional } of partyFields[mode]) {
    // Trimmed for the check only: ' 张建国 ' passes as 张建国, while the blank inside '张 建国' fails the
    // test below.
    const text = (person[name] ?? '').trim();
    // An empty 证件名称 of a lessor gives 请选择出租方证件, with spokenOf in place of the label.
    if (!text && !isOptional) return `${choice ? '请选择' : '请输入'}${role}${spokenOf}`;
    if (name === 'name' && !CHINESE.test(text)) return `${role}姓名错误，请输入中文`;
  }
}

/** The first thing that is missing or wrong. */
export function faultOfParties(parties: Parties, mode: ContractMode) {
  for (const list of PARTY_LISTS) {
    // An empty list has nobody to check and so no fault.
    for (const [index, person] of parties[list].entries()) {
      const fault = faultOfParty(person, roleOf[list](index), mode);
      if (fault) return fault;
    }
  }
}

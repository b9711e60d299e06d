import { isSameForm } from '@/component/shared/forms/useFormLeaving';
import { partyCodes } from '@/core/partyCodes';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { ContractSignatory } from '@/services/onlineSignRecords';

export interface Signatory extends ContractSignatory {
  customType: 'lessor' | 'tenantry';
}

interface Group {
  title: string;
  color: string;
  codes: number[];
  /** They speak for others and may be left out. */
  isOfAgents: boolean;
}

const { sale, rent } = partyCodes;
const { THEME, T_3CB298, TEXT_ORANGE_COLOR } = TEXT_COLOR;

/** The main parties stand before them, the one who sells or lets first. */
const groupsOf = {
  sale: [
    { title: '共有人', color: THEME, codes: sale.owner.joint, isOfAgents: false },
    { title: '出卖方代理人', color: T_3CB298, codes: sale.owner.agent, isOfAgents: true },
    { title: '共同买受人', color: TEXT_ORANGE_COLOR, codes: sale.customer.joint, isOfAgents: false },
    { title: '买受方代理人', color: T_3CB298, codes: sale.customer.agent, isOfAgents: true },
  ],
  rent: [
    { title: '共同出租方', color: THEME, codes: rent.owner.joint, isOfAgents: false },
    { title: '出租方代理人', color: T_3CB298, codes: rent.owner.agent, isOfAgents: true },
    { title: '房屋承租方', color: TEXT_ORANGE_COLOR, codes: rent.customer.joint, isOfAgents: false },
    { title: '承租方代理人', color: T_3CB298, codes: rent.customer.agent, isOfAgents: true },
  ],
} satisfies Record<string, Group[]>;

/** What the signing service calls a side; of a sale it names the other one, but for the main parties. */
const lessorCodes = [
  ...sale.owner.main,
  ...sale.customer.joint,
  ...sale.customer.agent,
  ...Object.values(rent.owner).flat(),
];

/** The group of the main parties has no title. */
const MAIN = '';

const nobody = { cusName: '', cusTel: '', cusTypeDesc: '', cusGroup: '', exist: 0 };

/** The people of a contract as they are chosen from; a main party who is missing leaves his place empty. */
export function signatoryGroups(people: readonly ContractSignatory[], isRental: boolean) {
  const kind = isRental ? 'rent' : 'sale';
  const signatory = (person: ContractSignatory): Signatory => ({
    ...person,
    customType: lessorCodes.includes(Number(person.cusType)) ? 'lessor' : 'tenantry',
  });
  const mainCodes = [...partyCodes[kind].owner.main, ...partyCodes[kind].customer.main];
  const main = mainCodes.map((code) =>
    signatory(people.findLast(({ cusType }) => Number(cusType) === code) ?? { ...nobody, cusType: code }),
  );
  const others = groupsOf[kind]
    .map((group) => ({
      ...group,
      people: people.filter(({ cusType }) => group.codes.includes(Number(cusType))).map(signatory),
    }))
    .filter((group) => group.people.length > 0);
  return [{ title: MAIN, color: '', isOfAgents: false, people: main }, ...others];
}

export type SignatoryGroup = ReturnType<typeof signatoryGroups>[number];

export const chosenAtFirst = (groups: readonly SignatoryGroup[]) =>
  groups.filter(({ isOfAgents }) => !isOfAgents).flatMap(({ people }) => people);

const fixedGroups = ['共有人', '共同买受人'];

/** Must sign: the main parties always, also one who is missing; of the others in a sale the server decides by their group. */
export const isFixed = ({ cusGroup }: ContractSignatory, { title, isOfAgents }: SignatoryGroup, isRental: boolean) =>
  title === MAIN || (isRental ? !isOfAgents : fixedGroups.includes(cusGroup));

export const isChosen = (chosen: readonly Signatory[], person: Signatory) =>
  chosen.some((each) => isSameForm(each, person));

export const toggled = (chosen: readonly Signatory[], person: Signatory) =>
  isChosen(chosen, person) ? chosen.filter((each) => !isSameForm(each, person)) : [...chosen, person];

/** Everybody chosen has an account to sign with. */
export const canReceive = (chosen: readonly Signatory[]) => chosen.every(({ exist }) => Number(exist) === 1);

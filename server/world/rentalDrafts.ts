/*
 * Translates between a contract and the form in which a rental is drafted: a JSON text of numbered
 * terms beside two lists of people. factsOfDraft reads a draft back into parties, price, fees and
 * mode. recordOf goes the other way, handing out the stored draft or composing a record from the
 * contract and its house, with personal details made up by personOf. lastDayOf and templateCodeOf
 * go through recordOf, so they work for both sorts of contract.
 */
import { centsOf, yuan } from './money';
// Drafting a rental: `contract.draft` holds what was entered and whether there is a PDF of it, `recordOf` gives any rental in
// that form, `cityConfiguration` tells how a city drafts.

import dayjs from 'dayjs';
import type { RentContractCustomer, RentContractRecord } from '@/services/onlineSignRecords';
import { fail } from '../area';
import { isAmount, nameEntered, termsEntered, textEntered } from '../entered';
import { entryOf } from '../entryOf';
import { type Contract, type ContractParty, timeOfStep } from './contracts';
import type { House } from './houses';
import { districtsOf, leaseTemplates } from './leaseTemplates';
import { seeded } from './random';
import { regionOf } from './regions';

const DATE = 'YYYY年MM月DD日';

const typeOfRole = { joint: 'gy', agent: 'dl' };
/**
 * The reverse of typeOfRole, so the two must change together. The type "ow", which personOf gives
 * to people without a role, has no entry here.
 */
const roleOfType: Record<string, ContractParty['role']> = { gy: 'joint', dl: 'agent' };

/** What is not entered yet counts as nothing. */
function cents(entered: unknown) {
  // An undefined term becomes NaN and then 0, and so does text that is no number.
  const amount = Number(entered) || 0;
  // Zero goes round isAmount, so that a draft can be read before its amounts are filled in.
  return amount === 0 || isAmount(amount) ? centsOf(amount) : fail('请正确填写租金和代理费');
}

/**
 * The fallback covers a stored JSON null; text that is not JSON throws.
 */
const valuesOf = ({ value }: RentContractRecord): Record<string, unknown> => JSON.parse(value) ?? {};

/** What the terms of a draft mean for the contract itself. */
export function factsOfDraft(record: RentContractRecord): Pick<Contract, 'parties' | 'price' | 'fee' | 'mode'> {
  const { baseInfo, customersSealer, customersBuyer } = record.contractBase;
  // The people stand in the template's own lists as well.
  const { p2: _owners, p3: _tenants, ...terms } = valuesOf(record);
  const values = termsEntered(terms);
  const partiesOf = (side: ContractParty['side'], people: RentContractCustomer[]) =>
    people.map(termsEntered).map(
      ({ name, phone, type }): ContractParty => ({
        side,
        role: entryOf(roleOfType, type),
        name: nameEntered(name),
        phone: textEntered(phone),
      }),
    );
  // Rent and fees are read from the keys under which recordOf writes them. Any contractMode other
  // than 2, a missing one too, counts as 1.
  return {
    parties: [...partiesOf('owner', customersSealer), ...partiesOf('customer', customersBuyer)],
    price: cents(values.c4_1),
    fee: { owner: cents(values.c6_1), customer: cents(values.c6_4) },
    mode: Number(baseInfo.contractMode) === 2 ? 2 : 1,
  };
}

/** Somebody of whom a contract that was entered elsewhere tells name and number alone. */
function personOf({ name, phone, role }: ContractParty, address: string): RentContractCustomer {
  // Seeded with the phone number, because recordOf composes the record anew at each call and the
  // same person must come out with the same birthday and card number.
  const random = seeded(Number(phone.slice(-7)));
  // Months count from 0 here, and stopping at day 28 keeps the date valid in every month.
  const birthday = dayjs(new Date(random.int(1962, 2000), random.int(0, 11), random.int(1, 28)));
  // The form of address in the name decides; a number is drawn just for names that tell nothing.
  const isWoman = /女士|阿姨/.test(name) || (!name.includes('先生') && random.chance(0.5));
  // Three digits, the last of them odd for a man and even for a woman, as on Chinese identity
  // cards: 47, 3 and a man give 470 + 6 + 1 = 477. With six digits before the birthday and one at
  // the end, the card number has eighteen.
  const order = random.int(10, 99) * 10 + random.int(0, 4) * 2 + (isWoman ? 0 : 1);
  return {
    name,
    enName: '/',
    sex: isWoman ? '女' : '男',
    nationality: '中国',
    birthday: birthday.format(DATE),
    cardType: '身份证',
    cardValue: `320508${birthday.format('YYYYMMDD')}${order}${random.int(0, 9)}`,
    phone,
    email: `${phone}@139.com`,
    address,
    type: role ? typeOfRole[role] : 'ow',
  };
}

/** As contracts name it: some cities are one district there. */
const districtOf = ({ community: { area } }: House, cityCode: string) => {
  const districts = districtsOf(cityCode);
  // recordOf reads the district's name and id unchecked, so a city needs at least one district.
  return districts.find((district) => district.area === area.name) ?? districts[0];
};

/** A rental in the form in which the phone changes it, also one that was entered elsewhere. */
export function recordOf(contract: Contract): RentContractRecord {
  // This is the stored object itself, not a copy: whoever changes it changes the draft.
  if (contract.draft) return contract.draft.record;
  const { id, number, house, customer, agent, parties, price, fee, mode, signMode } = contract;
  const { community, building, unitId, door } = house;
  const { cityCode } = regionOf(community.area.region);
  // Undefined for a city without templates; baseInfo then carries an empty text instead.
  const contractTemplateCode = leaseTemplates[cityCode]?.[0].contractTemplateCode;
  const { unit = '' } = building.units.find((each) => each.id === unitId) ?? {};
  const address = `${community.address}${building.index}${unit}${door}室`;
  // The lease starts a week after the contract was created and ends the day before its
  // anniversary: created on 8 May 2026, it runs from 15 May 2026 to 14 May 2027.
  const begin = dayjs(timeOfStep(contract, 'created')).add(7, 'day');
  const sideOf = (side: ContractParty['side']) =>
    parties.filter((party) => party.side === side).map((party) => personOf(party, community.address));
  const district = districtOf(house, cityCode);
  // factsOfDraft depends on c4_1, c6_1 and c6_4, and lastDayOf on c3_1_2, so these keys and the
  // date format have to stay readable there.
  const value = {
    c1_1_1: district.area,
    c1_1_2: address,
    c1_2: String(house.area),
    c1_5: house.propertyOwnerName ?? house.ownerName,
    c1_6: '1',
    c2_1: '居住',
    c2_2: '2',
    c2_3: String(house.rooms * 2),
    c3_1_1: begin.format(DATE),
    c3_1_2: begin.add(1, 'year').subtract(1, 'day').format(DATE),
    c3_2: '房屋打扫干净，水、电、燃气已结清',
    c4_1: String(yuan(price)),
    c4_3: '2',
    c4_4: 1,
    c4_5: 3,
    c4_6: '每期首日前七日内',
    c4_7: String(yuan(price)),
    c5_3: 'A,B,E,F,I',
    c6_1: String(yuan(fee.owner)),
    c6_3: '2',
    c6_4: String(yuan(fee.customer)),
    c6_6: '2',
    c9_1: '30',
    c9_2: '1',
    c10_1: '1',
    c10_2: '1',
    c10_3: '1',
  };
  return {
    type: cityCode,
    value: JSON.stringify(value),
    contractBase: {
      contractTemplateCode,
      baseInfo: {
        businessType: 1,
        cityType: cityCode,
        contractId: id,
        contractNo: number,
        contractType: 2,
        houseId: house.id,
        houseCode: house.code,
        customerId: customer.id,
        traderId: agent.id,
        area: district.area,
        areaId: district.id,
        operateType: 1,
        contractMode: mode,
        contractSignMode: signMode,
        contractTemplateCode: contractTemplateCode ?? '',
      },
      expandInfo: {
        contractPrice: value.c4_1,
        ownerPrice: value.c6_1,
        customerPrice: value.c6_4,
        contractAddress: district.area + address,
      },
      customersSealer: sideOf('owner'),
      customersBuyer: sideOf('customer'),
    },
  };
}

/** As its terms say, "2027年05月14日"; nothing where they name none. */
export function lastDayOf(contract: Contract) {
  // The digits are picked out as 2027, 05 and 14; a term without digits leaves all three
  // undefined.
  const [year, month, day] = String(valuesOf(recordOf(contract)).c3_1_2).match(/\d+/g) ?? [];
  // An invalid date has the value NaN, which becomes undefined here. A valid one gives the start
  // of that day in local time.
  return dayjs(`${year}-${month}-${day}`).valueOf() || undefined;
}

export const templateCodeOf = (contract: Contract) => recordOf(contract).contractBase.contractTemplateCode;

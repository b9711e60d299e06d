/*
 * Checks the rules for the people of a contract: which fault is named first in each mode, that
 * parties survive the way into a draft and back, and when the owner is filled in as lessor.
 */
import type { RentContractCustomer } from '@/services/onlineSignRecords';
import { newContract } from './newContract';
import { customerInfoField, faultOfParties, type Parties, partiesOf, withOwner, withParties } from './parties';

/**
 * The blanks around the name are meant: they have to pass the check, which trims, and still be
 * stored as typed.
 */
const person: RentContractCustomer = {
  ...customerInfoField,
  name: ' 张建国 ',
  sex: '男',
  birthday: '1992年03月04日',
  cardType: '身份证',
  cardValue: '1',
  phone: '1',
  email: '1',
  address: '1',
};
/**
 * Without a fault in either mode; the empty agent lists show that agents are not required.
 */
const whole: Parties = { lessorInfos: [person], lessorAgentInfos: [], tenantryInfo: [person], tenantryAgentInfo: [] };
const blank = newContract({ houseId: '1' }, false);

// Each row replaces some lists of the faultless parties. A blank inside a name is a fault, a
// second lessor is called 共同出租方, and mode 2 does not ask for birthday or email.
test.each<[string | undefined, 1 | 2, Partial<Parties>]>([
  [undefined, 1, {}],
  ['请输入出租方姓名', 1, { lessorInfos: [{ ...person, name: ' ' }] }],
  ['出租方姓名错误，请输入中文', 1, { lessorInfos: [{ ...person, name: '张 建国' }] }],
  ['请输入共同出租方姓名', 1, { lessorInfos: [person, { ...customerInfoField, type: 'gy' }] }],
  ['请选择出租方代理人证件', 1, { lessorAgentInfos: [{ ...person, cardType: '' }] }],
  ['请选择承租方出生日期', 1, { tenantryInfo: [person, { ...person, birthday: '' }] }],
  [undefined, 2, { tenantryInfo: [{ ...person, birthday: '', email: '' }] }],
  ['请输入承租方代理人通讯地址', 2, { tenantryAgentInfo: [{ ...person, address: '' }] }],
])('says %s in mode %i', (fault, mode, changed) => {
  expect(faultOfParties({ ...whole, ...changed }, mode)).toBe(fault);
});

test('parties come back from the contract, whose other values stay', () => {
  const parties = {
    ...whole,
    lessorInfos: [person, { ...person, type: 'gy' }],
    tenantryAgentInfo: [{ ...person, type: 'dl' }],
  };
  // The values c4_1 and unknown stand for terms that withParties must not drop.
  const draft = withParties({ ...blank, value: { c4_1: '3000', unknown: 7 } }, parties);
  expect(partiesOf(draft)).toEqual(parties);
  expect(draft.value).toMatchObject({ c4_1: '3000', unknown: 7, p2: [{ p2_1: ' 张建国 ' }, { p2_11: 'gy' }] });
  expect(draft.value.p3).toEqual([
    expect.objectContaining({ p3_10: '1', p3_11: 'ow' }),
    expect.objectContaining({ p3_11: 'dl' }),
  ]);
});

test('the owner fills in for a lessor of whom nothing is known', () => {
  const begun = partiesOf(blank);
  expect(withOwner(begun, '王女士').lessorInfos).toEqual([{ ...customerInfoField, name: '王女士' }]);
  const typed = { ...begun, lessorInfos: [{ ...customerInfoField, phone: '138' }] };
  // The very same object has to come back, not an equal copy.
  expect(withOwner(typed, '王女士')).toBe(typed);
});

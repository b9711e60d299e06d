/*
 * Checks how the people of a contract are grouped, who is chosen at first, who cannot be
 * deselected and when the contract can be sent. Party codes go through signatoryGroups, and the
 * later tests hand its groups on to the choosing functions.
 */
import { canReceive, chosenAtFirst, isFixed, signatoryGroups, toggled } from './signatoryGroups';

const person = (cusType: number, more = {}) => ({
  cusType,
  cusName: `p${cusType}`,
  cusTel: '',
  cusTypeDesc: '',
  cusGroup: '',
  exist: 1,
  ...more,
});
const shown = (codes: number[], isRental: boolean) =>
  signatoryGroups(
    codes.map((code) => person(code)),
    isRental,
  ).map(({ title, people }) => [title, ...people.map(({ cusType, customType }) => `${cusType} ${customType}`)]);

test('the parties of a sale stand in their groups, under the names of the signing service', () => {
  // 100 comes out first although it is passed last: the main pair follows the party codes, while
  // people within the other groups keep the order passed in.
  expect(shown([122, 112, 102, 101, 117, 107, 108, 100], false)).toEqual([
    ['', '100 lessor', '101 tenantry'],
    ['共有人', '107 tenantry', '108 tenantry'],
    ['出卖方代理人', '117 tenantry'],
    ['共同买受人', '102 lessor'],
    ['买受方代理人', '112 lessor'],
  ]);
});

test('so do those of a rental', () => {
  expect(shown([1, 2, 3, 8, 13, 18], true)).toEqual([
    ['', '2 lessor', '1 tenantry'],
    ['共同出租方', '8 lessor'],
    ['出租方代理人', '18 lessor'],
    ['房屋承租方', '3 tenantry'],
    ['承租方代理人', '13 tenantry'],
  ]);
});

test('agents are chosen when they are wanted, and hold nobody up who does not choose them', () => {
  const groups = signatoryGroups([person(100), person(101), person(112, { exist: 0 })], false);
  const chosen = chosenAtFirst(groups);
  // Groups without people are left out, so the agents stand right behind the main parties.
  const agent = groups[1].people[0];
  expect(canReceive(chosen)).toBe(true);
  expect(canReceive(toggled(chosen, agent))).toBe(false);
  // The spread makes a new object: the agent is found again by content, not by identity.
  expect(toggled(toggled(chosen, agent), { ...agent })).toEqual(chosen);
});

test('nobody is deselected who must sign', () => {
  const joint = [person(107, { cusGroup: '共有人' }), person(108, { cusGroup: '其他' }), person(112)];
  const fixedOf = (isRental: boolean, people: ReturnType<typeof person>[]) =>
    signatoryGroups(people, isRental).map((group) => group.people.map((each) => isFixed(each, group, isRental)));
  // 100 alone still gives two fixed places, as an empty one is filled in for 101. 108 is free
  // because of its cusGroup, though it shares a group with 107.
  expect(fixedOf(false, [person(100), ...joint])).toEqual([[true, true], [true, false], [false]]);
  expect(fixedOf(true, [person(2), person(3), person(13)])).toEqual([[true, true], [true], [false]]);
});

test('nothing is sent while a main party is missing', () => {
  // The place filled in for 101 has `exist` 0, which is enough to hold back the whole contract.
  expect(canReceive(chosenAtFirst(signatoryGroups([person(100)], false)))).toBe(false);
});

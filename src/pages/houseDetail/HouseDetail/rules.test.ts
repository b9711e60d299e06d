/*
 * Checks relationTo, which works out what a user is to a house and which buttons are closed to
 * him. Each row of the table gives a record, a role and the flags expected to be true; the last
 * test covers ids of different types.
 */
import type { HouseDetailRecord, HouseStatusCode } from '@/services/houseRecords';
import { relationTo } from './rules';

/**
 * Passed for role A only; the other roles get an empty object.
 */
const inStore = { homeModulesfunctionButtonListinformationDisk: true };
/**
 * Names are compared as an ordered list, so they must stand in the order in which relationTo
 * returns its flags.
 */
const ofMaintainer = ['houseDetailButton', 'uselessHouseButton', 'baseInformaButton', 'changePriceButton'];

const [ON_MARKET, IN_SIGNING]: HouseStatusCode[] = [0, 3];

// The last three rows differ in one point each: baseInformaButton joins the closed ones when
// protectPermissionTag is false or the status is 3.
test.each<[string, HouseDetailRecord, string, string[], HouseStatusCode?]>([
  ['the maintainer', { maintainerId: 'me' }, 'A', ['becomeMaintainerButton']],
  ['a colleague', { maintainerId: 'you' }, 'A', ofMaintainer],
  [
    'the administrator',
    { maintainerId: 'you' },
    'SA',
    ['houseDetailButton', 'baseInformaButton', 'changePriceButton', 'becomeMaintainerButton'],
  ],
  ['a photographer, of a house without maintainer', {}, 'SK', [...ofMaintainer, 'becomeMaintainerButton']],
  [
    'an agent, of a house without maintainer',
    {},
    'A',
    ['houseDetailButton', 'uselessHouseButton', 'changePriceButton'],
  ],
  ['an agent, of a protected one', { protectPermissionTag: false }, 'A', ofMaintainer],
  ['an agent, of one in signing', {}, 'A', ofMaintainer, IN_SIGNING],
])('%s finds what is not his closed', (_, record, role, closed, status = ON_MARKET) => {
  // These two are taken out because they describe the relation and close no button; what remains
  // is flags only.
  const { isMaintainer, isFree, ...flags } = relationTo(record, status, 'me', role, role === 'A' ? inStore : {});
  expect(isMaintainer).toBe(record.maintainerId === 'me');
  expect(Object.entries(flags).flatMap(([name, isClosed]) => (isClosed ? [name] : []))).toEqual(closed);
});

// The cast lets the number 7 in where the type asks for a string, to be matched with the user id
// '7'.
test('the maintainer keeps what is his where ids come as numbers', () =>
  expect(relationTo({ maintainerId: 7 as unknown as string }, ON_MARKET, '7', 'A', inStore).isMaintainer).toBe(true));

import { relationTo } from './rules';

const inStore = { homeModulesfunctionButtonListinformationDisk: true };
const ofMaintainer = ['houseDetailButton', 'uselessHouseButton', 'baseInformaButton', 'changePriceButton'];

test.each<[string, string | undefined, string, string[]]>([
  ['the maintainer', 'me', 'A', ['becomeMaintainerButton']],
  ['a colleague', 'you', 'A', ofMaintainer],
  [
    'the administrator',
    'you',
    'SA',
    ['houseDetailButton', 'baseInformaButton', 'changePriceButton', 'becomeMaintainerButton'],
  ],
  ['a photographer, of a house without maintainer', undefined, 'SK', [...ofMaintainer, 'becomeMaintainerButton']],
  [
    'anybody, of a house without maintainer',
    undefined,
    'A',
    ['houseDetailButton', 'uselessHouseButton', 'changePriceButton'],
  ],
])('%s finds what is not his closed', (_, maintainerId, role, closed) => {
  const { isMaintainer, ...flags } = relationTo({ maintainerId }, 'me', role, role === 'A' ? inStore : {});
  expect(isMaintainer).toBe(maintainerId === 'me');
  expect(Object.entries(flags).flatMap(([name, isClosed]) => (isClosed ? [name] : []))).toEqual(closed);
});

test('the maintainer keeps what is his where ids come as numbers', () =>
  expect(relationTo({ maintainerId: 7 as unknown as string }, '7', 'A', inStore).isMaintainer).toBe(true));

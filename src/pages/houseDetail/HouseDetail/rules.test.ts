import { relationTo } from './rules';

test.each<[string, string | undefined, string, string[]]>([
  ['the maintainer', 'me', 'A', []],
  ['a colleague', 'you', 'A', ['houseDetailButton', 'uselessHouseButton', 'baseInformaButton', 'changePriceButton']],
  ['the administrator', 'you', 'SA', ['houseDetailButton', 'baseInformaButton', 'changePriceButton']],
  [
    'anybody, of a house without maintainer',
    undefined,
    'A',
    ['houseDetailButton', 'uselessHouseButton', 'changePriceButton'],
  ],
])('%s finds what is not his closed', (_, maintainerId, role, closed) => {
  const { isMaintainer, ...flags } = relationTo({ maintainerId }, 'me', role);
  expect(isMaintainer).toBe(maintainerId === 'me');
  expect(Object.entries(flags).flatMap(([name, isClosed]) => (isClosed ? [name] : []))).toEqual(closed);
});

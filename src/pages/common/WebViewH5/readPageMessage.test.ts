/*
 * Pins down what `readPageMessage` passes on from a web page and what it turns away.
 */
import { readPageMessage } from './readPageMessage';

const read = (value: unknown) => readPageMessage({ data: JSON.stringify(value), title: '网页' });

test('a page names a screen, its title and a house, and nothing else gets through', () => {
  // `token` here and `reset` below must vanish, and `houseType` has to come out as `houseKind`.
  const para = { title: '房源', houseId: 123, houseType: 1, token: 'x' };
  expect(read({ routeName: 'HouseDetail', para, reset: true })).toEqual({
    routeName: 'HouseDetail',
    title: '房源',
    params: { houseId: 123, houseKind: 1 },
  });
});

test('without values the screen opens empty, and the title is the page’s own', () => {
  const empty = { routeName: 'RootPage', title: '网页', params: { houseId: undefined, houseKind: undefined } };
  expect(read({ routeName: 'RootPage' })).toEqual(empty);
  expect(read({ routeName: 'RootPage', para: null })).toEqual(empty);
});

// Valid JSON is not enough: null, a number and an array are refused too.
test.each(['hello', '', 'null', '7', '[1]'])('a message %p is none of ours', (data) =>
  expect(readPageMessage({ data, title: '网页' })).toBeUndefined(),
);

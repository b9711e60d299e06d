/*
 * Checks how a message's stored strings become a subject or a link, and which screen each of them
 * opens. Navigation is replaced by spies that push name and parameters into one array, so a case
 * can also prove that nothing was opened.
 */
import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { jumpLinkOf, openHouse, openJumpLink, subjectOf } from './messageLinks';

const opened: unknown[] = [];

beforeEach(() => {
  // Emptied in place, because the spies and the tests share this one array.
  opened.length = 0;
  jest.spyOn(NavigationService, 'goPage').mockImplementation((params, name) => opened.push([name, params]));
  jest.spyOn(NavigationService, 'openUniApp').mockImplementation((name, options) => opened.push([name, options]));
  // Comes back as `userId` in the options of the mini-program case below.
  AppStorage.save('publicId', 'p');
});

const message = { id: '1', title: '实勘完成', createTime: '' };

// `houseCode` wins over `houseNo` when both are there. An array, broken JSON and a missing string
// all end as an empty number. `toEqual` ignores undefined properties, so the absent id and type
// need not be listed.
test.each([
  ['{"houseNo":"A1","houseCode":"B2","houseId":7,"houseType":0}', { houseNo: 'B2', houseId: 7, houseType: 0 }],
  ['{"houseNo":"A1"}', { houseNo: 'A1' }],
  ['[1]', { houseNo: '' }],
  ['{half', { houseNo: '' }],
  [undefined, { houseNo: '' }],
])('a message with %p is about %p', (params, subject) => {
  expect(subjectOf({ ...message, params })).toEqual(subject);
});

// The type may be the number 0 or the string "0". An empty type stops HouseDetail, whereas
// NewHouseDetail needs only an id, and an unknown router opens nothing.
test.each<[string | undefined, object, unknown[]]>([
  ['HouseDetail', { houseId: 7, houseType: 0 }, [['HouseDetail', { id: 7, kind: 'PreOwnedList', fromMessage: 1 }]]],
  ['HouseDetail', { houseId: 7, houseType: '0' }, [['HouseDetail', { id: 7, kind: 'PreOwnedList', fromMessage: 1 }]]],
  ['HouseDetail', { houseId: 7, houseType: 1 }, [['HouseDetail', { id: 7, kind: 'RentList', fromMessage: 1 }]]],
  ['HouseDetail', { houseId: 7, houseType: '' }, []],
  ['DiskDataDetail', { houseId: 7, houseType: 0 }, [['DiskDataDetail', { id: 7, detailKind: 1 }]]],
  ['DiskDataDetail', { houseId: 7, houseType: 1 }, [['DiskDataDetail', { id: 7, detailKind: 0 }]]],
  ['NewHouseDetail', { houseId: 7 }, [['NewHouseDetail', { id: 7 }]]],
  ['NewHouseDetail', {}, []],
  ['Contract', { houseId: 7, houseType: 0 }, []],
])('%p with %p opens %p', (router, subject, screens) => {
  openHouse(router, { houseNo: 'A1', ...subject });
  expect(opened).toEqual(screens);
});

// Values are encoded in the query, so "a b" turns into "a%20b". The path in front of the question
// mark keeps its slash, while the same key inside the query has it encoded.
test.each([
  [
    '{"pageName":"DAVIR","para":{"routerKey":"room","id":"a b"}}',
    [['AnchorHome', { routerKey: 'room', urlParams: 'routerKey=room&id=a%20b' }]],
  ],
  [
    '{"pageName":"PQOA","para":{"routerKey":"pages/x","id":3}}',
    [['oa-mini', { params: { path: 'pages/x?routerKey=pages%2Fx&id=3' }, extraPros: { userId: 'p' } }]],
  ],
  ['{"pageName":"PQOA"}', []],
])('the link %p opens %p', (path, screens) => {
  const link = jumpLinkOf({ ...message, path });
  if (link) openJumpLink(link);
  // A link without `para` is still a link, although opening it does nothing.
  expect(link).toBeDefined();
  expect(opened).toEqual(screens);
});

// An empty string, broken JSON, a bare JSON string and an unknown page name are all refused.
test.each(['', '{half', '"DAVIR"', '{"pageName":"Other","para":{"routerKey":"x"}}'])('%p is no link', (path) => {
  expect(jumpLinkOf({ ...message, path })).toBeUndefined();
});

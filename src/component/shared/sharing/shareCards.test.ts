/*
 * Checks the request for a code and the mini-program card that shareCards builds, down to the
 * order of the parameters in the scene and the path.
 */
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { codeRequest, miniProgramCard, type ShareKind } from './shareCards';

// Both builders read the agent and the city from AppStorage when they are called, so these must be
// there first.
beforeAll(() => {
  AppStorage.save('Id', 'u1');
  AppStorage.save('regionCode', '320500');
});

// A sale on a sheet carries no `agentId` while a project does, because only the project has
// `namesAgent`. Shop 0 still appears as `shopId=0`: what is filtered is the finished text, not the
// number.
test.each<[ShareKind, 'poster' | 'sheet', boolean, string]>([
  ['sale', 'sheet', false, 'houseId=7&cityCode=320500&refid=100000012'],
  ['rent', 'sheet', true, 'houseId=7&shopId=0&cityCode=320500'],
  ['sale', 'poster', false, 'houseId=7&agentId=u1&cityCode=320500&refid=100000012'],
  ['rent', 'poster', true, 'houseId=7&shopId=0&agentId=u1&cityCode=320500'],
  ['project', 'sheet', false, 'houseId=7&agentId=u1&cityCode=320500&refid=100000012'],
])('the code of a house (%s) on a %s, from the web shop: %p', (kind, place, isFromShop, scene) => {
  expect(codeRequest({ kind, id: '7', shopId: 0, isFromShop }, place === 'poster')).toEqual({
    page: 'pages/share/index',
    targetPage: `/pages/content/${{ sale: 'trade', rent: 'rent', project: 'new' }[kind]}_house/index`,
    width: place === 'poster' ? 447 : 200,
    scene,
    type: isFromShop ? 2 : 1,
  });
});

test('a card leads into the shop it was opened from; only what is missing is replaced', () => {
  const shared = { kind: 'sale', id: '7', shopId: 's1', isFromShop: true } as const;
  // The empty title stays because `??` replaces only null and undefined.
  expect(miniProgramCard({ name: '', picture: '/img/1' }, shared)).toMatchObject({
    title: '',
    description: '房源详情',
    userName: config.miniPrograms.webShop,
    path: '/pages/content/trade_house/index?houseId=7&shopId=s1&agentId=u1&cityCode=320500',
    thumbImageUrl: `/img/1${config.IMAGE_SMALL}`,
  });
  // Outside the shop `shopId` is dropped from the path although `shared` still holds one.
  expect(miniProgramCard({}, { ...shared, isFromShop: false })).toMatchObject({
    title: 'Pelqo找房',
    userName: config.miniPrograms.main,
    path: '/pages/content/trade_house/index?houseId=7&agentId=u1&cityCode=320500',
    thumbImageUrl: config.houseThumbnail,
  });
});

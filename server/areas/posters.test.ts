/*
 * Checks the poster calls on a shared `World`: ids for recommended houses, visitors of the lucky
 * charm, and the pictures of the calendar. The pictures are really drawn with `drawPicture`, so an
 * address that leads to nothing makes a test fail.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { CalendarEntry, LuckyCharmLogRow, MaterialItem } from '@/services/postersService';
import { answersOf } from '../answersOf';
import { drawPicture } from '../pictures/index';
import { addVisit } from '../world/luckyCharm';
import { World } from '../world/world';
import { postersArea } from './posters';

const world = new World();
const [agent, colleague] = ['luyuan', 'jiangxin'].map((name) => world.account(name)!);
const answer = answersOf(world, postersArea);

test('each recommendation of up to five houses for sale gets an id of its own', () => {
  const idsOf = (kind: 'trade' | 'rent') => world.housesOf(kind, 'sz').map(({ id }) => id);
  const recommend = (ids: string[], user = agent) =>
    answer<string>(DEFAULT_API.POST_POSTER_PUSH_ID, { user, body: { houseId: ids.join(',') } });
  const houses = idsOf('trade');
  // The same five houses are sent twice, so the id cannot be derived from the houses.
  expect(recommend(houses.slice(0, 5))).not.toBe(recommend(houses.slice(0, 5)));
  expect(() => recommend(houses.slice(0, 6))).toThrow('房源不存在');
  expect(() => recommend(idsOf('rent').slice(0, 1))).toThrow('房源不存在');
  // An empty list is sent as an empty text, which splits into one empty id and is refused as an
  // unknown house.
  expect(() => recommend([])).toThrow('房源不存在');
  // Takes one right away on a copy of the agent, so the account in the world keeps it for the
  // other tests.
  const { houseModulesPosterPushRoom: _right, ...authenticate } = agent.posts[0].authenticate;
  expect(() => recommend(houses.slice(0, 1), { ...agent, posts: [{ ...agent.posts[0], authenticate }] })).toThrow(
    '暂无权限',
  );
});

test('an agent learns of his own visitors alone, whomever he asks for', () => {
  addVisit(world, colleague, { nickname: '只属于同事', mobile: '13900000000' });
  // The body names the colleague whoever asks; the answer must follow the signed-in user instead.
  const body = { page: 1, size: 100, agentId: colleague.id };
  const visitors = (user: typeof agent) =>
    answer<PagedListReply<LuckyCharmLogRow>>(BFF_API.GET_LUCKY_CHARM_LOG, { user, body }).data ?? [];
  const names = (user: typeof agent) => visitors(user).map(({ nickname }) => nickname);
  // The visit just added is expected at the top.
  expect(names(colleague)[0]).toBe('只属于同事');
  expect(names(agent)).not.toContain('只属于同事');
  expect(answer(BFF_API.GET_LUCKY_CHARM_INVITE_USER_NUMS, { user: agent, body })).toEqual({
    num: visitors(agent).length,
  });
});

test('every day of the calendar has posters, all of which can be drawn', () => {
  // Cuts the picture's name out of the address and decodes it, undoing what the area did when it
  // built the address.
  const pictureAt = (address = '') => drawPicture(decodeURIComponent(address.split('/img/')[1]));
  for (const type of [1, 2]) {
    const days = answer<PagedListReply<CalendarEntry>>(DEFAULT_API.POST_MATERIAL_CALENDARLIST, {
      user: agent,
      body: { page: 1, size: 50, type },
    });
    // Makes sure that the loop below has days to check.
    expect(days.totalRecords).toBeGreaterThan(20);
    for (const { calendarDate, imageUrl } of days.data ?? []) {
      const { data } = answer<PagedListReply<MaterialItem>>(DEFAULT_API.POST_MATERIAL_LIST, {
        user: agent,
        body: { page: 1, size: 20, isDelete: 0, calendarTime: calendarDate },
      });
      // The date stands in the array so that a failure shows which day lacks a picture.
      expect([calendarDate, pictureAt(imageUrl), pictureAt(data?.[0]?.imageUrl)]).not.toContain(undefined);
    }
  }
  // A name becomes part of a drawing.
  expect(drawPicture('dayCard-<image/>')).toBeUndefined();
});

/*
 * Checks communities across the community, estate and house areas, which are served together
 * because the same facts appear in each. The tests cover who may be an expert of a community,
 * whether prices and counts agree between screens, and how a house moves from offer to deal or
 * data bank. Some changes go through the routes and others straight into the shared world, and the
 * replies are read afresh after each.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import type { ExpertCommunityItem, SalesControlChartData } from '@/services/communityRecords';
import type { EstateDetails } from '@/services/estateService';
import type { DealSummary, EstateDeal } from '@/services/houseEstateService';
import { answersOf } from '../answersOf';
import type { Call } from '../area';
import { dropIntoBank } from '../world/dataBank';
import { HOUSE_STATUS, type HouseKind } from '../world/houses';
import { type Account, postOf } from '../world/people';
import { World } from '../world/world';
import { communityArea } from './community';
import { estateArea } from './estate';
import { houseArea } from './house';

const world = new World();
const [luyuan, colleague, stranger, photographer] = ['luyuan', 'xujianing', 'jiangxin', 'zouyi'].map(
  (name) => world.account(name)!,
);
const answer = answersOf(world, communityArea, estateArea, houseArea);

const ask = <T>(path: string, user: Account, call: Partial<Call>) => answer<T>(path, { user, ...call });
/**
 * A size of 1000 is meant to bring the whole list in one page.
 */
const list = (user: Account, body: object) =>
  ask<{ data: ExpertCommunityItem[] }>(DEFAULT_API.GET_COMMUNITY_LIST, user, { body: { size: 1000, ...body } }).data;
const mine = (user: Account) => list(user, { isMyEstate: true }).map(({ id }) => id);
/**
 * The reply is a code: '0' for a claim that holds, '1' for a community that is full, '5' for an
 * expert who has his five. Only a missing permission throws.
 */
const claim = (user: Account, id: string) => ask<string>(BFF_API.GET_COMMUNITY_SAVE, user, { query: { id } });
/**
 * Despite its name, `estateExpertId` is given the community's id here, the same one that `claim`
 * sends.
 */
const giveUp = (user: Account, estateExpertId: string) =>
  ask(BFF_API.GET_COMMUNITY_CANCEL, user, { query: { estateExpertId } });
const detailsOf = (id: string) => ask<EstateDetails>(DEFAULT_API.HOUSE_ESTATE_Details, luyuan, { id });

test('a community takes three experts and an expert five communities, and everybody sees who they are', () => {
  const another = world.account('qiansiyu')!;
  // Drops the claims these users hold from the start, so that each begins with five places to
  // fill.
  for (const user of [luyuan, colleague, stranger, another]) for (const id of mine(user)) giveUp(user, id);
  // Communities without any expert, so that the three places of the first are open.
  const free = list(luyuan, {})
    .map(({ id }) => id)
    .filter((id) => !detailsOf(id).estateSpecialist?.length);
  const [first, ...others] = free;

  expect([luyuan, colleague, stranger].map((user) => claim(user, first))).toEqual(['0', '0', '0']);
  // Claiming again succeeds without taking a second place: the next line still finds three names,
  // in the order of their claims.
  expect(claim(luyuan, first)).toBe('0');
  expect(detailsOf(first).estateSpecialist?.map(({ userName }) => userName)).toEqual(['陆远', '许佳宁', '蒋欣']);
  expect(claim(another, first)).toBe('1');
  expect(list(another, {}).find(({ id }) => id === first)?.status).toBe(3);

  // With the first community he already has one, so four more fit and the fifth of these is
  // refused.
  expect(others.slice(0, 5).map((id) => claim(luyuan, id))).toEqual(['0', '0', '0', '0', '5']);
  expect(mine(luyuan).sort()).toEqual(free.slice(0, 5).sort());
  // Frees a place in the full community, which the user refused above can then take.
  giveUp(luyuan, first);
  expect(claim(another, first)).toBe('0');
  expect(() => claim(photographer, others[9])).toThrow('暂无权限');
});

test('who works in another city now takes up no place as an expert, and claims communities there', () => {
  const { communityExperts, communities, staff } = world;
  const mover = world.account('chenjingyi')!;
  const inCity = (region: string) => [...communities.values()].filter(({ area }) => area.region === region);
  // Claims beyond his limit are refused by a return value, so the loop may run over the whole
  // city.
  for (const community of inCity('sz')) communityExperts.claim(mover, community);
  const [own] = communityExperts.communitiesOf(mover);
  // Fills the community up with whoever can still claim it.
  for (const person of staff) communityExperts.claim(person, own);
  const free = inCity('wx').find((community) => !communityExperts.isFull(community))!;
  // The community in the other city has room; it is his own limit that stops him.
  expect([communityExperts.isFull(own), communityExperts.claim(mover, free)]).toEqual([true, 'expertFull']);

  // Replaces his posts instead of adding one, so that none in the former city is left.
  mover.posts = [postOf({ region: 'wx', roleNum: '040', brandId: '12', storeId: 'store-9' })];
  // His old claims stop counting on both sides: the former community has a place again, and he has
  // room for a new one.
  expect([communityExperts.isFull(own), communityExperts.claim(mover, free)]).toEqual([false, 'claimed']);
  // He is still listed there, but marked as no longer valid.
  expect(detailsOf(own.id).estateSpecialist?.at(-1)).toMatchObject({ userName: mover.name, isValid: false });
});

test('price and counts of a community are the same on every screen and in the lists of its houses', () => {
  for (const row of list(luyuan, {}).slice(0, 30)) {
    // Counts the houses by searching for the community's name, the way the house lists do, to
    // compare with the figures of the other screens.
    const count = (path: string) =>
      ask<{ totalRecords: number }>(path, luyuan, { body: { searchText: row.name, sourceStatus: 0 } }).totalRecords;
    const counts = [count(DEFAULT_API.PREOWNED_LIST), count(DEFAULT_API.RENT_LIST)];
    const market = ask<DealSummary>(BFF_API.GET_DEAL_RECORD_DETAIL, luyuan, { id: row.id });
    const details = detailsOf(row.id);
    expect([row.theSale, row.rentSale]).toEqual(counts);
    expect([market.tradeCount, market.rentCount, market.price]).toEqual([...counts, row.houseAvgPrice]);
    expect([details.theSale, details.rentSale, details.houseAvgPrice]).toEqual([...counts, row.houseAvgPrice]);
  }
});

test('a house that is sold stands in the history and on its door, where its offer stood before', () => {
  // Picks a house the user maintains that is on the market and not protected, so its door can show
  // the offer.
  const isOwn = (kind: HouseKind) =>
    world
      .housesOf(kind, 'sz')
      .find(({ roles, status, isProtected }) => roles.maintainer === luyuan.id && status === 0 && !isProtected)!;
  const house = isOwn('trade');
  const { community, building, unitId, door } = house;
  // The brand defaults to that of the user's first post; another brand's chart is refused further
  // down.
  const chart = (user = luyuan, brandId = user.posts[0].brandId) =>
    ask<SalesControlChartData>(DEFAULT_API.GET_ESTATE_SALES_CONTROL_CHART_DATA, user, {
      body: { estateId: community.id, blockIdList: [building.id], brandId },
    });
  // Searches unit, floor and door in a fresh chart on each call, so it shows the state after the
  // latest change.
  const doorNow = () =>
    chart()
      .unitVOList?.find((unit) => unit.unitId === unitId)
      ?.floorList?.flatMap(({ houseList = [] }) => houseList)
      .find(({ doorPlate }) => doorPlate === door);
  const deals = (tabIndex: number) =>
    ask<{ data: EstateDeal[] }>(BFF_API.POST_DEAL_LIST, luyuan, {
      body: { estateId: community.id, tabIndex, size: 999 },
    }).data.map(({ id }) => id);

  expect(doorNow()?.status).toBe(HOUSE_STATUS.onMarket);
  // Taken before the sale, since the counts below are compared with it.
  const before = chart();
  house.status = HOUSE_STATUS.dealt;
  // The deal belongs to the first tab, for sales, and must not turn up in the second.
  expect(deals(0)).toContain(house.id);
  expect(deals(1)).not.toContain(house.id);
  expect(doorNow()).toMatchObject({ status: HOUSE_STATUS.dealt, type: 0 });
  // One offer fewer and one sale of the own brand more: the house moves between the counts.
  expect(chart()).toMatchObject({ validNum: before.validNum! - 1, ownTradeNum: before.ownTradeNum! + 1 });
  expect(() => chart(luyuan, '12')).toThrow('暂无权限');

  // Puts the house back on the market, so that the suspended door below comes from the data bank
  // and not from the deal.
  house.status = HOUSE_STATUS.onMarket;
  dropIntoBank(world, house, 1);
  expect(doorNow()).toMatchObject({ status: HOUSE_STATUS.suspended, type: 0 });
  // The door shows the house as suspended for 1, but not for 3.
  dropIntoBank(world, house, 3);
  expect(doorNow()?.status).not.toBe(HOUSE_STATUS.suspended);
});

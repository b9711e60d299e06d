/*
 * Checks the list and map searches against one world that all the tests share. For single filters,
 * the expected houses are picked by plain predicates over the stored records, then compared with
 * what the query returns. `find` fixes kind, user and region, and the last test moves the same
 * user to another city. A change made to the world in one test would show in those after it.
 */
import { houseListFilterEnum, houseRoles } from './houseFilters';
import {
  findCommunities,
  findHouses,
  findProjects,
  type HouseQuery,
  houseMarkers,
  type ProjectQuery,
} from './houseQueries';
import { HOUSE_STATUS, type House } from './houses';
import { takePost } from './people';
import { World } from './world';

const world = new World();
const user = takePost(world.people[0]);
const asker = { user, follows: world.follows(user.id), region: 'sz' };
const find = (query: HouseQuery) => findHouses(world, 'trade', query, asker);

test.each<[string, HouseQuery, (house: House) => boolean]>([
  ['a price range with both ends', { priceStart: '300', priceEnd: '500' }, ({ price }) => price >= 300 && price <= 500],
  ['an open range', { areaStart: '200', areaEnd: '' }, ({ area }) => area >= 200],
  ['a code of 0', { decorationState: 0 }, ({ decoration }) => decoration === 0],
  ['a tag', { tags: [10] }, ({ tags }) => tags.includes(10)],
  [
    'a station',
    { subwayLineName: '1号线', subwaySiteName: '乐桥' },
    ({ community }) =>
      community.stations.some((near) => near.subwayLineName === '1号线' && near.subwaySiteName === '乐桥'),
  ],
  ['houses the user looks after', { roleType: '1' }, ({ roles }) => roles.maintainer === user.id],
  ['houses on the market', { houseStatus: 4 }, ({ status }) => status === 0],
  [
    'two filters at once',
    { cityAreaId: 320571, roomStart: 3, roomEnd: 3 },
    ({ community, rooms }) => community.area.name === '工业园区' && rooms === 3,
  ],
])('finds all houses of %s and no others', (_, query, fits) => {
  const expected = world.housesOf('trade', 'sz').filter(fits);
  const found = find(query);
  // Without a match in the world, a filter that drops everything would pass the checks below.
  expect(expected.length).toBeGreaterThan(0);
  // Equal length and a fit for each house found together prove the same set, as long as no house
  // is returned twice.
  expect(found).toHaveLength(expected.length);
  expect(found.every(fits)).toBe(true);
});

test('every option that the filters offer finds something', () => {
  const { value: statuses } = houseListFilterEnum.HouseStatus;
  const { value: surveys } = houseListFilterEnum.surveyStatusForPreOwned;
  // Survey options 0 and 1 ask whether a survey can be booked, while 2 asks for pictures that
  // exist, so one list of options feeds two fields.
  const queries: HouseQuery[] = [
    ...statuses.map(({ status }) => ({ houseStatus: status })),
    ...surveys.map(({ status }) => (Number(status) < 2 ? { hasSurveyClaim: status } : { hasSurvey: status === 2 })),
    ...houseListFilterEnum.tagFilterData.value.map(({ tag }) => ({ tags: [Number(tag)] })),
    ...houseListFilterEnum.priceData.value,
    ...houseListFilterEnum.areaData.value,
    ...houseListFilterEnum.roomsData.value,
    ...houseListFilterEnum.HousingUse.value.map(({ status }) => ({ usage: status })),
    ...houseRoles.trade.map(({ roleType }) => ({ roleType })),
  ];
  expect(queries.filter((query) => !find(query).length)).toEqual([]);
  // Suspended ones are in the data bank.
  expect(find({ houseStatus: HOUSE_STATUS.suspended })).toEqual([]);

  const projects: ProjectQuery[] = [
    ...houseListFilterEnum.newPriceData.value,
    ...houseListFilterEnum.newRoomsData.value.map(({ roomStart }) => ({ room: roomStart })),
    ...houseListFilterEnum.newSourceStatusData.value.map(({ status }) => ({ sourceStatus: status })),
    ...houseListFilterEnum.newShowType.value.map(({ status }) => ({ isShowOutSide: status })),
  ];
  expect(projects.filter((query) => !findProjects(world, query, asker).length)).toEqual([]);
});

test('sorts both ways', () => {
  const prices = (order: string) => find({ orderBy: { type: 'salePrice', order } }).map(({ price }) => price);
  // Prices are compared, not houses: the sort is stable, so houses of equal price keep their order
  // in both directions and would not mirror each other.
  expect(prices('asc')).toEqual(prices('desc').reverse());
  // Two directions swapped with each other would still mirror, so one end is pinned to the
  // minimum.
  expect(prices('asc')[0]).toBe(Math.min(...prices('desc')));
});

test('the map shows what lies in sight, counted as the list counts it', () => {
  const community = [...world.communities.values()].find(
    ({ id }) => find({ estateId: id, houseStatus: 4 }).length > 5,
  )!;
  // A millionth of a degree is about a tenth of a metre, so the box closes tightly around this
  // community's point.
  const corner = (step: number) => ({
    latitude: community.latitude + step,
    longitude: community.longitude + step,
  });
  const markers = houseMarkers(
    world,
    'trade',
    { searchType: 3, geoPointDTOList: [corner(-1e-6), corner(1e-6)] },
    asker,
  );
  // The marker query sets no status, so the count to match is the one without `houseStatus`, not
  // the one that chose the community.
  expect(markers.map(({ id, num }) => [id, num])).toEqual([[community.id, find({ estateId: community.id }).length]]);
});

test('a door is offered once for sale and once for rent, as the same home', () => {
  const doors = new Map<string, House[]>();
  for (const house of world.houses.values()) {
    if (house.status === HOUSE_STATUS.dealt || house.bank) continue;
    doors.set(house.doorId, [...(doors.get(house.doorId) ?? []), house]);
  }
  const shared = [...doors.values()].filter(({ length }) => length > 1);
  expect(shared.length).toBeGreaterThan(0);
  // Fewer kinds than houses at a door means that one kind is offered twice. With two kinds this
  // also caps a door at two houses, so the next line need compare just the first pair.
  expect(shared.filter((houses) => new Set(houses.map(({ kind }) => kind)).size < houses.length)).toEqual([]);
  expect(shared.filter(([one, other]) => one.area !== other.area || one.rooms !== other.rooms)).toEqual([]);
});

test('each city has houses, projects and communities of its own', () => {
  const inWuxi = { ...asker, region: 'wx' };
  const areas = [
    ...findHouses(world, 'trade', {}, inWuxi).map(({ community }) => community.area),
    ...findProjects(world, {}, inWuxi).map(({ area }) => area),
    ...findCommunities(world, 'wx', '').map(({ community }) => community.area),
  ];
  // Equal sets check both ways: a district of another city would be one too many, and a district
  // found in none of the three lists would be missing.
  expect(new Set(areas.map(({ name }) => name))).toEqual(new Set(['梁溪区', '滨湖区', '新吴区', '锡山区', '惠山区']));
});

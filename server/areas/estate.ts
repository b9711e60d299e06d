/*
 * Answers the requests that lead from a community to its buildings, units, floors and doors, along
 * with community searches, floor plans and price guidance. Handlers first resolve the id they were
 * sent through communityOf or buildingOf, which stop the request with a refusal when nothing is
 * found, so the code after them can rely on a real object. The two searches work on the region of
 * the call and reply in pages.
 */
import { DEFAULT_API } from '@/core/api';
import { type Area, fail, type Paged, pageOf } from '../area';
import { fileAt } from '../fileAddress';
import { doorsOf } from '../world/communities';
import { planChoicesOf } from '../world/communityFacts';
import { findCommunities } from '../world/houseQueries';
import type { World } from '../world/world';
import { communityDetails } from './communityRecord';

/**
 * The id is made a string first, because the map is keyed by strings and a number would find
 * nothing.
 */
const communityOf = (world: World, id: string) => world.communities.get(String(id)) ?? fail('小区不存在');

/** Ids of buildings and units begin with their community's. */
function buildingOf(world: World, id: string) {
  // Only the first two parts count, so the id of a building and that of one of its units lead to
  // the same building: 'c7-2' and 'c7-2-1' both give 'c7-2'.
  const [communityId, building] = String(id).split('-');
  return (
    world.communities.get(communityId)?.buildings.find((each) => each.id === `${communityId}-${building}`) ??
    fail('楼栋不存在')
  );
}

const floorNumbers = (floors: number) => Array.from({ length: floors }, (_, index) => index + 1);

/** Communities with their buildings, units, floors and doors. */
export const estateArea: Area = ({ get, post }) => {
  get(DEFAULT_API.HOUSE_ESTATE_Details, (call) => communityDetails(communityOf(call.world, call.id), call));

  post<Paged & { estateName?: string }>(DEFAULT_API.HOUSE_SEARCH_ESTATE_NAME, ({ body, world, region }) => {
    return pageOf(
      findCommunities(world, region, body.estateName ?? ''),
      body,
      ({ community, tradeHouseNum, rentHouseNum }) => ({
        id: community.id,
        name: community.name,
        countryName: community.area.name,
        tradeName: community.tradeArea.name,
        tradeAveragePrice: community.tradeAveragePrice,
        rentAveragePrice: community.rentAveragePrice,
        tradeHouseNum,
        rentHouseNum,
      }),
    );
  });

  // The name is taken out of the body so that only the paging goes on to pageOf. Matching is done
  // here and not in findCommunities, because the text may also stand in the area or trade area. A
  // blank name matches everything, as every string includes the empty one.
  post<Paged & { name?: string }>(DEFAULT_API.POST_ESTATE_LIST, ({ body: { name = '', ...paging }, world, region }) => {
    const text = name.trim();
    const found = findCommunities(world, region, '').filter(({ community }) =>
      [community.name, community.area.name, community.tradeArea.name].some((each) => each.includes(text)),
    );
    return pageOf(found, paging, ({ community }) => ({
      id: community.id,
      name: community.name,
      county: community.area.name,
      tradeName: community.tradeArea.name,
    }));
  });

  post<{ estateId: string; roomCount?: string }>(DEFAULT_API.GET_HOUSETYPE, (call) => {
    const { estateId, roomCount } = call.body;
    // An empty or absent room count becomes undefined, meaning no choice; Number('') would turn it
    // into 0 rooms.
    const plans = planChoicesOf(communityOf(call.world, estateId), roomCount ? Number(roomCount) : undefined);
    return plans.map((plan) => ({ id: plan, img: fileAt(call, plan) }));
  });

  post<{ estateId: string; area?: string }>(DEFAULT_API.PREOWNED_PRICE_GUIDANCE, ({ body, world }) => {
    // Worth in units of 10,000 yuan: 90 square metres at 30,000 each are 270, which gives a range
    // from 248.4 to 291.6.
    const worth = (communityOf(world, body.estateId).tradeAveragePrice * Number(body.area)) / 10_000;
    return { minPrice: worth * 0.92, maxPrice: worth * 1.08 };
  });

  get(DEFAULT_API.HOUSE_SEARCH_ESTATE_BLOCK, ({ id, world }) =>
    communityOf(world, id).buildings.map((building) => ({ id: building.id, index: building.index })),
  );

  post<{ estateId: string; blockId?: string | null }>(DEFAULT_API.HOUSE_SEARCH_ESTATE_FLOOR, ({ body, world }) => {
    if (body.blockId) return floorNumbers(buildingOf(world, body.blockId).floors);
    // Without a chosen building the list reaches as high as the tallest one, so buildings of 6 and
    // 18 floors give 1 to 18.
    return floorNumbers(Math.max(...communityOf(world, body.estateId).buildings.map(({ floors }) => floors)));
  });

  get(DEFAULT_API.GET_ESTATE_CELL_LIST, ({ id, world }) => buildingOf(world, id).units);

  // One address serves two questions: with the unit alone it lists the floors of the building,
  // with a floor as second id the doors on it.
  get(DEFAULT_API.GET_ESTATE_FLOOR_LIST, ({ ids: [unitId, floor], world }) => {
    const building = buildingOf(world, unitId);
    return floor === undefined ? floorNumbers(building.floors) : doorsOf(building, unitId, Number(floor));
  });
};

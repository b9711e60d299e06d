/*
 * Answers what a house page shows of its neighbourhood: the deal price of the community, its
 * schools, and the places nearby. Ids are resolved against the shared world first, and an unknown
 * one is refused before anything is computed. The two requests for nearby places share placeOf and
 * placesAround; one flattens the result by distance, the other hands it on as it is.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import type { DealRecordInfo, EstateRound, SchoolDetailRecord } from '@/services/houseEstateService';
import { type Area, fail } from '../area';
import { fileAt } from '../fileAddress';
import { dealPrice, dealsOf } from '../world/deals';
import { schoolFacts } from '../world/schoolDetails';
import { placesAround, placeTypes } from '../world/surroundings';
import type { World } from '../world/world';

const COMMUNITY = 2;
const NEW_HOME = 3;

const communityOf = ({ communities }: World, id: unknown) => communities.get(String(id)) ?? fail('小区不存在');

/** Where a house, a community or a project stands. */
function placeOf(world: World, id: string, houseType: unknown) {
  // The same id can mean a community, a project or a house, and the type decides where it is
  // looked up. Whatever is neither 2 nor 3, a missing type too, is taken as a house, which stands
  // where its community stands.
  if (Number(houseType) === COMMUNITY) return communityOf(world, id);
  const place = Number(houseType) === NEW_HOME ? world.projects.get(id) : world.houses.get(id)?.community;
  return place ?? fail('房源不存在');
}

const signed = (change: number) => `${change.toFixed(2)}%`;

/** What lies around a house: deals and schools of its community, and the places nearby. */
export const houseEstateArea: Area = ({ get, post, world }) => {
  get(BFF_API.GET_DEAL_RECIRD_INFO, ({ id }): DealRecordInfo => {
    const community = communityOf(world, id);
    const { price, change } = dealPrice(dealsOf(world, community), Date.now());
    return { estateName: community.name, price, mom: change === undefined ? undefined : signed(change) };
  });

  get(DEFAULT_API.ESTATE_SCHOOLS, ({ id }) =>
    communityOf(world, id).schools.map((school) => ({
      schoolId: school.id,
      schoolName: school.schoolName,
      schoolPeriodName: school.schoolPeriodTextList.join('、'),
    })),
  );
  get(DEFAULT_API.SCHOOL_DETAIL, (call): SchoolDetailRecord => {
    const school = world.schools.find(({ id }) => id === call.id) ?? fail('学校不存在');
    return { ...schoolFacts(school), imagesList: [1, 2, 3].map((view) => fileAt(call, `aerial-${school.id}${view}`)) };
  });

  get(DEFAULT_API.POI_FATHER_TYPE, () => placeTypes);
  post<{ id: string; houseType: number }>(DEFAULT_API.ESTATE_ROUND, ({ body }): EstateRound => {
    const place = placeOf(world, String(body.id), body.houseType);
    // All kinds under one code become a single list, nearest first: distances 300 and 900 of one
    // kind and 500 of another give 300, 500, 900. The sort works on the new array from flatMap, so
    // the lists of placesAround keep their order.
    const places = Object.entries(placesAround(world, place.area.region, place)).map(([code, kinds]) => [
      code,
      kinds.flatMap(({ roundList }) => roundList).sort((one, other) => one.distance - other.distance),
    ]);
    return Object.fromEntries(places);
  });
  post<{ id: string }>(DEFAULT_API.ESTATE_ROUND_DETAIL, ({ body, query }) => {
    const place = placeOf(world, String(body.id), query.houseType);
    return placesAround(world, place.area.region, place);
  });
};

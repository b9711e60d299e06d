/*
 * Serves the lists of houses and projects, the map, the keyword searches behind their filters, and
 * what a user follows or has visited. A list request first passes the check of its right, then
 * goes with its asker to a query of the world, and the result is paged into rows. Following and
 * visiting write to the sets kept for the user, which askerOf hands to later queries, so a change
 * shows in the next list.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { entryOf } from '../entryOf';
import { need } from '../rights';
import { featureLabels, houseRoles } from '../world/houseFilters';
import {
  findCommunities,
  findHouses,
  findProjects,
  type HouseQuery,
  houseMarkers,
  type MapQuery,
  type ProjectQuery,
  projectMarkers,
} from '../world/houseQueries';
import type { HouseKind } from '../world/houses';
import { storeIn } from '../world/organization';
import { projectLevels, projectTags } from '../world/projects';
import { regionOf } from '../world/regions';
import { houseRow, projectRow } from './houseRows';

interface Keyword extends Paged {
  searchText?: string;
  houseType?: HouseKind;
}

/**
 * The keys are also the kinds the map and the house search accept: a kind without an entry here is
 * refused as unknown.
 */
const rightOf = {
  trade: 'houseModulespreownedHouse',
  rent: 'houseModulesrentHouse',
  new: 'houseModulesnewHouse',
} as const;

/**
 * Gathers what a query needs to know about who asks. The follows are read at each request, so
 * filters on followed houses see the latest state.
 */
const askerOf = ({ user, world, region }: Pick<Call, 'user' | 'world' | 'region'>) => ({
  user,
  follows: world.follows(user.id),
  region,
});

/** The house lists, their searches and the map. */
export const houseArea: Area = ({ get, post }) => {
  // Makes one handler for each kind, so the sale and rent lists differ only in the right they need
  // and the houses they search.
  const listOf = (kind: HouseKind) => (call: Call<HouseQuery & Paged>) => {
    need(call.user, rightOf[kind]);
    const houses = findHouses(call.world, kind, call.body, askerOf(call));
    return pageOf(houses, call.body, (house) => houseRow(house, call));
  };
  post(DEFAULT_API.PREOWNED_LIST, listOf('trade'));
  post(DEFAULT_API.RENT_LIST, listOf('rent'));

  post<ProjectQuery & Paged>(DEFAULT_API.NEW_ES_LIST, (call) => {
    need(call.user, rightOf.new);
    const projects = findProjects(call.world, call.body, askerOf(call));
    return pageOf(projects, call.body, (project) => projectRow(project, call));
  });

  post<HouseQuery & ProjectQuery & MapQuery>(DEFAULT_API.MAP_HOUSE, (call) => {
    // The kind comes from the address and the cast checks nothing. The lookup in the next line is
    // what refuses an unknown one, so it must stay ahead of the queries.
    const kind = call.id as keyof typeof rightOf;
    need(call.user, entryOf(rightOf, kind) ?? fail('房源类型不存在'));
    return kind === 'new'
      ? projectMarkers(call.world, call.body, askerOf(call))
      : houseMarkers(call.world, kind, call.body, askerOf(call));
  });

  post<Keyword>(DEFAULT_API.HOUSE_SEARCH_KEYWORD_ESTATE, ({ body, world, region }) => {
    const found = findCommunities(world, region, body.searchText ?? '');
    return pageOf(found, body, ({ community, tradeHouseNum, rentHouseNum }) => ({
      id: community.id,
      name: community.name,
      countyName: community.area.name,
      tradeName: community.tradeArea.name,
      description: body.houseType === 'rent' ? `在租${rentHouseNum}套` : `在售${tradeHouseNum}套`,
    }));
  });

  post<Keyword>(DEFAULT_API.HOUSE_SEARCH_KEYWORD_AGENT, ({ body, world, region }) => {
    // Fetched once for the whole answer and then counted for each person shown. Only houses of the
    // kind asked for in this region count, so somebody maintaining three of them reads 维护3套.
    const houses = world.housesOf(body.houseType ?? 'trade', region);
    const found = world.staff.filter(
      (person) => storeIn(person, region) && person.name.includes(body.searchText ?? ''),
    );
    return pageOf(found, body, (person) => ({
      name: person.name,
      storeName: storeIn(person, region)?.name ?? '',
      description: `维护${houses.filter((house) => house.roles.maintainer === person.id).length}套`,
    }));
  });

  post<Keyword>(DEFAULT_API.HOUSE_SEARCH_KEYWORD_HOUSE, ({ body, user, world, region }) => {
    // Without a houseType the search is for houses on sale, and needs the right for those.
    need(user, entryOf(rightOf, body.houseType ?? 'trade') ?? fail('房源类型不存在'));
    // Lets a code typed in small letters find one stored in capitals.
    const text = (body.searchText ?? '').toUpperCase();
    const found = world
      .housesOf(body.houseType ?? 'trade', region)
      .filter(({ code, community }) => code.includes(text) || community.name.includes(text));
    // The unit follows the kind: a price of 320 reads 320万 for a sale and 320元/月 for a rent.
    return pageOf(found, body, ({ community, code, kind, price }) => ({
      name: community.name,
      houseCode: code,
      description: kind === 'trade' ? `${price}万` : `${price}元/月`,
    }));
  });

  post<Keyword>(DEFAULT_API.HOUSE_SEARCH_KEYWORD_SCHOOL, ({ body, world, region }) =>
    pageOf(
      world.schools.filter((school) => school.region === region && school.schoolName.includes(body.searchText ?? '')),
      body,
    ),
  );

  // Only "1" means rent here; any other value, or none, gives the labels for sale. The role list
  // below counts differently.
  get(DEFAULT_API.HOUSE_FEATURE_LABEL_LIST, ({ query }) => ({
    data: featureLabels[query.houseType === '1' ? 'rent' : 'trade'].map(({ id, title }) => ({ id, title })),
  }));

  // Both kinds go into one list, told apart by houseType: the index plus one, so 1 for trade and 2
  // for rent. Swapping the two names would swap the numbers.
  post<Paged>(DEFAULT_API.HOUSE_ROLE_LIST, ({ body }) =>
    pageOf(
      (['trade', 'rent'] as const).flatMap((kind, index) =>
        houseRoles[kind].map(({ roleType, roleName }) => ({
          roleType,
          roleName,
          houseType: index + 1,
          isCompute: true,
        })),
      ),
      body,
    ),
  );

  get(DEFAULT_API.HOUSE_UNION_STATUS, ({ id, world }) => entryOf(world.houseSwitches, id) ?? false);

  // The answer is text holding JSON, not an object, because the value is already turned into a
  // string here.
  get(DEFAULT_API.SYS_CONFIG_TO_JSON, ({ region }) => {
    const { cityName: name, cityCode: code, latitude, longitude } = regionOf(region);
    return JSON.stringify({ name, code, latitude, longitude });
  });

  post<{ houseId: string }>(DEFAULT_API.HOUSE_LIST_VISITED, ({ body, user, world }) => {
    world.follows(user.id).visitedHouses.add(String(body.houseId));
  });

  // States the wanted result rather than toggling, so repeating a request changes nothing. It
  // alters the set it is given, which has to be the one kept for the user.
  const follow = (followed: Set<string>, id: string, flag: boolean) => {
    if (flag) followed.add(id);
    else followed.delete(id);
  };

  post<{ houseId: string; follow: boolean }>(DEFAULT_API.HOUSE_FOLLOW, ({ body, user, world }) => {
    const house = world.houses.get(String(body.houseId)) ?? fail('房源不存在');
    follow(world.follows(user.id).houses, house.id, body.follow);
  });

  post<{ estateId: string; follow: boolean }>(DEFAULT_API.HOUSE_ESTATE_FOLLOW, ({ body, user, world }) => {
    const community = world.communities.get(String(body.estateId)) ?? fail('小区不存在');
    follow(world.follows(user.id).communities, community.id, body.follow);
  });

  get(BFF_API.NEW_HOUSE_TAG_LIST, ({ query, world }) => {
    // Without a houseId every tag is listed. With one, only the tags of that project are, and an
    // unknown project is refused instead of being treated as no choice.
    const project = query.houseId ? (world.projects.get(query.houseId) ?? fail('楼盘不存在')) : undefined;
    return projectTags.filter(({ tag }) => !project || project.tags.includes(tag));
  });

  post<Paged>(DEFAULT_API.NEW_HOUSE_ESTATE_LEVEL_LIST, ({ body }) => pageOf(projectLevels, body));

  /** What is asked for most: communities for the house kinds 1 and 2, projects for 3. */
  get(BFF_API.GET_HOUSE_HOT_ESTATE, ({ query, user, world, region }) => {
    // Nothing is sorted here, so the order in which the two queries return their finds decides
    // which eight are named.
    if (query.houseType === '3') {
      return findProjects(world, { isShowOutSide: true }, askerOf({ user, world, region }))
        .slice(0, 8)
        .map(({ id, name }) => ({ id, name }));
    }
    return findCommunities(world, region, '')
      .slice(0, 8)
      .map(({ community }) => ({
        id: community.id,
        name: community.name,
        countryName: community.area.name,
        tradeName: community.tradeArea.name,
      }));
  });
};

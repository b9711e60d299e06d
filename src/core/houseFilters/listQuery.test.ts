/*
 * Checks the requests built from applied filter fields, above all how an unset filter is
 * expressed: as null, as false or by a missing key. `toMatchObject` compares just the keys named
 * in a case, so absence needs its own `not.toHaveProperty`.
 */
import {
  getFilterRequestPara,
  houseListQuery,
  mapListQuery,
  newHouseListQuery,
  searchHouseQuery,
  searchNewHouseQuery,
} from './listQuery';
import type { FilterFields } from './sections';

// A 0 is a real code for the survey and the tag, so neither may collapse to null. `RoleHouseRange`
// tells true from 1, which a loose comparison would merge.
test.each<[FilterFields, object]>([
  [{ SurveyStatusFilter: 0 }, { hasSurveyClaim: 0, hasSurvey: null }],
  [{ SurveyStatusFilter: 2 }, { hasSurveyClaim: null, hasSurvey: true }],
  [{ SurveyStatusFilter: 3 }, { hasSurveyClaim: null, hasSurvey: false }],
  [{ SurveyStatusFilter: null }, { hasSurveyClaim: null, hasSurvey: null }],
  [{ FollowHouseTypeFilter: 2 }, { followEstate: true, followHouse: false }],
  [{ RoleHouseRange: true }, { isUnion: false, isStoreGroup: true, isStoreMaintain: false }],
  [{ RoleHouseRange: 1 }, { isUnion: 1, isStoreGroup: null, isStoreMaintain: false }],
  [{ RoleHouseRange: 2 }, { isUnion: false, isStoreGroup: null, isStoreMaintain: true }],
  [{ TagFilter: 0 }, { tags: [0] }],
  [{ MetroLineNameUsed: '不限' }, { subwayLineName: null, tags: null, schoolIds: null, orderBy: null }],
  [
    { SchoolObjUsed: { id: 5, name: 'x' }, HousingUse: 1 },
    { schoolIds: [5], usage: 1 },
  ],
  [{ AddressObjUsed: { blockId: 'b', doorNo: '301' } }, { blockId: 'b', doorNumber: '301', cellId: null }],
])('%p asks the second-hand list for %p', (fields, query) => expect(houseListQuery(fields, 0)).toMatchObject(query));

test('an emptied room count is left out, and no tags are null', () => {
  const query = newHouseListQuery({ RoomStart: '', TagType: [], FollowStatus: false, ShowOutside: true });
  expect(query).not.toHaveProperty('room');
  expect(query).toMatchObject({ tagType: null, attentionStatus: null, isShowOutSide: true });
});

test('a search asks for a community or a keyword, new homes always for the keyword', () => {
  // An empty `EstateID` counts as no community, so the keyword is sent even when it is empty
  // itself.
  expect(searchHouseQuery({ EstateID: 'e' }, '湖', 1)).not.toHaveProperty('searchText');
  expect(searchHouseQuery({ EstateID: '' }, '', 2)).toMatchObject({ searchText: '', isStoreGroup: false });
  // The search reads `CityAreaId`, whereas the tab's lists read `CityAreaIdUsed`.
  expect(searchNewHouseQuery({ EstateID: 'e', CityAreaId: 7 }, '湖')).toMatchObject({
    searchText: '湖',
    cityAreaId: 7,
  });
  expect(searchNewHouseQuery({ EstateID: 'e' }, '湖')).not.toHaveProperty('estateId');
});

test('the map leaves out what is not chosen, and counts houses of every status', () => {
  // The text '0' stays as a lower bound, since only the number 0 counts as not chosen. The chosen
  // status 1 reaches the list but not the markers, and the role '3' becomes a number for the
  // markers alone.
  const fields = { SourceStatus: 1, PriceStartFilter: '0', PriceEndFilter: '200', Role: '3', EstateID: '' };
  expect(mapListQuery(fields, 0)).toMatchObject({ sourceStatus: 1, priceStart: '0', priceEnd: '200', rentType: null });
  expect(mapListQuery(fields, 0)).not.toHaveProperty('estateId');
  expect(getFilterRequestPara(0, fields)).toMatchObject({ sourceStatus: 0, roleType: 3 });
  // The map passes an empty tag list on as it is, where the new-home list of the tab turns it into
  // null.
  expect(getFilterRequestPara(2, { TagType: [], ShowOutside: true })).toMatchObject({
    tagType: [],
    isShowOutSide: true,
    salePriceRangeList: null,
  });
});

/*
 * Carries filter choices through a full cycle with one small set of option lists. Panel picks
 * become applied values through `appliedOf`, `picksOf` turns those back into picks, and the chips
 * are read from the applied values. Removing a chip yields field changes that are merged over the
 * old fields, after which its text must be gone. The cases lean on the borders between a real 0,
 * an empty text, null and undefined.
 */
import { chipsOf, withoutChip } from './chips';
import { appliedOf, picksOf } from './picks';
import { type FilterFields, type FilterLists, houseTabFilters } from './sections';

const [preOwned, rent, newHome] = houseTabFilters;
const group = (...value: object[]) => ({ value: value as { name?: string }[] });

/**
 * Panels also name lists that are absent here, such as `followHouseType`. Their picks then come
 * back undefined and their applied values fall to the section's neutral one. `surveyStatusForRent`
 * covers a group that has no options.
 */
const lists: FilterLists = {
  sourceStatusData: group({ name: '全部房源', status: 0 }, { name: '成交房源', status: 1 }),
  HouseStatus: group({ name: '全部', status: 0 }, { name: '有效', status: 4 }),
  surveyStatusForRent: {},
  decorateType: group({ name: '简装', value: 0 }, { name: '精装', value: 2 }),
  viewOutSide: group({ name: '全部' }, { name: '外网呈现', status: 1 }),
  roleHouseRangeData: group(
    { name: '不限', value: null },
    { name: '本组角色房源', value: true },
    { name: '房源联卖', value: 1 },
  ),
  rentTagFilterData: group({ name: '随时可看', tag: 7 }),
  priceData: group(
    { name: '100-150万', priceStart: '100', priceEnd: '150' },
    { name: '1000万以上', priceStart: '1000', priceEnd: '' },
  ),
  newRoomsData: group({ name: '2室', roomStart: '2', roomEnd: '2' }),
  newSourceLabelData: group({ name: '近地铁', tag: 1 }, { name: '现房', tag: 2 }, { name: '低密', tag: 3 }),
  newEstateLevel: group({ newHouseLevel: 'A级', newHouseLevelId: 5 }),
  newHouseDirectSigning: group({ name: '直签', value: 1 }),
};

test('a confirmed panel and the next opened one agree', () => {
  const picks = { SourceIndex: 1, DecorateTypeIndex: 0, RoleHouseRangeIndex: 2, PriceStart: '100', PriceEnd: '150' };
  const applied = appliedOf(preOwned, picks, lists);
  // Position 2 of the role range holds the value 1, and position 0 of the decoration holds 0,
  // which has to survive as a choice and not turn into null.
  expect(applied).toMatchObject({ SourceStatus: 1, DecorateTypeFilter: 0, RoleHouseRange: 1, PriceEndFilter: '150' });
  expect(picksOf(preOwned, applied, lists)).toMatchObject(picks);

  // Tags and the grade are held as ids, not positions, so [3, 1] keeps its order and 5 passes
  // through unchanged.
  const homes = { RoomIndex: 0, TagTypeIndex: [3, 1], EstateLevelIndex: 5, DirectSigningIndex: 0 };
  expect(picksOf(newHome, appliedOf(newHome, homes, lists), lists)).toMatchObject(homes);
});

test('nothing chosen applies the values that place no restriction', () => {
  // The first option of `viewOutSide` has no status, which counts as null and so is found at 0.
  // `decorateType` has no such option, hence -1.
  const everything = { SourceIndex: 0, ViewOutSideIndex: 0, RoleHouseRangeIndex: 0, DecorateTypeIndex: -1 };
  expect(picksOf(rent, appliedOf(rent, {}, lists), lists)).toMatchObject(everything);
  expect(appliedOf(rent, { SourceIndex: -1, RoleIndex: '' }, lists)).toMatchObject({
    SourceStatus: 0,
    Role: '',
    DecorateTypeFilter: null,
    TagFilter: undefined,
    PriceStartFilter: '',
  });
  expect(appliedOf(newHome, { EstateLevelIndex: -1, RoomIndex: -1 }, lists)).toMatchObject({
    ShowOutside: true,
    FollowStatus: false,
    EstateLevel: null,
    TagType: [],
    RoomStart: undefined,
  });
});

// Bounds are compared as numbers: as texts, '9' would sort after '10' and be swapped. An empty end
// is not a 0, so '120' stays the start.
test.each([
  ['120', '80', '80', '120'],
  ['9', '10', '9', '10'],
  ['120', '', '120', ''],
])('a range typed from %p to %p applies %p to %p', (start, end, from, to) => {
  const applied = appliedOf(preOwned, { AreaStart: start, AreaEnd: end }, lists);
  expect([applied.AreaStartFilter, applied.AreaEndFilter]).toEqual([from, to]);
});

describe('chips', () => {
  const districts = [{ id: 7, name: '工业园区', children: [{ id: 71, name: '湖西' }] }];
  const sortOptions = [{ key: 'area', value: '面积' }];
  const texts = (sections: typeof preOwned, fields: FilterFields) =>
    chipsOf(fields, { sections, lists, districts, sortOptions }).map(({ key, value }) => `${key} ${value}`);

  test('say what applies, place and sort first', () => {
    // Ids and bounds come as numbers or texts: '7' has to find district 7, and 100 with '150' the
    // preset '100'-'150'. The area has no preset list here, so its text is built from the bound.
    const fields = {
      SourceStatus: 1,
      DecorateTypeFilter: 0,
      PriceStartFilter: 100,
      PriceEndFilter: '150',
      AreaStartFilter: '70',
      AreaEndFilter: '',
      RoleHouseRange: true,
      CityAreaIdUsed: '7',
      TradeAreaIdUsed: 71,
      OrderByType: 'area',
      OrderByOrder: 'desc',
      SearchTextUsed: '湖',
      SchoolObjUsed: { id: 1, name: '星湾学校' },
    };
    expect(texts(preOwned, fields)).toEqual([
      'SearchTextUsed 湖',
      'SchoolObjUsed 星湾学校',
      'CityAreaName 工业园区',
      'TradeAreaName 湖西',
      'OrderByType 面积倒序',
      'PriceStart 100-150万',
      'AreaStart 70m²以上',
      'SourceStatus 成交房源',
      'DecorateTypeFilter 简装',
      'RoleHouseRange 本组角色房源',
    ]);
  });

  test('are absent for neutral values, and for a part without its whole', () => {
    // A trade area needs its city area, a metro stop its line and an order its type. `HouseStatus`
    // 0 differs from the neutral null, yet it is the code of "全部".
    const neutral = {
      ...appliedOf(preOwned, {}, lists),
      TradeAreaIdUsed: 71,
      MetroSiteNameUsed: '星湖街',
      OrderByOrder: 'asc',
      HouseStatus: 0,
    };
    expect(texts(preOwned, neutral)).toEqual([]);
    expect(texts(newHome, appliedOf(newHome, {}, lists))).toEqual([]);
  });

  // The last column is the state that clearing must leave. `TagFilter` has to become undefined,
  // because `houseListQuery` would send null as a tag; a metro line takes its stop along.
  test.each<[string, typeof preOwned, FilterFields, Record<string, unknown>]>([
    ['TagFilter 随时可看', rent, { TagFilter: 7 }, { TagFilter: undefined }],
    ['DirectSigning 直签', newHome, { DirectSigning: 1 }, { DirectSigning: null }],
    ['EstateLevel A级', newHome, { EstateLevel: 5 }, { EstateLevel: null }],
    ['RoomStart 2室', newHome, { RoomStart: '2', RoomEnd: '2' }, { RoomStart: '', RoomEnd: '' }],
    ['MetroLineName 1号线', rent, { MetroLineNameUsed: '1号线' }, { MetroLineNameUsed: '', MetroSiteNameUsed: '' }],
  ])('%s goes by its cross', (text, sections, fields, cleared) => {
    expect(texts(sections, fields)).toEqual([text]);
    const [chip] = chipsOf(fields, { sections, lists, districts, sortOptions });
    const after = { ...fields, ...Object.fromEntries(withoutChip(chip, fields, sections)) };
    expect(after).toMatchObject(cleared);
    expect(texts(sections, after)).toEqual([]);
  });

  test('one of several tags goes, whatever the panel was left with', () => {
    // The panel still holds [3] while [1, 2, 3] applies. Removing tag 2 must start from the
    // applied tags and reset the panel to the same [1, 3].
    const fields = { TagType: [1, 2, 3], TagTypeIndex: [3] };
    const chips = chipsOf(fields, { sections: newHome, lists, districts, sortOptions });
    expect(Object.fromEntries(withoutChip(chips[1], fields, newHome))).toEqual({
      TagType: [1, 3],
      TagTypeIndex: [1, 3],
    });
  });
});

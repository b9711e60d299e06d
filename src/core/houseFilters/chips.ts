/*
 * Turns the filters that apply to a list into chips, and a chip back into the field changes that
 * take its filter off. `chipsOf` reads the applied fields and names their values with the help of
 * the sections, lists and districts; `withoutChip` finds by the chip's `key` what to write. The
 * two must therefore agree on the keys: a range goes by its start bound, a place by a name from
 * `PLACE_CHANGES`, most others by the applied field itself. Neither touches `fields`; the changes
 * are returned for the caller to write.
 */
import { isSameId } from '@/core/utils/isSameId';
import { formatFilterTagsText } from '../utils/filters';
import { boundsOf, presetPosition } from './picks';
import type { FilterFields, FilterLists, FilterSection } from './sections';

/** One filter that applies now, as a chip above the list shows it. */
export interface FilterTag {
  /**
   * Not unique: the tags of one section share it and are told apart by `id`.
   */
  key: string;
  value: string;
  /** The tag's position among the applied tags of new homes. */
  id?: number;
}

/** Fields and the values that take a filter off, in the order they are written. */
export type FieldChanges = [field: string, value: unknown][];

interface Named {
  id: string | number;
  name: string;
}

/** What a row of chips needs besides the panel's own lists. */
export interface ChipSources {
  sections: FilterSection[];
  lists: FilterLists;
  districts: (Named & { children?: Named[] })[];
  sortOptions: { key?: string; value: string }[];
}

/**
 * Zero and false count as given, so a bound of 0 still makes a chip.
 */
const isGiven = (value: unknown) => value !== undefined && value !== null && value !== '';

/** Ids come as numbers or as texts. */
const byId = <T extends Named>(items: T[] | undefined, id: unknown) =>
  isGiven(id) ? items?.find((item) => isSameId(item.id, id as string | number)) : undefined;

function placeChips(fields: FilterFields, districts: ChipSources['districts']): FilterTag[] {
  const district = byId(districts, fields.CityAreaIdUsed);
  // Sought only within the district found above; without a known district there is no chip for a
  // trade area. Likewise a station counts only together with its line.
  const tradeArea = byId(district?.children, fields.TradeAreaIdUsed);
  const line = fields.MetroLineNameUsed;
  const station = isGiven(line) ? fields.MetroSiteNameUsed : undefined;
  const named: [string, unknown][] = [
    ['CityAreaName', district?.name],
    ['TradeAreaName', tradeArea?.name],
    ['MetroLineName', line],
    ['MetroSiteName', station],
  ];
  return named.filter(([, name]) => isGiven(name)).map(([key, name]) => ({ key, value: String(name) }));
}

function sortChip(fields: FilterFields, sortOptions: ChipSources['sortOptions']): FilterTag[] {
  // Without the check of `key`, an option that has none would match a missing `OrderByType` and
  // show a sort nobody chose.
  const option = sortOptions.find(({ key }) => isGiven(key) && key === fields.OrderByType);
  if (!option) return [];
  return [{ key: 'OrderByType', value: option.value + (fields.OrderByOrder === 'desc' ? '倒序' : '正序') }];
}

function sectionChips(section: FilterSection, fields: FilterFields, lists: FilterLists): FilterTag[] {
  const options = section.list ? (lists[section.list]?.value ?? []) : [];
  // No name, no chip: a value that its options do not know is left out where this helper gets the
  // name from them.
  const chip = (key: string, name: unknown): FilterTag[] => (isGiven(name) ? [{ key, value: String(name) }] : []);

  switch (section.type) {
    case 'range': {
      const names = boundsOf(section);
      // The chip's key lacks the suffix of the fields: `PriceStart` stands for `PriceStartFilter`
      // and its end. One given bound is enough.
      const [start, end] = [fields[`${names.start}Filter`], fields[`${names.end}Filter`]];
      if (!isGiven(start) && !isGiven(end)) return [];
      // Where the position points at no option, this is undefined and the bounds themselves are
      // written out with the unit.
      const preset = options[presetPosition(section, lists, start, end)];
      return chip(names.start, preset?.name ?? formatFilterTagsText(start as string, end as string, section.unit));
    }
    case 'rooms':
      return isGiven(fields.RoomStart)
        ? chip('RoomStart', options.find(({ roomStart }) => roomStart === fields.RoomStart)?.name)
        : [];
    case 'atLeast': {
      const least = fields[section.applied];
      return isGiven(least)
        ? chip(section.applied, `${lists[section.list]?.nameCN ?? ''}≥${least}${section.unit}`)
        : [];
    }
    case 'tags':
      // `id` is the position among all applied tags, taken before those without a name drop out.
      // Of three tags whose second is unknown, the chips carry 0 and 2, which is what
      // `withoutChip` needs to remove the right one.
      return ((fields[section.applied] as unknown[] | undefined) ?? []).flatMap((tag, id) =>
        chip(section.applied, options.find((option) => option[section.by ?? 'tag'] === tag)?.name).map((found) => ({
          ...found,
          id,
        })),
      );
    case 'level': {
      const level = fields.EstateLevel;
      if (!isGiven(level) || level === -1) return [];
      const option = options.find(({ newHouseLevelId }) => isSameId(newHouseLevelId as number, level as number));
      return [{ key: 'EstateLevel', value: String(option?.newHouseLevel ?? '') }];
    }
    case 'position': {
      const value = fields[section.applied];
      // The neutral value is also what `withoutChip` writes, so the chip disappears once it is
      // taken off. As 0 counts as given, a section in which it means no filter has to say so.
      if (!isGiven(value) || value === section.neutral || (section.isZeroAll && value === 0)) return [];
      return chip(section.applied, options.find((option) => option[section.by] === value)?.name);
    }
  }
}

const ORDER = [
  ...['Role', 'PriceStart', 'AreaStart', 'RoomStart', 'FloorStart', 'SourceStatus'],
  // of houses
  ...['DecorateTypeFilter', 'SurveyStatusFilter', 'ViewOutSideFilter', 'FollowHouseTypeFilter', 'RoleHouseRange'],
  ...['RentType', 'HouseStatus'],
  // of projects
  ...['ShowOutside', 'TagType', 'FollowStatus', 'EstateLevel'],
];
/**
 * A key that is not listed gets 17, the length, and goes last; the -1 of `indexOf` would put it
 * first. Chips of equal rank keep their order, since the sort is stable.
 */
const rank = ({ key }: FilterTag) => (ORDER.includes(key) ? ORDER.indexOf(key) : ORDER.length);

/** Everything that narrows a list now: keyword, school, place and sort first, then the panel's filters. */
export function chipsOf(fields: FilterFields, { sections, lists, districts, sortOptions }: ChipSources): FilterTag[] {
  // A school that was taken off leaves an empty object behind, so its name decides and not the
  // object.
  const school = (fields.SchoolObjUsed as { name?: string } | undefined)?.name;
  return [
    ...(isGiven(fields.SearchTextUsed) ? [{ key: 'SearchTextUsed', value: String(fields.SearchTextUsed) }] : []),
    ...(school ? [{ key: 'SchoolObjUsed', value: school }] : []),
    ...placeChips(fields, districts),
    ...sortChip(fields, sortOptions),
    ...sections.flatMap((section) => sectionChips(section, fields, lists)).sort((a, b) => rank(a) - rank(b)),
  ];
}

const emptied = (...fields: string[]): FieldChanges => fields.map((field) => [field, '']);

/**
 * Each place is held twice, as picked and, with `Used`, as applied; both go together, or the pick
 * would outlast the chip. A district takes its trade area along and a line its station, but not
 * the other way round.
 */
const PLACE_CHANGES: Record<string, FieldChanges | undefined> = {
  CityAreaName: emptied('TradeAreaId', 'TradeAreaIdUsed', 'CityAreaId', 'CityAreaIdUsed'),
  TradeAreaName: emptied('TradeAreaId', 'TradeAreaIdUsed'),
  MetroLineName: emptied('MetroSiteName', 'MetroSiteNameUsed', 'MetroLineName', 'MetroLineNameUsed'),
  MetroSiteName: emptied('MetroSiteName', 'MetroSiteNameUsed'),
  SchoolObjUsed: [
    ['SchoolObj', {}],
    ['SchoolObjUsed', {}],
  ],
};

/** What the cross of a chip writes. */
export function withoutChip({ key, id }: FilterTag, fields: FilterFields, sections: FilterSection[]): FieldChanges {
  const place = PLACE_CHANGES[key];
  if (place) return place;

  for (const section of sections) {
    if (section.type === 'range' && boundsOf(section).start === key) {
      const { start, end } = boundsOf(section);
      return emptied(`${start}Filter`, `${end}Filter`);
    }
    // The chip is made from `RoomStart` alone, yet the end of the range has to go with it.
    if (section.type === 'rooms' && key === 'RoomStart') return emptied('RoomStart', 'RoomEnd');
    if (section.type === 'atLeast' && key === section.applied) return [[key, null]];
    if (section.type === 'tags' && key === section.applied) {
      // Removes by position and not by value: with id 1, [a, b, c] becomes [a, c]. The filter
      // makes a new array, which is written to the applied field and to the pick alike.
      const tags = ((fields[key] as unknown[] | undefined) ?? []).filter((_, position) => !isSameId(position, id));
      return [
        [key, tags],
        [section.pick, tags],
      ];
    }
    if (section.type === 'level' && key === 'EstateLevel') return [['EstateLevel', null]];
    if (section.type === 'position' && section.applied === key) return [[key, section.neutral]];
  }
  // What no section claims is a field by its own name. For `OrderByType` this suffices: the
  // direction left in `OrderByOrder` makes no chip by itself.
  return emptied(key);
}

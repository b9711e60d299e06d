/*
 * Decides whether the filters of one kind of house count as set, from the fields that the map
 * state holds for that kind.
 */
import { fieldsUnder, type ParaPrefix } from '@/core/houseKinds';
import type { HouseMapState } from '@/store/slices/houseMapReducer';
import { regionText } from './regionRules';

const RANGES = [
  'PriceStartFilter',
  'AreaStartFilter',
  'RoomStartFilter',
  'PriceEndFilter',
  'AreaEndFilter',
  'RoomEndFilter',
];

/** The filters that colour the button; the others narrow quietly. */
const TELLING: Record<ParaPrefix, string[]> = {
  preOwnedPara: [...RANGES, 'SourceStatus', 'TagFilter'],
  rentPara: [...RANGES, 'SourceStatus'],
  newPara: ['PriceStartFilter', 'PriceEndFilter', 'RoomStart', 'SourceStatus', 'FollowStatus', 'EstateLevel'],
};

export function isFilterSet(houseMap: HouseMapState, prefix: ParaPrefix) {
  const fields: Record<string, unknown> = fieldsUnder(prefix, houseMap);
  // Any truthy value counts, so an empty text or 0 leaves a field unset.
  if (TELLING[prefix].some((field) => fields[field])) return true;
  if (prefix !== 'newPara') return fields.Role !== '';
  // New homes also count as filtered when the outside switch is off, a tag is picked or a region
  // has a name.
  return !houseMap.newParaShowOutside || houseMap.newParaTagType.length > 0 || regionText(houseMap) !== '';
}

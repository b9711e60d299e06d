/*
 * Turns a project's record into short texts for its card: an ordered list of chips with the look
 * of each, and a pair of rooms and area. Codes become words through the shared dictionaries.
 */
import { newHouseKeeperTypeString, returnBrandType, showRoomsStr } from '@/core/utils/newHomeDictionaries';
import type { NewHouseListItem } from '@/services/houseRows';

export interface ProjectChip {
  text: string;
  look: 'blue' | 'blueText' | 'light';
}

/** What stands under a project's address: VR tour or brand, kind of property, then its first tags. */
export function projectChips(
  { isVR, brand, housekeeperType, tagList }: NewHouseListItem,
  skipsVrTag = false,
): ProjectChip[] {
  const hasVr = isVR === 1;
  const brandName = returnBrandType(brand);
  // Relies on the dictionary's exact words for no data to tell that the brand is unknown.
  const hasBrand = brandName !== '暂无数据';
  // Cuts first and filters after, so a dropped VR tag isn't replaced by the next one.
  const tags = (tagList ?? [])
    .slice(0, housekeeperType ? 2 : 3)
    .filter(({ tagName }) => !skipsVrTag || tagName !== 'VR房');
  return [
    ...(hasVr ? [{ text: 'VR房', look: 'blue' as const }] : []),
    ...(hasBrand ? [{ text: brandName, look: hasVr ? ('blueText' as const) : ('blue' as const) }] : []),
    { text: newHouseKeeperTypeString(housekeeperType), look: 'light' },
    ...tags.map(({ tagName }) => ({ text: tagName, look: 'light' as const })),
  ];
}

/**
 * An `areaStart` that is missing or 0 gives `noArea`; an undefined `areaEnd` takes the start, so
 * 90 alone reads 90m².
 */
export function roomsAndArea({ roomModelTotal1, areaStart, areaEnd = areaStart }: NewHouseListItem, noArea = '') {
  const rooms = roomModelTotal1 ? showRoomsStr(roomModelTotal1) : '';
  if (!areaStart) return [rooms, noArea];
  return [rooms, `${areaStart === areaEnd ? areaStart : `${areaStart}-${areaEnd}`}m²`];
}

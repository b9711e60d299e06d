/*
 * Picks the card for a house or project chosen on the map. The showType value selects the card,
 * its picture, its height and the page that a press opens. Height is worked out in one exported
 * function, so code that sizes the space around the card can use the same number as the card.
 */
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { photoAddress, watermark } from '@/core/watermark';
import type { HouseListItem, NewHouseListItem } from '@/services/houseRows';
import { FoundHouseCard, FoundProjectCard, foundCardHeight } from './FoundHouseCard';
import { openHouseForRent, openHouseForSale } from './foundHouse';
import { hasLabel, LABEL } from './houseItems';
import { openProject } from './NewHouseCell';

/**
 * A house with the VR label shows its imgUrl, and falls back to the living room photo when that is
 * empty.
 */
const renderPreOwnedItem = (item: HouseListItem, height: number) => (
  <FoundHouseCard
    item={item}
    height={height}
    forSale
    pictureUri={photoAddress((hasLabel(item, LABEL.vr) && item.imgUrl) || item.livingRoomImgId, config.IMAGE_COMMON)}
    onPress={() => openHouseForSale(item)}
  />
);

const renderRentItem = (item: HouseListItem, height: number) => (
  <FoundHouseCard
    item={item}
    height={height}
    forSale={false}
    pictureUri={photoAddress(item.livingRoomImgId, config.IMAGE_COMMON)}
    onPress={() => openHouseForRent(item)}
  />
);

const renderNewItem = (item: NewHouseListItem, height: number) => (
  <FoundProjectCard
    item={item}
    hasGrade={false}
    height={height}
    pictureUri={photoAddress(item.firstImg, watermark.ruze.m)}
    onPress={() => openProject(item)}
  />
);

interface Props {
  item?: HouseListItem | NewHouseListItem;
  /** 0 house for sale, 1 house for rent, any other value a project. */
  showType: number;
}

/**
 * House cards vary in height with their item, while a project card has a fixed 281 units.
 */
export const mapSheetItemHeight = (item: HouseListItem | NewHouseListItem, showType: number) =>
  showType === 0 || showType === 1 ? foundCardHeight(item) : scaleSize(281);

/** A house or project in the sheet over the map. */
export function MapHouseSheetItem({ item, showType }: Props) {
  // The casts below check nothing at run time, so showType has to match the shape of the item.
  if (!item) return null;
  const height = mapSheetItemHeight(item, showType);
  if (showType === 0) return renderPreOwnedItem(item as HouseListItem, height);
  return showType === 1
    ? renderRentItem(item as HouseListItem, height)
    : renderNewItem(item as NewHouseListItem, height);
}

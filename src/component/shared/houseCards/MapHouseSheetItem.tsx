import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { watermark } from '@/core/watermark';
import type { HouseListItem, NewHouseListItem } from '@/services/houseRows';
import { FoundHouseCard, FoundProjectCard } from './FoundHouseCard';
import { openHouseForRent, openHouseForSale } from './foundHouse';
import { hasLabel, isProofRunning, LABEL } from './houseItems';
import { openProject } from './NewHouseCell';

const picture = (id: string | undefined, style: string) => (id ? `${config.getDomain()?.IMG}${id}${style}` : '');

const renderPreOwnedItem = (item: HouseListItem, height: number) => (
  <FoundHouseCard
    item={item}
    height={height}
    forSale
    pictureUri={
      hasLabel(item, LABEL.vr) && item.imgUrl
        ? item.imgUrl + config.IMAGE_COMMON
        : picture(item.livingRoomImgId, config.IMAGE_COMMON)
    }
    onPress={() => openHouseForSale(item)}
  />
);

const renderRentItem = (item: HouseListItem, height: number) => (
  <FoundHouseCard
    item={item}
    height={height}
    forSale={false}
    pictureUri={picture(item.livingRoomImgId, config.IMAGE_COMMON)}
    onPress={() => openHouseForRent(item)}
  />
);

const renderNewItem = (item: NewHouseListItem, height: number) => (
  <FoundProjectCard
    item={item}
    hasGrade={false}
    height={height}
    pictureUri={picture(item.firstImg, watermark.ruze.m)}
    onPress={() => openProject(item)}
  />
);

interface Props {
  item?: HouseListItem | NewHouseListItem;
  /** 0 house for sale, 1 house for rent, any other value a project. */
  showType: number;
}

/** A house whose proof period runs has a line more. */
export const mapSheetItemHeight = (item: HouseListItem | NewHouseListItem, showType: number) => {
  if (showType !== 0 && showType !== 1) return scaleSize(281);
  return scaleSize(isProofRunning(item) ? 302 : 260);
};

/** A house or project in the sheet over the map. */
export function MapHouseSheetItem({ item, showType }: Props) {
  if (!item) return null;
  const height = mapSheetItemHeight(item, showType);
  if (showType === 0) return renderPreOwnedItem(item as HouseListItem, height);
  return showType === 1
    ? renderRentItem(item as HouseListItem, height)
    : renderNewItem(item as NewHouseListItem, height);
}

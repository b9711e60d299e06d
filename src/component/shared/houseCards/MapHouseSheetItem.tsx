import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { watermark } from '@/core/watermark';
import { FoundHouseCard, FoundProjectCard } from './FoundHouseCard';
import { openHouseForRent, openHouseForSale } from './foundHouse';
import { type HouseListItem, hasLabel, LABEL, type NewHouseListItem } from './houseItems';
import { openProject } from './NewHouseCell';

const picture = (id: string | undefined, style: string) => (id ? `${config.getDomain()?.IMG}${id}${style}` : '');

const renderPreOwnedItem = (item: HouseListItem) => (
  <FoundHouseCard
    item={item}
    forSale
    pictureUri={
      hasLabel(item, LABEL.vr) && item.imgUrl
        ? item.imgUrl + config.IMAGE_COMMON
        : picture(item.livingRoomImgId, config.IMAGE_COMMON)
    }
    onPress={() => openHouseForSale(item)}
  />
);

const renderRentItem = (item: HouseListItem) => (
  <FoundHouseCard
    item={item}
    forSale={false}
    pictureUri={picture(item.livingRoomImgId, config.IMAGE_COMMON)}
    onPress={() => openHouseForRent(item)}
  />
);

const renderNewItem = (item: NewHouseListItem) => (
  <FoundProjectCard
    item={item}
    hasGrade={false}
    height={scaleSize(281)}
    pictureUri={picture(item.firstImg, watermark.ruze.m)}
    onPress={() => openProject(item)}
  />
);

interface Props {
  item?: HouseListItem | NewHouseListItem;
  /** 0 house for sale, 1 house for rent, any other value a project. */
  showType: number;
}

/** A house or project in the sheet over the map. */
export function MapHouseSheetItem({ item, showType }: Props) {
  if (!item) return null;
  if (showType === 0) return renderPreOwnedItem(item as HouseListItem);
  return showType === 1 ? renderRentItem(item as HouseListItem) : renderNewItem(item as NewHouseListItem);
}

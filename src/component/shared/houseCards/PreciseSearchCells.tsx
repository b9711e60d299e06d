/*
 * Three list cells for search results: a house for sale, a house to let and a project. Each one
 * chooses the picture, height and press action for a shared card and leaves the drawing to it.
 */
import { memo } from 'react';
import { photoAddress } from '@/core/watermark';
import type { HouseListItem, NewHouseListItem } from '@/services/houseRows';
import { FoundHouseCard, FoundProjectCard, foundCardHeight } from './FoundHouseCard';
import { openHouseForRent, openHouseForSale } from './foundHouse';
import { hasLabel, LABEL } from './houseItems';
import { openProject } from './NewHouseCell';

/**
 * Here memo compares houseData by reference, so a changed house has to arrive as a new object to
 * be redrawn. The VR label decides between imgUrl and the living room photo.
 */
export const PreciseSearchPreOwnedCell = memo(({ houseData }: { houseData: HouseListItem }) => (
  <FoundHouseCard
    item={houseData}
    forSale
    pictureUri={photoAddress(hasLabel(houseData, LABEL.vr) ? houseData.imgUrl : houseData.livingRoomImgId)}
    height={foundCardHeight(houseData)}
    onPress={() => openHouseForSale(houseData)}
  />
));

export const PreciseSearchRentCell = memo(({ houseData }: { houseData: HouseListItem }) => (
  <FoundHouseCard
    item={houseData}
    forSale={false}
    pictureUri={photoAddress(houseData.livingRoomImgId)}
    height={foundCardHeight(houseData)}
    onPress={() => openHouseForRent(houseData)}
  />
));

/**
 * Grade and picture size are left to the defaults of the card and of photoAddress.
 */
export const PreciseSearchNewHouseCell = memo(({ houseData }: { houseData: NewHouseListItem }) => (
  <FoundProjectCard
    item={houseData}
    pictureUri={photoAddress(houseData.firstImg)}
    height={foundCardHeight(houseData)}
    onPress={() => openProject(houseData)}
  />
));

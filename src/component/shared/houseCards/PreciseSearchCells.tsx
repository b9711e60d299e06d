import { memo } from 'react';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import type { HouseListItem, NewHouseListItem } from '@/services/houseRows';
import { FoundHouseCard, FoundProjectCard } from './FoundHouseCard';
import { openHouseForRent, openHouseForSale } from './foundHouse';
import { hasLabel, isProofRunning, LABEL } from './houseItems';
import { openProject } from './NewHouseCell';

export const preciseCellHeight = (item: Pick<HouseListItem, 'houseExpirationTime' | 'currentTime'>) =>
  scaleSize(isProofRunning(item) ? 302 : 260);

const small = (id?: string) => (id ? `${config.getDomain()?.IMG}${id}${config.IMAGE_SMALL}` : '');

const pictureForSale = (house: HouseListItem) =>
  hasLabel(house, LABEL.vr) ? (house.imgUrl ?? '') && house.imgUrl + config.IMAGE_SMALL : small(house.livingRoomImgId);

export const PreciseSearchPreOwnedCell = memo(({ houseData }: { houseData: HouseListItem }) => (
  <FoundHouseCard
    item={houseData}
    forSale
    pictureUri={pictureForSale(houseData)}
    height={preciseCellHeight(houseData)}
    onPress={() => openHouseForSale(houseData)}
  />
));

export const PreciseSearchRentCell = memo(({ houseData }: { houseData: HouseListItem }) => (
  <FoundHouseCard
    item={houseData}
    forSale={false}
    pictureUri={small(houseData.livingRoomImgId)}
    height={preciseCellHeight(houseData)}
    onPress={() => openHouseForRent(houseData)}
  />
));

export const PreciseSearchNewHouseCell = memo(({ houseData }: { houseData: NewHouseListItem }) => (
  <FoundProjectCard
    item={houseData}
    pictureUri={small(houseData.firstImg)}
    height={preciseCellHeight(houseData)}
    onPress={() => openProject(houseData)}
  />
));

/** A house for sale or rent, as every list answers with it. */
export interface HouseListItem {
  id: string;
  houseCode?: string;
  estateId?: string;
  /** Of the community. */
  name: string;
  tags?: (number | string)[];
  /** 1: sold, or rented. */
  status?: number;
  /** 0: newly listed. */
  examineType?: number;
  livingRoomImgId?: string;
  imgUrl?: string;
  houseVideoList?: HouseVideo[];
  roomNum?: number;
  parlorNum?: number;
  bathroomNum?: number;
  kitchenNum?: number;
  area?: number;
  orientation?: string | number[];
  floor?: number | string;
  locationTotalFloor?: number | string;
  /** 1 low, 2 middle, 3 high. */
  floorAttributes?: number;
  locationBuildingNumber?: string;
  locationBuildingCell?: string;
  locationDoorplate?: string;
  /** In 万. */
  salePrice?: number;
  lastSalePrice?: number;
  /** In 元/m². */
  cellPrice?: number;
  /** In 元/月. */
  rentPrice?: number;
  lastRentPrice?: number;
  score?: number;
  houseCharacteristicCore?: string;
  houseExpirationTime?: string;
  currentTime?: string;
  /** The user has opened this house. */
  visited?: boolean;
}

export interface HouseVideo {
  videoThumbUrl?: string;
  videoUrl?: string;
}

/** A new-home project. */
export interface NewHouseListItem {
  id: string;
  newHouseName: string;
  newHouseLevel?: string;
  newHouseLevelDesc?: string;
  warningDesc?: string;
  firstImg?: string;
  isVR?: number;
  houseExpirationTime?: string;
  currentTime?: string;
  houseVideoList?: HouseVideo[];
  projectAddressName?: string;
  tradeAreaName?: string;
  buildingAddress?: string;
  brand?: number;
  housekeeperType?: number;
  tagList?: { tagName: string }[];
  saleStatus?: number;
  salePrice?: number;
  priceTrend?: number;
  roomModelTotal1?: string | number[];
  areaStart?: number;
  areaEnd?: number;
}

/** The rows of each list. */
export interface HouseRows {
  preOwnedRes: HouseListItem;
  rentRes: HouseListItem;
  newRes: NewHouseListItem;
}

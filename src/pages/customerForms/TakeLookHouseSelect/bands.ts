import { lookHouseFilterData } from '@/core/lookHouseFilterData';
import type { TakeLookHouseQuery } from '@/services/customerRecords';

const { priceData, rentPriceData, areaData, roomsData } = lookHouseFilterData;

/** Positions in the tables of bands; a band that was tapped again is none. */
export interface Bands {
  price?: number;
  area?: number;
  rooms?: number;
}

export const NO_LIMIT: Bands = { price: 0, area: 0, rooms: 0 };

export const bandTables = (businessType: number) =>
  [
    { field: 'price', ...(businessType === 0 ? priceData : rentPriceData), nameCN: '价格' },
    { field: 'area', ...areaData },
    { field: 'rooms', ...roomsData },
  ] as const;

/** An open bound goes out as an empty text, both bounds of no band as null. */
export function boundsOf(bands: Bands, businessType: number): Omit<TakeLookHouseQuery, 'tradeId' | 'houseInfo'> {
  const price = (businessType === 0 ? priceData : rentPriceData).value[bands.price ?? -1];
  const area = areaData.value[bands.area ?? -1];
  const rooms = roomsData.value[bands.rooms ?? -1];
  return {
    businessType,
    housePriceStart: price?.priceStart ?? null,
    housePriceEnd: price?.priceEnd ?? null,
    houseAreaStart: area?.areaStart ?? null,
    houseAreaEnd: area?.areaEnd ?? null,
    houseRoomStart: rooms?.roomStart ?? null,
    houseRoomEnd: rooms?.roomEnd ?? null,
  };
}

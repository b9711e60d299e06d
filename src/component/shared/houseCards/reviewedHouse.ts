type Value = string | number | null | undefined;

/** The house that a review is about, whatever its record calls these. */
export interface ReviewedHouse {
  /** Id or address. */
  photo?: string | null;
  name?: string | null;
  code?: string | null;
  /** Rooms, parlours, bathrooms and kitchens, or these in words. */
  rooms?: Value[] | string;
  area?: Value;
  price?: Value;
  priceUnit: string;
}

export const MISSING = '暂无数据';

export const reviewedHouseTexts = ({ name, code, rooms = [], area, price, priceUnit }: ReviewedHouse) => ({
  name: name || MISSING,
  code: code || MISSING,
  rooms: typeof rooms === 'string' ? rooms : rooms[0] || rooms[0] === 0 ? rooms.join('-') : MISSING,
  area: area ? `${area}m²` : MISSING,
  price: price || price === 0 ? `${price}${Number(price) === 0 ? '' : priceUnit}` : MISSING,
});

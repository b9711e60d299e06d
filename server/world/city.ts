/** The public geography of a city: districts with their trade areas, and the metro. Positions as maps here count them. */

export interface Position {
  latitude: number;
  longitude: number;
}

/** Of a record that has more fields. */
export const positionOf = ({ latitude, longitude }: Position): Position => ({ latitude, longitude });

export interface TradeArea extends Position {
  id: string;
  name: string;
  areaId: string;
  /** What a square metre costs in a house of middling age, in 元. */
  cellPrice: number;
}

export interface CityArea extends Position {
  id: string;
  name: string;
  region: string;
  tradeAreas: TradeArea[];
}

interface MetroLine {
  name: string;
  stations: (Position & { id: string; name: string })[];
}

/** A city the network works in, by the short name that requests carry. */
export interface Region extends Position {
  region: string;
  cityCode: string;
  cityName: string;
  pinyin: string;
  provinceName: string;
  areas: CityArea[];
  metroLines: MetroLine[];
}

type Place = readonly [name: string, latitude: number, longitude: number];
export type District = [id: string, ...Place, tradeAreas: (readonly [...Place, cellPrice: number])[]];
export type Lines = Record<string, Place[]>;

export const areasOf = (region: string, districts: District[]): CityArea[] =>
  districts.map(([id, name, latitude, longitude, places]) => ({
    id,
    name,
    region,
    latitude,
    longitude,
    tradeAreas: places.map(([tradeName, tradeLatitude, tradeLongitude, cellPrice], index) => ({
      id: `${id}${String(index + 1).padStart(2, '0')}`,
      name: tradeName,
      latitude: tradeLatitude,
      longitude: tradeLongitude,
      areaId: id,
      cellPrice,
    })),
  }));

export const metroOf = (lines: Lines): MetroLine[] =>
  Object.entries(lines).map(([name, places], line) => ({
    name,
    stations: places.map(([stationName, latitude, longitude], index) => ({
      id: `${(line + 1) * 100 + index + 1}`,
      name: stationName,
      latitude,
      longitude,
    })),
  }));

/** Metres between two places of a city; near enough for what is walked or driven. */
export function distance(one: Position, other: Position) {
  const north = (one.latitude - other.latitude) * 111_000;
  const east = (one.longitude - other.longitude) * 95_000;
  return Math.round(Math.hypot(north, east));
}

/** As signs have it: "唯亭站", and "苏州火车站" as it is. */
export const stationNamed = (name: string) => (name.endsWith('站') ? name : `${name}站`);

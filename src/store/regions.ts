/*
 * Shapes the districts, trade areas and metro data of the service into option lists. The lists
 * offered for choice begin with an entry whose id is '', and `areaWith` treats that id as no
 * district, so the choice of no limit leads to no trade areas but the entry for no limit.
 */
import { AppStorage } from '@/core/AppStorage';
import { isSameId } from '@/core/utils/isSameId';
import { type AreaWithTrades, baseApi, type MetroSite } from '@/services/baseService';

export interface TradeArea {
  id: string | number;
  name: string;
  latitude?: string | number;
  longitude?: string | number;
  /** The district it lies in. */
  cityName?: string;
}

export interface CityArea {
  id: string | number;
  name: string;
  latitude?: string | number;
  longitude?: string | number;
  children?: TradeArea[];
}

export interface MetroOption {
  id: string | number;
  name: string;
  subwaySiteName?: string;
}

/** Districts, trade areas and metro lines as every region panel offers them: "不限" first. */

const NO_PLACE = { name: '不限', id: '', latitude: '', longitude: '' };

const cityAreasOf = (areas: AreaWithTrades[]): CityArea[] =>
  areas.map(({ areaId, areaName, latitude, longitude, tradeAreaList }) => ({
    id: areaId,
    name: areaName,
    latitude,
    longitude,
    children: tradeAreaList,
  }));

/** The districts of the user's city, with their trade areas. */
export const loadCityAreas = async () =>
  cityAreasOf((await baseApi.getAreaAndTrade(String(AppStorage.get('regionCode')))) ?? []);

/**
 * Returns a new array; the loaded districts stay as they were.
 */
export const withNoCityArea = (areas: CityArea[]): CityArea[] => [NO_PLACE, ...areas];

/** Ids come as numbers or as texts. */
export const areaWith = (areas: CityArea[], id: string | number) =>
  id === '' ? undefined : areas.find((area) => isSameId(area.id, id));

/**
 * An unknown district, or one without children, leaves just the "不限" entry. `cityName` is written
 * on that entry too.
 */
export const tradeAreasOf = (areas: CityArea[], id: string | number, cityName: string): TradeArea[] =>
  [NO_PLACE, ...(areaWith(areas, id)?.children ?? [])].map((tradeArea) => ({ ...tradeArea, cityName }));

/**
 * Lines come as bare names, so the position serves as id: ['A', 'B'] get 0 and 1. As 0 is a real
 * line, test for '' and not for a falsy id.
 */
export const metroLinesOf = (names: string[]): MetroOption[] => [
  { id: '', name: '不限' },
  ...names.map((name, id) => ({ id, name })),
];

export const NO_STATION: MetroOption = { id: '', name: '不限', subwaySiteName: '' };

/**
 * `id` and `name` follow the spread, so they win over fields of the same name in the site, whose
 * other fields are kept.
 */
export const metroSitesOf = (sites: MetroSite[]): MetroOption[] => [
  NO_STATION,
  ...sites.map((site) => ({ ...site, id: site.subwaySiteId, name: site.subwaySiteName })),
];

import { isSameId } from '@/core/utils/isSameId';
import type { Coordinate } from '@/device/map';
import type { HouseMapState, MapMetroLine, MapPlace } from '@/store/slices/houseMapReducer';
import { coordinateOf } from './mapRules';

const ANY = '不限';

/** Ids come as numbers or as texts, and the first metro line has the id 0. */
const withId = <T extends { id: string | number }>(items: T[] | undefined, id: string | number) =>
  items?.find((item) => isSameId(item.id, id));

const nameOf = (place?: { name: string }) => (place && place.name !== ANY ? place.name : '');

/** The metro line that is in force, with its stations. */
export const currentMetroLine = ({ screenTypeUsed, metroLineList, metroLineIdUsed }: HouseMapState) =>
  screenTypeUsed === 1 ? withId(metroLineList, metroLineIdUsed) : undefined;

/** The station that is in force; a line can be chosen without one. */
export const currentMetroSite = (houseMap: HouseMapState) =>
  houseMap.screenMetroSiteUsed === ''
    ? undefined
    : withId(currentMetroLine(houseMap)?.children, houseMap.screenMetroSiteUsed);

/** What the filter bar says of the place in force; empty for the whole city. */
export function regionText(houseMap: HouseMapState) {
  if (houseMap.screenTypeUsed === 1) {
    return [nameOf(currentMetroLine(houseMap)), nameOf(currentMetroSite(houseMap))].filter(Boolean).join('-');
  }
  const district = withId(houseMap.cityArea, houseMap.screenCityAreaIdUsed);
  return nameOf(withId(district?.children, houseMap.screenTradeIdUsed)) || nameOf(district);
}

interface RegionView {
  /** None for the whole city, whose middle the screen knows, or for a place that nobody has located. */
  target?: Coordinate;
  zoom: number;
}

/** The map opens with it: all districts of the city's middle are in sight. */
export const OVERVIEW_ZOOM = 10.1;
const PLACE_ZOOM = 15;
const LINE_ZOOM = 11.6;

/** Where the district or trade area that the panel holds lies. */
export function areaView({ tradeArea, screenTradeId }: HouseMapState): RegionView {
  const place = withId(tradeArea, screenTradeId) ?? tradeArea[0];
  const isWholeCity = place.name === ANY && place.parentName === ANY;
  return { target: coordinateOf(place), zoom: isWholeCity ? OVERVIEW_ZOOM : PLACE_ZOOM };
}

/** Where the metro line or station that the panel holds lies; none when there is nothing to show of it. */
export function metroView(line: MapMetroLine | undefined, station: MapPlace | undefined): RegionView | undefined {
  const stations = line?.children ?? [];
  const target = station && coordinateOf(station);
  if (target) return { target, zoom: PLACE_ZOOM };

  const middle = stations[Math.ceil(stations.length / 2)];
  const located = [middle, ...stations].flatMap((place) => (place && coordinateOf(place)) ?? []);
  return located.length ? { target: located[0], zoom: LINE_ZOOM } : undefined;
}

/** What "确定" puts in force, and what the map shows then. */
export function confirmedRegion(houseMap: HouseMapState): { inForce: Partial<HouseMapState>; view: RegionView } {
  if (houseMap.screenType === 0) {
    const inForce = {
      screenTypeUsed: 0,
      screenCityAreaIdUsed: houseMap.screenCityAreaId,
      screenTradeIdUsed: houseMap.screenTradeId,
      metroLineId: '',
      screenMetroSiteId: '',
    };
    return { inForce, view: areaView(houseMap) };
  }
  const line = pickedLine(houseMap);
  const station = withId(line?.children, houseMap.screenMetroSiteId);
  const view = metroView(line, station);
  const inForce = {
    screenTypeUsed: view ? 1 : 0,
    metroLineIdUsed: houseMap.metroLineId,
    screenMetroSiteUsed: station?.id ?? '',
    screenCityAreaId: '',
    screenCityAreaIdUsed: '',
    screenTradeId: '',
    screenTradeIdUsed: '',
  };
  return { inForce, view: view ?? { zoom: OVERVIEW_ZOOM } };
}

export const pickedLine = ({ metroLineList, metroLineId }: HouseMapState) => withId(metroLineList, metroLineId);

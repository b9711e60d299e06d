/*
 * Answers lookups that many screens share: areas, trade areas and metro lines, brands,
 * configuration, places on the map, pictures of codes, and uploads. Most handlers read fixed
 * tables such as regions, brands and configuration and reshape the entries into the fields the
 * client expects. Others ask the world for accounts and places or store a file in it. Pictures are
 * not made here; the answers carry addresses under the origin of the request, with the content or
 * id in the last part of the path.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import type { Configurations } from '@/services/baseService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import type { Position } from '../world/city';
import { configuration } from '../world/configuration';
import { storeIn } from '../world/organization';
import { addressAt, findPlaces } from '../world/places';
import { placeOf, regionOf, regions } from '../world/regions';
import { brands } from '../world/stores';

/** "120.61,31.29", the longitude first. */
const toText = ({ longitude, latitude }: Position) => `${longitude},${latitude}`;

/**
 * Reads what toText writes: "120.61,31.29" gives longitude 120.61 and latitude 31.29. Missing
 * text, a part that is no number and a coordinate of exactly 0 all give undefined.
 */
function toPosition(text?: string | null): Position | undefined {
  const [longitude, latitude] = (text ?? '').split(',').map(Number);
  return longitude && latitude ? { longitude, latitude } : undefined;
}

/**
 * A city code that is not in the table gives an empty list, so the handlers below need no check of
 * their own.
 */
const areasOf = (code: string) => regions.find(({ cityCode }) => cityCode === code)?.areas ?? [];

/**
 * Copies two fields, which keeps nested lists and coordinates out of the short answers.
 */
const idAndName = ({ id, name }: { id: string; name: string }) => ({ id, name });

interface CodeRequest {
  page?: string;
  targetPage?: string;
  scene?: string;
  /** Of an agent's lucky charm, which names no page. */
  brokerId?: string;
}

/** The code holds the page it opens, so that a camera can read it. */
const codePicture = ({ body: { page = '', targetPage = '', scene = '', brokerId }, origin }: Call<CodeRequest>) => {
  // A broker id takes precedence over any page named, and targetPage over page. The whole text is
  // encoded because its slashes and question mark would otherwise split the address of the
  // picture.
  const opens = brokerId ? `/pages/activity/lucky_charm/index?brokerId=${brokerId}` : `${targetPage || page}?${scene}`;
  return { qrCode: `${origin}/img/${encodeURIComponent(`code-${opens}`)}` };
};

/** What many areas ask for: places of the city, brands, configuration and codes. */
export const dictionariesArea: Area = ({ get, post }) => {
  get(DEFAULT_API.GET_CITY_AREA, ({ id }) => areasOf(id).map(idAndName));

  // Searches the areas of all cities, since the request names an area and no city.
  get(
    DEFAULT_API.GET_TRADE_AREA,
    ({ id }) =>
      regions
        .flatMap(({ areas }) => areas)
        .find((area) => area.id === id)
        ?.tradeAreas.map(idAndName) ?? [],
  );

  get(DEFAULT_API.GET_AREA_AND_TRADE, ({ id }) =>
    areasOf(id).map(({ id: areaId, name: areaName, latitude, longitude, tradeAreas }) => ({
      areaId,
      areaName,
      latitude,
      longitude,
      tradeAreaList: tradeAreas.map((tradeArea) => ({
        ...idAndName(tradeArea),
        latitude: tradeArea.latitude,
        longitude: tradeArea.longitude,
      })),
    })),
  );

  get(DEFAULT_API.GET_METRO_LINE_LIST, ({ region }) => ({
    subwayLineNames: regionOf(region).metroLines.map(({ name }) => name),
  }));

  // The id here is the name of a line, which is all that the list of lines above gives out.
  get(DEFAULT_API.GET_METRO_SITE_LIST, ({ id, region }) =>
    regionOf(region)
      .metroLines.filter(({ name }) => name === id)
      .flatMap(({ stations }) => stations)
      .map((station) => ({
        subwaySiteId: station.id,
        subwaySiteName: station.name,
        gcjLatitude: station.latitude,
        gcjLongitude: station.longitude,
      })),
  );

  get(DEFAULT_API.GET_BRAND_LIST, () => brands.map(idAndName));

  // Without a name the search text is empty, which every brand name includes, so the full list is
  // paged.
  post<Paged & { name?: string }>(DEFAULT_API.GET_BRAND_LIST_PAGE, ({ body }) =>
    pageOf(brands.filter(({ name }) => name.includes(body.name ?? '')).map(idAndName), body),
  );

  post<(keyof Configurations)[]>(DEFAULT_API.GET_CONFIG_BY_KEYS, ({ body, origin }): Partial<Configurations> => {
    // Own keys alone pass. An unknown key would otherwise be called as a function and throw, and
    // an inherited one such as "toString" would be taken for a setting.
    const known = body.filter((key) => Object.hasOwn(configuration, key));
    return Object.fromEntries(known.map((key) => [key, configuration[key](origin)]));
  });

  // Looks up the given user, or the caller if none is given. An unknown id fails, but an agent
  // without a store or a known area gets empty texts.
  get(DEFAULT_API.USER_LOCATION, ({ query, user, world, origin, region }) => {
    const agent = query.userId ? (world.accountById(query.userId) ?? fail('用户不存在')) : user;
    const store = storeIn(agent, region);
    const area = placeOf(store?.tradeAreaId ?? '')?.area;
    if (!store || !area) return { countryId: '', countryName: '', staticMapUrl: '' };
    return {
      countryId: area.id,
      countryName: area.name,
      staticMapUrl: `${origin}/img/map-${store.tradeAreaId}`,
    };
  });

  // Whatever findPlaces gives beyond the four named fields is gathered in position and written as
  // one text, longitude first. At most 30 places are returned.
  post<{ keyword: string; location?: string | null }>(DEFAULT_API.MAP_KEYWORDS_SEARCH, ({ body, world, region }) =>
    findPlaces(world, regionOf(region), body.keyword.trim(), toPosition(body.location))
      .slice(0, 30)
      .map(({ name, district, address, distance, ...position }) => ({
        name,
        district,
        address,
        distance: distance?.toString(),
        location: toText(position),
      })),
  );

  post<Position>(DEFAULT_API.GET_LOCATION_INFO, ({ body, world }) => ({
    locationBody: { formatted_address: addressAt(world, body) },
  }));

  post(BFF_API.GET_MINIAPP_QRCODE, codePicture);
  post(DEFAULT_API.POST_SHARE_QR, codePicture);
  post(DEFAULT_API.XCX_QR_CODE, codePicture, { open: true, host: 'consumer' });

  get(DEFAULT_API.GET_USER_PRIVATE_PHONE, ({ id, world }) => world.accountById(id)?.phone ?? '');

  // Takes the first file of the request and fails before anything is stored if there is none.
  post(DEFAULT_API.POST_UPLOAD_FILE_COMMON, ({ files: [file], world, origin }) => {
    const fileId = world.upload(file ?? fail('请选择文件'));
    return { fileId, fileUrl: `${origin}/img/${fileId}` };
  });
};

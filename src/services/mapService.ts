import type { CancelTokenSource } from 'axios';
import { DEFAULT_API, path } from '@/core/api';
import { kindAt } from '@/core/houseKinds';
import { request } from '@/core/http/request';

interface Corner {
  latitude: number;
  longitude: number;
}

export interface MapSearchRequest extends Corner {
  cityCode: string;
  /** 1 second-hand, 2 rent, 3 new homes. */
  houseType: number;
  /** 1 districts, 2 trade areas, 3 communities or projects. */
  searchType: number;
  geoPointDTOList: Corner[];
  [filter: string]: unknown;
}

export interface MapMarker {
  id: string | number;
  name: string;
  num?: number;
  price?: number | string;
  /** Missing for places nobody has located yet. */
  latitude?: number | string;
  longitude?: number | string;
}

const SEARCHES = { preOwned: 'trade', rent: 'rent', new: 'new' };

/** Finding houses on the map; the houses behind a marker come from the house lists. */
export const mapService = {
  /** The city's configuration as JSON text, with its centre. */
  sysConfigToJson: () => request<string | null>({ url: DEFAULT_API.SYS_CONFIG_TO_JSON }),

  getFindMapList: (params: MapSearchRequest, kind: number, source: CancelTokenSource) =>
    request<MapMarker[]>({
      url: path(DEFAULT_API.MAP_HOUSE, SEARCHES[kindAt(kind)], 'search'),
      method: 'POST',
      params,
      source,
    }),
};

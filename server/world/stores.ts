import { cityAreas, tradeAreas } from './city';

export interface Brand {
  id: string;
  name: string;
  /** The set of watermarks its pictures carry. */
  watermark: string;
}

export interface Region {
  region: string;
  cityCode: string;
  cityName: string;
  pinyin: string;
  provinceName: string;
}

export interface Store {
  id: string;
  code: string;
  name: string;
  brandId: string;
  companyId: string;
  companyName: string;
  region: string;
  /** Empty for a store outside the city this world knows street by street. */
  tradeAreaId: string;
  districtName: string;
  address: string;
}

export const brands: Brand[] = [
  { id: '11', name: '如择房产', watermark: 'ruze' },
  { id: '12', name: '千筑地产', watermark: 'qz' },
  { id: '13', name: '欧睦不动产', watermark: 'olmu' },
];

export const regions: Region[] = [
  { region: 'sz', cityCode: '320500', cityName: '苏州', pinyin: 'suzhou', provinceName: '江苏省' },
  { region: 'wx', cityCode: '320200', cityName: '无锡', pinyin: 'wuxi', provinceName: '江苏省' },
];

const companies: Record<string, [brandId: string, name: string]> = {
  c1: ['11', '苏州如择房地产经纪有限公司'],
  c2: ['12', '苏州千筑地产代理有限公司'],
  c3: ['13', '苏州欧睦不动产经纪有限公司'],
  c4: ['12', '无锡千筑地产代理有限公司'],
};

const places: [companyId: string, place: string, address: string][] = [
  ['c1', '湖东', '星湖街 218 号 101 室'],
  ['c1', '狮山', '狮山路 75 号 1 层'],
  ['c1', '平江新城', '人民北路 3188 号 106 室'],
  ['c2', '湖西', '苏惠路 98 号 1 幢 103 室'],
  ['c2', '元和', '阳澄湖中路 168 号 102 室'],
  ['c2', '长桥', '宝带西路 1155 号 108 室'],
  ['c3', '斜塘', '松涛街 208 号 105 室'],
  ['c3', '木渎', '中山东路 70 号 1 层'],
];

const inTheCity = places.map(([companyId, place, address], index): Store => {
  const tradeArea = tradeAreas.find(({ name }) => name === place);
  return {
    id: `store-${index + 1}`,
    code: `SZ${String(1001 + index)}`,
    name: `${place}店`,
    brandId: companies[companyId][0],
    companyId,
    companyName: companies[companyId][1],
    region: 'sz',
    tradeAreaId: tradeArea?.id ?? '',
    districtName: cityAreas.find(({ id }) => id === tradeArea?.areaId)?.name ?? '',
    address,
  };
});

export const stores: Store[] = [
  ...inTheCity,
  {
    id: 'store-9',
    code: 'WX1001',
    name: '蠡湖店',
    brandId: companies.c4[0],
    companyId: 'c4',
    companyName: companies.c4[1],
    region: 'wx',
    tradeAreaId: '',
    districtName: '滨湖区',
    address: '蠡湖大道 99 号 1 层',
  },
];

export const storeOf = (id: string) => stores.find((store) => store.id === id);
export const brandOf = (id: string) => brands.find((brand) => brand.id === id);
export const regionOf = (name: string) => regions.find(({ region }) => region === name) ?? regions[0];

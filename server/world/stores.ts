/*
 * Builds the fixed list of stores once, when the module loads, from short tables of companies and
 * places. A place row points to its company, which supplies region, brand and company name; the
 * place name is then looked up among that region's trade areas to find the district. Ids and codes
 * come from the row's position in the joined tables, and the functions at the end look up the
 * finished records by id.
 */
import { regionOf } from './regions';

interface Brand {
  id: string;
  name: string;
  /** The set of watermarks its pictures carry. */
  watermark: string;
}

export interface Store {
  id: string;
  code: string;
  name: string;
  brandId: string;
  companyId: string;
  companyName: string;
  region: string;
  tradeAreaId: string;
  districtName: string;
  address: string;
  /** Opened later than the others, with communities of its own; those share all the rest. */
  isYoung: boolean;
}

export const brands: Brand[] = [
  { id: '11', name: '如择房产', watermark: 'ruze' },
  { id: '12', name: '千筑地产', watermark: 'qz' },
  { id: '13', name: '欧睦不动产', watermark: 'olmu' },
];

/**
 * Region and brand hang on the company, so a brand at work in two regions needs a row for each:
 * brand 12 is c2 in sz and c4 in wx.
 */
const companies: Record<string, [region: string, brandId: string, name: string]> = {
  c1: ['sz', '11', '苏州如择房地产经纪有限公司'],
  c2: ['sz', '12', '苏州千筑地产代理有限公司'],
  c3: ['sz', '13', '苏州欧睦不动产经纪有限公司'],
  c4: ['wx', '12', '无锡千筑地产代理有限公司'],
};

/**
 * The second column must equal the name of a trade area in the company's region, or loading stops
 * with an error. A row inserted here shifts the id and code of each store after it, and with the
 * id the targets drawn from its number.
 */
const places: [companyId: string, place: string, address: string][] = [
  ['c1', '湖东', '星湖街 218 号 101 室'],
  ['c1', '狮山', '狮山路 75 号 1 层'],
  ['c1', '平江新城', '人民北路 3188 号 106 室'],
  ['c2', '湖西', '苏惠路 98 号 1 幢 103 室'],
  ['c2', '元和', '阳澄湖中路 168 号 102 室'],
  ['c2', '长桥', '宝带西路 1155 号 108 室'],
  ['c3', '斜塘', '松涛街 208 号 105 室'],
  ['c3', '木渎', '中山东路 70 号 1 层'],
  ['c4', '蠡湖', '蠡湖大道 99 号 1 层'],
];

const youngPlaces: typeof places = [
  ['c1', '观前', '干将东路 566 号 103 室'],
  ['c2', '石路', '金门路 29 号 1 层'],
  ['c3', '沧浪新城', '南环西路 198 号 105 室'],
  ['c1', '金阊新城', '金储街 288 号 102 室'],
  ['c2', '南门', '人民南路 115 号 1 层'],
  ['c3', '相门', '中街路 88 号 101 室'],
  ['c1', '青剑湖', '星湖街 1288 号 107 室'],
  ['c2', '独墅湖', '若水路 388 号 1 层'],
  ['c3', '唯亭', '葑亭大道 598 号 103 室'],
  ['c1', '胜浦', '金胜路 166 号 1 层'],
  ['c2', '娄葑', '东环路 657 号 106 室'],
  ['c3', '枫桥', '马运路 208 号 1 层'],
  ['c1', '浒墅关', '浒关大街 46 号 102 室'],
  ['c2', '科技城', '科灵路 78 号 105 室'],
  ['c3', '横塘', '晋源路 33 号 1 层'],
  ['c1', '越溪', '苏街 198 号 109 室'],
  ['c2', '尹山湖', '尹山湖路 269 号 1 层'],
  ['c3', '胥口', '孙武路 1029 号 101 室'],
  ['c1', '甪直', '晓市路 27 号 1 层'],
  ['c2', '高铁新城', '南天成路 77 号 108 室'],
  ['c3', '黄桥', '兴旺路 61 号 1 层'],
  ['c1', '松陵', '中山南路 1088 号 103 室'],
  ['c2', '太湖新城', '风清街 299 号 106 室'],
  ['c3', '盛泽', '舜湖西路 518 号 1 层'],
  ['c1', '玉山', '前进中路 238 号 102 室'],
  ['c2', '花桥', '绿地大道 231 号 105 室'],
  ['c3', '虞山', '海虞南路 66 号 1 层'],
  ['c1', '琴湖', '香山北路 90 号 101 室'],
  ['c2', '城厢', '县府东街 37 号 1 层'],
  ['c3', '科教新城', '文治路 55 号 107 室'],
  ['c1', '杨舍', '人民中路 109 号 1 层'],
];

const youngFrom = places.length;

/**
 * Index 0 becomes store-1 with code SZ1001, index 8 store-9 with WX1009; index 9 is the first
 * young one, store-10.
 */
export const stores: Store[] = [...places, ...youngPlaces].map(([companyId, place, address], index) => {
  const [region, brandId, companyName] = companies[companyId];
  const area = regionOf(region).areas.find(({ tradeAreas }) => tradeAreas.some(({ name }) => name === place));
  if (!area) throw new Error(`no trade area ${place}`);
  return {
    id: `store-${index + 1}`,
    code: `${region.toUpperCase()}${1001 + index}`,
    name: `${place}店`,
    brandId,
    companyId,
    companyName,
    region,
    tradeAreaId: area.tradeAreas.find(({ name }) => name === place)?.id ?? '',
    districtName: area.name,
    address,
    isYoung: index >= youngFrom,
  };
});

const byId = new Map(stores.map((store) => [store.id, store]));

/**
 * Undefined for an unknown id, so callers have to deal with that. A known id gives the very object
 * in the list, which storePages relies on as a map key.
 */
export const storeOf = (id: string) => byId.get(id);
export const brandOf = (id: string) => brands.find((brand) => brand.id === id);

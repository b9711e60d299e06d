/*
 * Holds the rules of the detail table that need no drawing: which figures a kind of data has, how
 * they are written and how wide their columns are. The kinds are told apart by their Chinese
 * titles, so these strings must match DataType exactly. Kinds not named in a condition fall
 * through to the stock figures, plain numbers or the narrower width.
 */
import { numberFormatPrice, numberFormatUnit } from '@/core/utils/money';
import type { DataType, DetailFigure } from '@/services/dataScreenService';

export interface DetailColumn {
  name: string;
  /**
   * The field of the row that is read for this column.
   */
  orderName: DetailFigure;
}

/**
 * The const assertion keeps orderName a literal, so it can index a row with its exact type.
 */
export const city = { name: '城市', orderName: 'cityName' } as const;

/** What the rows of a table stand for, in the order of its tabs. */
export const dimensions = ['门店', '运营商圈', '运营大区', '品牌'];
/**
 * Index of the first entry in dimensions; the two must move together.
 */
export const BY_STORE = 0;

const stock: DetailColumn[] = [
  { name: '总数', orderName: 'totalNum' },
  { name: '新增', orderName: 'addNum' },
  { name: '带看', orderName: 'lookNum' },
  { name: '成交', orderName: 'dealNum' },
];

const money: DetailColumn[] = [
  { name: '总额', orderName: 'totalGmv' },
  { name: '买卖', orderName: 'tradeGmv' },
  { name: '租赁', orderName: 'rentGmv' },
  { name: '新房内渠', orderName: 'xfGmv' },
  { name: '新房外渠', orderName: 'xfOperateGmv' },
];

const staff: DetailColumn[] = [
  { name: '人员总数', orderName: 'userNum' },
  { name: '人员新增', orderName: 'addUserNum' },
  { name: '人员流失', orderName: 'leaveUserNum' },
];

const storesAndStaff: DetailColumn[] = [
  { name: '门店总数', orderName: 'storeNum' },
  { name: '新增门店', orderName: 'addStoreNum' },
  { name: '闭店门店', orderName: 'closedStoreNum' },
  ...staff,
];

/** Beside the city; a store has no number of stores. */
export function columnsOf(type: DataType, tabIndex: number) {
  if (type === '门店数据分析') return tabIndex === BY_STORE ? staff : storesAndStaff;
  return type === 'GMV分析' ? money : stock;
}

/**
 * A missing figure counts as 0, so a plain cell reads "0" and not "undefined".
 */
export const figureText = (type: DataType, figure = 0) =>
  type === 'GMV分析' ? numberFormatPrice(figure) + numberFormatUnit(figure) : String(figure);

/** Design units. */
export const columnWidthOf = (type: DataType) => (['房源数据分析', '门店数据分析'].includes(type) ? 236 : 193);

/*
 * Turns the flat reply of the profit board into six rows, one for each fee. A table gives each fee
 * its title, brand and three reply fields, and the reply's type is derived from that table, so
 * both follow one list. The request's result goes straight through the row builder, in the table's
 * order.
 */
import { DEFAULT_API } from '@/core/api';
import { request } from '@/core/http/request';
import type { BoardScope } from './dataBoardService';

type Amount = number | string;

/** A row's title and brand, and the reply's fields: what is owed, what has come in and what has not. */
const fees = [
  ['Pelqo找房：平台软件使用费', 0, 'totalPlatformUesFee', 'receivePlatformUesFee', 'unrevisedPlatformUesFee'],
  [
    'Serafo房产：品牌管理费',
    1,
    'totalCompanyManagementFee',
    'receiveCompanyManagementFee',
    'unrevisedCompanyManagementFee',
  ],
  ['Serafo房产：交易服务费', 1, 'totalServiceFee', 'receiveServiceFee', 'unrevisedServiceFee'],
  [
    'Serafo房产：实勘服务费',
    1,
    'totalExplorationServiceFee',
    'receiveExplorationServiceFee',
    'unrevisedExplorationServiceFee',
  ],
  ['佣金', 2, 'totalCommission', 'receiveCommission', 'unrevisedCommission'],
  ['通道费', 3, 'totalChannelFee', 'receiveChannelFee', 'unrevisedChannelFee'],
] as const;

/** In 元. */
export type ProfitFigures = Partial<Record<(typeof fees)[number][2 | 3 | 4], Amount>>;

export interface ProfitRow {
  title: string;
  /** 0 the platform, 1 the franchise brand, 2 commission, 3 channel fee. */
  brand: 0 | 1 | 2 | 3;
  totalUseFee: Amount;
  receiveUseFee: Amount;
  unrevisedUseFee: Amount;
}

const rowsOf = (figures: ProfitFigures): ProfitRow[] =>
  fees.map(([title, brand, owed, received, outstanding]) => {
    const total = figures[owed];
    // A total of 0 for brand 0 becomes '-', while another brand keeps its 0 and gets '-' only for
    // null or a missing field. The text "0" is truthy, so it stays for either.
    return {
      title,
      brand,
      totalUseFee: (brand === 0 ? total || undefined : total) ?? '-',
      receiveUseFee: figures[received] ?? '',
      unrevisedUseFee: figures[outstanding] ?? '',
    };
  });

export const profitBoardApi = {
  async getProfitBoardDetail(params: BoardScope, isShowLoading = true) {
    const url = DEFAULT_API.PROFIT_BOARD;
    // A null reply counts as an empty object, so there are still six rows, with '-' as total and
    // '' elsewhere.
    return rowsOf((await request<ProfitFigures | null>({ url, method: 'POST', params, isShowLoading })) ?? {});
  },
};

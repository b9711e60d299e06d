import { DEFAULT_API } from '@/core/api';
import { request } from '@/core/http/request';
import type { BoardScope } from './dataBoardService';

type Amount = number | string | null;
type Fee =
  'PlatformUesFee' | 'CompanyManagementFee' | 'ServiceFee' | 'ExplorationServiceFee' | 'Commission' | 'ChannelFee';

/** In 元: what is owed, what has come in and what has not. */
export type ProfitFigures = Partial<Record<`${'total' | 'receive' | 'unrevised'}${Fee}`, Amount>>;

export interface ProfitRow {
  title: string;
  /** 0 the platform, 1 the franchise brand, 2 commission, 3 channel fee. */
  brand: 0 | 1 | 2 | 3;
  totalUseFee: Amount;
  receiveUseFee: Amount;
  unrevisedUseFee: Amount;
}

const fees: [title: string, brand: ProfitRow['brand'], fee: Fee][] = [
  ['Pelqo找房：平台软件使用费', 0, 'PlatformUesFee'],
  ['Serafo房产：品牌管理费', 1, 'CompanyManagementFee'],
  ['Serafo房产：交易服务费', 1, 'ServiceFee'],
  ['Serafo房产：实勘服务费', 1, 'ExplorationServiceFee'],
  ['佣金', 2, 'Commission'],
  ['通道费', 3, 'ChannelFee'],
];

export const profitRowsOf = (figures: ProfitFigures): ProfitRow[] =>
  fees.map(([title, brand, fee]) => {
    const total = figures[`total${fee}`];
    return {
      title,
      brand,
      totalUseFee: (brand === 0 ? total || undefined : total) ?? '-',
      receiveUseFee: figures[`receive${fee}`] ?? '',
      unrevisedUseFee: figures[`unrevised${fee}`] ?? '',
    };
  });

export const profitBoardApi = {
  async getProfitBoardDetail(params: BoardScope, isShowLoading = true) {
    const url = DEFAULT_API.PROFIT_BOARD;
    return profitRowsOf((await request<ProfitFigures | null>({ url, method: 'POST', params, isShowLoading })) ?? {});
  },
};

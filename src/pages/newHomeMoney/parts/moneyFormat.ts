import { numberWithComma } from '@/core/utils/money';

export const NO_VALUE = '暂无数据';

/** An amount as it is, 0 too. */
export const moneyFormat = (amount?: number | null) =>
  amount === undefined || amount === null ? NO_VALUE : `¥${numberWithComma(amount)}`;

/** A bonus of nothing is none. */
export const bonusText = (amount?: number) => (amount ? `¥${amount}` : NO_VALUE);

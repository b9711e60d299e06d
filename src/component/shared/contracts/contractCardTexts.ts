/*
 * Turns a contract's type and price, each a number or a string, into card texts.
 */
import type { ExamineDetail } from '@/services/commissionExamineService';

const RENTAL = 2;

const kinds: Record<number, string> = { 1: '买卖合同', [RENTAL]: '租赁合同', 3: '定金合同' };

/**
 * An unlisted or missing type also reads 意向金合同.
 */
export const contractKindName = (type: ExamineDetail['contractType']) => kinds[Number(type)] ?? '意向金合同';

/** 万 for a sale, 元 a month for a rent. */
export function contractPriceText(yuan: ExamineDetail['contractRealPrice'], type: ExamineDetail['contractType']) {
  // A price of 0 passes and reads 0.00万 for a sale.
  if (yuan === undefined || yuan === null || yuan === '') return '暂无数据';
  return Number(type) === RENTAL ? `${Number(yuan)}元/月` : `${(Number(yuan) / 10_000).toFixed(2)}万`;
}

import type { ShopVisitor } from '@/services/onlineShopService';

/** What a visitor has signed for, or else what he looks for; `type` is that of `HouseTypeLabel`. */
export function visitorLabels(visitor: ShopVisitor) {
  const { dealTrade, dealRent, dealNew, isTrade, isRent, isNew } = visitor;
  const named = (kinds: [name: string, holds?: boolean][]) => kinds.filter(([, holds]) => holds).map(([name]) => name);
  const deals = named([
    ['二手', dealTrade],
    ['租赁', dealRent],
    ['新房', dealNew],
  ]);
  if (deals.length) return { type: 0, labelList: ['成交', ...deals] };
  const wishes = named([
    ['二手', Number(isTrade) === 1],
    ['租赁', Number(isRent) === 1],
    ['新房', Number(isNew) === 1],
  ]);
  return { type: 1, labelList: wishes };
}

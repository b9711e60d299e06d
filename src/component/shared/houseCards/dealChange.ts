import Minus from 'lucide-react-native/icons/minus';
import TrendingDown from 'lucide-react-native/icons/trending-down';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { EstateDeal } from '@/services/houseEstateService';

const unchanged = ['0%', '0.00%', '--%', ''];

/** How the price of a community has changed against the period before. */
export function dealChange(mom = '0%') {
  if (unchanged.includes(mom)) return { text: '0.00%', color: TEXT_COLOR.TEXT_000_COLOR, icon: Minus };
  const sign = mom.indexOf('-');
  return sign < 0
    ? { text: mom, color: TEXT_COLOR.TEXT_E64340_COLOR, icon: TrendingUp }
    : { text: mom.slice(sign + 1), color: TEXT_COLOR.T_3CB298, icon: TrendingDown };
}

/** In 元 a square metre, without zeros at the end. */
export const averagePrice = (price?: number) => (price ? String(Number(price.toFixed(2))) : '--');

export const unitPrice = ({ dealPrice, area }: Pick<EstateDeal, 'dealPrice' | 'area'>) =>
  Number(area) ? ((dealPrice * 10_000) / Number(area)).toFixed(2) : '-';

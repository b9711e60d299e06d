import { useRef } from 'react';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { type BrandFinanceTotals, brandFinanceApi } from '@/services/brandFinanceService';
import { type DateRangeChoice, requestedDays } from './dateRange';

/** What the board is asked for; a new record asks anew, also when it says the same. */
interface FinanceQuery {
  range?: DateRangeChoice;
  /** Of the list. */
  search?: string;
}

const tiles: [label: string, field: keyof BrandFinanceTotals][] = [
  ['品牌总数 (个)', 'brandNum'],
  ['总收入(元)', 'totalIncome'],
  ['总门店代理费(元)', 'totalStoreAgencyFee'],
  ['总激励返佣(元)', 'totalEncourageRebate'],
  ['总品牌费(元)', 'totalBrandRebate'],
  ['总平台费(元)', 'totalPlatformRebate'],
];

export interface FinanceTile {
  label: string;
  value: string;
}

/** The six totals, which have names once the board has answered; figures of other days never stand in their place. */
export function useFinanceTotals(query: FinanceQuery) {
  const { data, status, reload } = useLoad(async () => {
    const { range, search } = query;
    const totals = await brandFinanceApi.getBrandFinanceDataSummary(
      { cityCode: AppStorage.get('regionCode') ?? '', ...requestedDays(range), nameParm: search },
      true,
    );
    return { query, totals: totals ?? {} };
  }, [query]);
  const hasAnswered = useRef(false);
  hasAnswered.current ||= data !== undefined;
  const totals = data?.query === query ? data.totals : undefined;
  return {
    tiles: tiles.map(
      ([label, field]): FinanceTile => ({
        label: hasAnswered.current ? label : '-',
        value: totals ? String(totals[field] || 0) : '-',
      }),
    ),
    hasFailed: status === 'failed',
    reload,
  };
}

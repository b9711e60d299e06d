import { useRef } from 'react';
import { type Load, useLoad } from '@/core/hooks/useLoad';

export interface Trend<Series> extends Load<Series> {
  /** 0 by week, 1 by month. */
  tabIndex: number;
  choose: (tabIndex: number) => void;
}

/** Figures of a community by week or by month. When others fail to load, the old ones stand under their own period. */
export function useTrend<Series>(
  estateId: string,
  load: (params: { id: string; type: number }) => Promise<Series>,
): Trend<Series> {
  const wanted = useRef(0);
  const { data, ...trend } = useLoad(async () => {
    const tabIndex = wanted.current;
    return { tabIndex, series: await load({ id: estateId, type: tabIndex + 1 }) };
  }, [estateId]);

  return {
    ...trend,
    data: data?.series,
    tabIndex: trend.status === 'loading' ? wanted.current : (data?.tabIndex ?? wanted.current),
    choose(tabIndex) {
      wanted.current = tabIndex;
      trend.reload();
    },
  };
}

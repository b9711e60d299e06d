import { useIsShown } from '@/core/hooks/useIsShown';
import { useLoad } from '@/core/hooks/useLoad';
import type { DataScreenFilter } from '@/services/dataScreenService';
import { requestOf, type ScreenFilter } from '../parts/screenPeriod';

/** The figures of a tab's city and period, from when it is first shown. */
export function useScreenLoad<Reply>(
  load: (filter: DataScreenFilter, isShowLoading: boolean) => Promise<Reply>,
  filter: ScreenFilter,
) {
  return useLoad((isQuiet) => load(requestOf(filter), !isQuiet), [filter], { isWaiting: !useIsShown() });
}

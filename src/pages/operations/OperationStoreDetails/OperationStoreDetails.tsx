/*
 * Lists the stores with their figures for a period, using the shared figures page. The route's
 * parameters are turned into a starting period by `chosenBy`, `useDays` takes it from there, and
 * `StoreRow` draws a store at a fixed height.
 */
import { daysOf, type Period, thisMonth } from '@/component/shared/pickers/period';
import type { ScreenProps } from '@/core/routes';
import { OperationsService } from '@/services/operationsService';
import { FiguresPage } from '../parts/FiguresPage';
import { useDays } from '../parts/useDays';
import { STORE_ROW, StoreRow } from './StoreRow';

interface Params {
  /** Days "YYYY-MM-DD"; without them those of the tab count. */
  startTime?: string;
  endTime?: string;
  /** 0 today, 1 this week, 2 this month, 3 the days given. */
  selectDateIndex?: number;
  sortIndex?: number;
}

const CUSTOM = 3;

/**
 * A start without an end means that single day. The set then folds two equal days into one, so 3rd
 * to 3rd gives a range of one entry, 3rd to 5th one of two. With index 3 but no days the range is
 * empty and this month's days are used.
 */
function chosenBy({ startTime, endTime = startTime, selectDateIndex = thisMonth.preset }: Params) {
  const given = startTime && endTime ? [startTime, endTime] : undefined;
  const isCustom = selectDateIndex === CUSTOM;
  const period: Period = isCustom
    ? { ...thisMonth, range: [...new Set(given)] }
    : { preset: selectDateIndex, range: [] };
  return { period, days: given ?? daysOf(period) };
}

/** What the stores have brought in a period. */
export default function OperationStoreDetails({ params }: ScreenProps<Params>) {
  return (
    <FiguresPage
      title="门店明细"
      placeholder="请输入门店名称、区域、商圈、门店地址、报备编号、楼盘名称、楼盘地址、运营姓名/电话、负责人姓名/电话"
      chosen={useDays(chosenBy(params))}
      firstSort={params.sortIndex}
      load={OperationsService.getOperationStewardStoreData}
      keyOf={({ storeId }) => storeId}
      rowHeight={STORE_ROW}
      renderItem={(store) => <StoreRow store={store} />}
    />
  );
}

import type { Load } from '@/core/hooks/useLoad';
import type { CustomerDetailRecord, RecommendData } from '@/services/customerRecords';

type Demands = Pick<CustomerDetailRecord, 'tradeDetail' | 'rentDetail' | 'customNewhouseDetailVO'>;

export interface DemandTab {
  /** 1 second-hand, 2 rental, 3 new home. */
  key: 1 | 2 | 3;
  name: string;
  /** Of the whole block, in design units. */
  viewHeight: number;
}

const hasDemand = (demand?: object | null) => Boolean(demand && Object.keys(demand).length);

/** Where no house fits the demand. */
export const WITHOUT_HOUSES = 781;

/**
 * A tab for each demand the customer has. Until the houses that fit him have come, the place for them is kept.
 */
export function getDemandTabs(
  { tradeDetail, rentDetail, customNewhouseDetailVO }: Demands,
  { data, status }: Pick<Load<RecommendData>, 'data' | 'status'>,
): DemandTab[] {
  const { tradeHouseList, rentHouseList, newHouseList } = data?.houseList ?? {};
  const isAwaited = !data && status === 'loading';
  const tab = (key: DemandTab['key'], name: string, houses: object[] | undefined, withHouses: number): DemandTab => ({
    key,
    name,
    viewHeight: isAwaited || houses?.length ? withHouses : WITHOUT_HOUSES,
  });
  return [
    ...(hasDemand(tradeDetail) ? [tab(1, '二手住宅', tradeHouseList, 1151)] : []),
    ...(hasDemand(rentDetail) ? [tab(2, '租赁住宅', rentHouseList, 1041)] : []),
    ...(hasDemand(customNewhouseDetailVO) ? [tab(3, '新房不限', newHouseList, 1111)] : []),
  ];
}

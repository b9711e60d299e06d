import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import type { FilterPanelProps } from '@/component/shared/filters/FilterBar';
import { SORT_ROW, SortOptions } from '@/component/shared/houseFilters/SortOptions';
import { scaleSize } from '@/core/metrics';
import type { CustomerOrder } from '@/services/customerRows';
import { customerListActions } from '@/store/actions/customerListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { customerSorts } from './customerLists';

const { customerListChangePara, refreshCustomerList } = customerListActions;

export function SortPanel({ isOpen, onClose }: FilterPanelProps) {
  const dispatch = useAppDispatch();
  const type = useAppSelector(({ customerList }) => customerList.orderType);
  const order = useAppSelector(({ customerList }) => customerList.order);

  /** Taps on one option run through descending, ascending and unsorted. */
  const changeOrder = (key: CustomerOrder) => {
    const isSame = key === type;
    const isOver = isSame && order === 'asc';
    dispatch(customerListChangePara('order', isSame && !isOver ? 'asc' : 'desc'));
    dispatch(customerListChangePara('orderType', isOver ? undefined : key));
    dispatch(refreshCustomerList());
    onClose();
  };

  return (
    <PQModalBox
      isOpen={isOpen}
      onClosed={onClose}
      animationDuration={200}
      style={{ height: scaleSize(SORT_ROW * customerSorts.length) }}
      contentView={
        <SortOptions
          options={[...customerSorts]}
          type={type}
          order={order}
          onPick={(key) => changeOrder(key as CustomerOrder)}
        />
      }
    />
  );
}

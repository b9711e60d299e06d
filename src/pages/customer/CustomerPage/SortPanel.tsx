/*
 * Shows the sort menu for the customer list and keeps the choice in the store rather than in the
 * component. The current type and order are read from the customerList slice and handed to the
 * menu; a pick goes back as two field changes followed by a refresh.
 */
import type { FilterPanelProps } from '@/component/shared/filters/FilterBar';
import { SortMenu } from '@/component/shared/houseFilters/SortMenu';
import type { CustomerOrder } from '@/services/customerRows';
import { customerListActions } from '@/store/actions/customerListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { customerSorts } from './customerLists';

const { customerListChangePara, refreshCustomerList } = customerListActions;

export function SortPanel(panel: FilterPanelProps) {
  const dispatch = useAppDispatch();
  const type = useAppSelector(({ customerList }) => customerList.orderType);
  const order = useAppSelector(({ customerList }) => customerList.order);

  return (
    <SortMenu<CustomerOrder>
      {...panel}
      animationDuration={200}
      options={customerSorts}
      sort={{ type, order }}
      firstOrder="desc"
      onSort={(next) => {
        // The refresh takes no arguments, so both fields are written before it. A choice without
        // an order is stored as 'desc', the same as firstOrder.
        dispatch(customerListChangePara('order', next.order ?? 'desc'));
        dispatch(customerListChangePara('orderType', next.type));
        dispatch(refreshCustomerList());
      }}
    />
  );
}

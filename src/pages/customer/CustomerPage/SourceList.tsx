/*
 * Draws the source list from the store and connects each row to the detail page, the follow-up
 * page and a phone call. The rows come from sourceListData, while StoredList handles loading,
 * chips and scrolling for the name "source".
 */
import { callCustomer } from '@/component/shared/contact/callCustomer';
import { CustomerRow } from '@/component/shared/customers/CustomerRow';
import { useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { customerListActions } from '@/store/actions/customerListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { RowButtons } from './RowButtons';
import { StoredList } from './StoredList';

export function SourceList() {
  const dispatch = useAppDispatch();
  const rows = useAppSelector(({ customerList }) => customerList.sourceListData);
  // One callback serves the event and both pages opened from a row, so each way of reporting a
  // follow-up ends in the same action. 'sourceListData' tells that action which list holds the
  // customer with this id.
  const callBack = (id: string) => {
    dispatch(customerListActions.renewFollowUp('sourceListData', id));
  };
  useEvent('refreshSingleCustomerfollowUp', callBack);

  return (
    <StoredList
      name="source"
      rows={rows}
      renderItem={(customer) => (
        <CustomerRow
          customer={customer}
          label="Pelqo合伙人:"
          text={customer.customerName}
          onPress={() =>
            NavigationService.goPage({ id: customer.id, referer: 'CustomerPage', callBack }, 'CustomerDetail')
          }
        >
          <RowButtons
            onWrite={() => NavigationService.goPage({ id: customer.id, callBack }, 'CustomerGenjin')}
            onCall={() => callCustomer(customer)}
          />
        </CustomerRow>
      )}
    />
  );
}

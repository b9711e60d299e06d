/*
 * Lists the user's own customers from the store and connects each row to its detail page, the
 * follow-up form and the phone. The list is loaded on mount; after that, events from elsewhere in
 * the app keep it current, either as a whole or for a single customer's follow-up. The rows come
 * back through the store selector, so the handlers dispatch and return nothing to the view.
 */
import { useEffect } from 'react';
import { callCustomer } from '@/component/shared/contact/callCustomer';
import { CustomerRow } from '@/component/shared/customers/CustomerRow';
import { useRenewal } from '@/component/shared/lists/useRenewal';
import { useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { returnCustomGrade, returnCustomGradeColor } from '@/core/utils/statusDictionaries';
import { customerListActions } from '@/store/actions/customerListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { customerLists } from './customerLists';
import { RowButtons } from './RowButtons';
import { StoredList } from './StoredList';

const { refreshCustomerList, renewFollowUp } = customerListActions;

/** The user's own customers, whom he works for as maintainer or as partner. */
export function OwnCustomerList() {
  const dispatch = useAppDispatch();
  const rows = useAppSelector(({ customerList }) => customerList.listData);

  useEffect(() => {
    dispatch(refreshCustomerList());
  }, [dispatch]);
  // An added customer calls for refresh, any other change for renew. Both come from the 'own'
  // entry of customerLists, the same one that the search on CustomerPage uses.
  useRenewal((change) => customerLists.own[change === 'added' ? 'refresh' : 'renew'](dispatch), 'refreshCustomerList');
  // 'listData' names the store field that the rows above are read from, and the event carries the
  // id of the customer to update.
  useEvent('refreshSingleCustomerfollowUp', (id) => dispatch(renewFollowUp('listData', id)));

  return (
    <StoredList
      name="own"
      rows={rows}
      renderItem={(customer) => (
        <CustomerRow
          customer={customer}
          label="客户等级:"
          text={returnCustomGrade(customer.customGrade)}
          color={returnCustomGradeColor(customer.customGrade)}
          onPress={() => NavigationService.goPage({ id: customer.id, referer: 'CustomerPage' }, 'CustomerDetail')}
        >
          <RowButtons
            onWrite={() => NavigationService.goPage({ id: customer.id }, 'CustomerGenjin')}
            onCall={() => callCustomer(customer)}
          />
        </CustomerRow>
      )}
    />
  );
}

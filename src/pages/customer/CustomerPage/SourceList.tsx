import { callCustomer } from '@/component/shared/contact/callCustomer';
import { CustomerRow } from '@/component/shared/customers/CustomerRow';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { customerListActions } from '@/store/actions/customerListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { AppliedFilters } from './AppliedFilters';
import { RowButtons } from './RowButtons';
import { useListSource } from './useListSource';

export function SourceList() {
  const dispatch = useAppDispatch();
  const source = useListSource(
    'source',
    useAppSelector(({ customerList }) => customerList.sourceListData),
  );
  const keyword = useAppSelector(({ customerList }) => customerList.sourceSearchText);
  const callBack = (id: string) => {
    dispatch(customerListActions.renewFollowUp('sourceListData', id));
  };
  useEvent('refreshSingleCustomerfollowUp', callBack);

  return (
    <WatermarkContainer>
      <AppliedFilters list="source" />
      <PagedList
        {...source}
        skeleton="renderCustomerList"
        onEndReachedThreshold={0.1}
        empty={<NothingFound keyword={keyword} />}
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
    </WatermarkContainer>
  );
}

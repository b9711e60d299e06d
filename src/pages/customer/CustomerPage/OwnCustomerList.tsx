import { useEffect } from 'react';
import { callCustomer } from '@/component/shared/contact/callCustomer';
import { CustomerRow } from '@/component/shared/customers/CustomerRow';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { returnCustomGrade, returnCustomGradeColor } from '@/core/utils/statusDictionaries';
import { customerListActions } from '@/store/actions/customerListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { AppliedFilters } from './AppliedFilters';
import { RowButtons } from './RowButtons';
import { useListSource } from './useListSource';

const { refreshCustomerList, renewFollowUp } = customerListActions;

/** The user's own customers, whom he works for as maintainer or as partner. */
export function OwnCustomerList() {
  const dispatch = useAppDispatch();
  const source = useListSource(
    'own',
    useAppSelector(({ customerList }) => customerList.listData),
  );
  const keyword = useAppSelector(({ customerList }) => customerList.searchText);

  useEffect(() => {
    dispatch(refreshCustomerList());
  }, [dispatch]);
  useEvent('refreshCustomerList', source.list.refresh);
  useEvent('refreshSingleCustomerfollowUp', (id) => dispatch(renewFollowUp('listData', id)));

  return (
    <WatermarkContainer>
      <AppliedFilters list="own" />
      <PagedList
        {...source}
        skeleton="renderCustomerList"
        onEndReachedThreshold={0.1}
        empty={<NothingFound keyword={keyword} />}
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
    </WatermarkContainer>
  );
}

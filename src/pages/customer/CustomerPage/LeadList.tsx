import { useEffect } from 'react';
import { dialOrShow } from '@/component/shared/contact/dialOrShow';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { useBusy } from '@/core/hooks/useBusy';
import { customerApi } from '@/services/customerService';
import { customerListActions } from '@/store/actions/customerListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { AppliedFilters } from './AppliedFilters';
import { LeadRow } from './LeadRow';
import { useListSource } from './useListSource';

const TOO_LATE = 3;

/** Hints of linkage partners, each to be proven before its time is up. */
export function LeadList() {
  const dispatch = useAppDispatch();
  const [, run] = useBusy();
  const source = useListSource(
    'leads',
    useAppSelector(({ customerList }) => customerList.businessListData),
  );
  const keyword = useAppSelector(({ customerList }) => customerList.businessSearchText);
  useEffect(() => {
    dispatch(customerListActions.refreshBusinessList());
  }, [dispatch]);

  const callPartner = (sourceId: string) =>
    run(async () => {
      const reply = await customerApi.getBusinessPrivateTel(sourceId).catch(() => null);
      if (reply) await dialOrShow(reply.privacyPhone);
    });

  return (
    <WatermarkContainer>
      <AppliedFilters list="leads" />
      <PagedList
        {...source}
        skeleton="renderCustomerList"
        onEndReachedThreshold={0.1}
        empty={<NothingFound keyword={keyword} />}
        renderItem={(lead, position) => (
          <LeadRow
            lead={lead}
            onCall={() => callPartner(lead.sourceId)}
            onDeadline={() => dispatch(customerListActions.updateBusinessListDataState(position, TOO_LATE))}
          />
        )}
      />
    </WatermarkContainer>
  );
}

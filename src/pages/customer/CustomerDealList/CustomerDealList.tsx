/*
 * Shows a customer's deals on three pages, for purchases, rentals and new homes, each with a paged
 * list of its own. Contracts serves the first two and picks the service by kind, while
 * Subscriptions serves the third. Contracts are found by the customer's number and subscriptions
 * by the id, so the opener has to pass both.
 */
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { CaptionedPager } from '@/component/shared/tabs/CaptionedPager';
import { useIsShown } from '@/core/hooks/useIsShown';
import type { ScreenProps } from '@/core/routes';
import { contractListApi, rentContractApi } from '@/services/contractService';
import { newHomeReportApi } from '@/services/newHomeReportService';
import { CustomerDealCard } from '../parts/CustomerDealCard';
import { CustomerSubscriptionCard } from '../parts/CustomerSubscriptionCard';

interface Params {
  /** The kind that is shown first: 0 purchases, 1 rentals, 2 new homes. */
  dealHouseType: number;
  /**
   * Used as the search term for purchases and rentals.
   */
  customerNo: string;
  /**
   * Used as a filter for the new homes.
   */
  customId: string;
}

const SIZE = 10;
const FULL = 1;

/** Everything a customer has signed. */
export default function CustomerDealList({ params }: ScreenProps<Params>) {
  const { customerNo, customId, dealHouseType } = params;
  // dealHouseType is used as the position of the first page, so the order of the pages must keep
  // to its numbers: 0, 1, 2.
  return (
    <Page title="成交详情">
      <CaptionedPager
        first={dealHouseType}
        pages={[
          { key: '二手', content: <Contracts customerNo={customerNo} dealHouseType={0} /> },
          { key: '租赁', content: <Contracts customerNo={customerNo} dealHouseType={1} /> },
          { key: '新房', content: <Subscriptions customId={customId} /> },
        ]}
      />
    </Page>
  );
}

function Contracts({ customerNo, dealHouseType }: { customerNo: string; dealHouseType: 0 | 1 }) {
  const load = (page: number) => {
    // The number goes into the general search field anyWhere, not into a filter for customers.
    const query = { page, size: SIZE, anyWhere: customerNo };
    // The two kinds differ in both the service and the queryType, so the pair has to be changed
    // together.
    return dealHouseType === 0
      ? contractListApi.loadContractList({ ...query, queryType: 1 })
      : rentContractApi.contractRentList({ ...query, queryType: 2 });
  };
  // Each page asks its list to wait while it is not the one shown. dealHouseType is missing from
  // the dependencies because each Contracts is given a fixed kind and never changes it.
  const list = usePagedList(load, [customerNo], { isWaiting: !useIsShown() });
  return (
    <PagedList
      list={list}
      keyExtractor={({ contractId }) => contractId}
      renderItem={(item) => <CustomerDealCard item={item} dealHouseType={dealHouseType} type={FULL} />}
    />
  );
}

/**
 * Spread into the subscription query, so these filters are sent as null and the customer's id is
 * what narrows the list.
 */
const anyTime = { searchText: null, status: null, createTimeStart: null, createTimeEnd: null };

function Subscriptions({ customId }: { customId: string }) {
  // Waits in the same way as the contract lists. The page number comes from the list, and the size
  // is the same as theirs.
  const list = usePagedList(
    (page) => newHomeReportApi.getSubscriptionList({ page, size: SIZE, customId, ...anyTime }),
    [customId],
    { isWaiting: !useIsShown() },
  );
  return <PagedList list={list} renderItem={(item) => <CustomerSubscriptionCard item={item} type={FULL} />} />;
}

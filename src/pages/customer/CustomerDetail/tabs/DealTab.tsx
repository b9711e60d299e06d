/*
 * Shows a customer's contracts and subscriptions on three pages, one for each kind of deal, with a
 * link to the deal list once a page is full. The index of the chosen kind drives the captions, the
 * pages, the check for the link and what the next screen is told. The pages share the Deals list
 * and differ in their load and card.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/component/PQComponent/Divider';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { MoreLink } from '@/component/shared/details/MoreLink';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { PagedListReply } from '@/core/paging/pageLoader';
import { CustomerDealCard } from '../../parts/CustomerDealCard';
import { CustomerSubscriptionCard } from '../../parts/CustomerSubscriptionCard';
import { type CustomerLoads, DEALS_SHOWN } from '../useCustomer';

interface Props {
  id: string;
  customerNo: string;
  loads: CustomerLoads;
}

/** What the customer has signed, by the kind of deal. */
export function DealTab({ id, customerNo, loads }: Props) {
  const [dealHouseType, setDealHouseType] = useState(0);
  // The order must match the captions, the pages and DEALS_SHOWN, since one index serves them all:
  // 0 for 二手, 1 for 租赁, 2 for 新房.
  const lists = [loads.tradeContracts, loads.rentContracts, loads.subscriptions];
  // A list as long as its limit may have more behind it, so the link appears; a shorter one is
  // taken as complete. If the limit were 3, two deals would bring no link. Before the data has
  // come the length is undefined and the link stays hidden.
  const isFull = lists[dealHouseType].data?.data?.length === DEALS_SHOWN[dealHouseType];
  const openAll = () => NavigationService.goPage({ dealHouseType, customerNo, customId: id }, 'CustomerDealList');

  return (
    <View style={styles.tab}>
      <View style={styles.top}>
        <CaptionTabs
          captions={['二手', '租赁', '新房']}
          index={dealHouseType}
          onChange={setDealHouseType}
          style={styles.kinds}
        />
        {isFull && <MoreLink onPress={openAll} />}
      </View>
      <TabPages
        index={dealHouseType}
        pages={[
          {
            key: 'trade',
            content: (
              <Deals load={loads.tradeContracts} endText="已加载全部数据">
                {(item) => <CustomerDealCard key={item.contractId} item={item} dealHouseType={0} type={0} />}
              </Deals>
            ),
          },
          {
            key: 'rent',
            content: (
              <Deals load={loads.rentContracts} endText="已加载全部数据">
                {(item) => <CustomerDealCard key={item.contractId} item={item} dealHouseType={1} type={0} />}
              </Deals>
            ),
          },
          {
            key: 'newHome',
            content: (
              <Deals load={loads.subscriptions}>
                {(item) => <CustomerSubscriptionCard key={item.id} item={item} type={0} />}
              </Deals>
            ),
          },
        ]}
      />
    </View>
  );
}

interface DealsProps<Row> {
  load: Load<PagedListReply<Row>>;
  /** Below a deal that is the only one. */
  endText?: string;
  /**
   * Handed straight to map, so the element it returns has to carry its own key.
   */
  children: (row: Row) => ReactNode;
}

/**
 * The comma after Row keeps the parser from reading the type parameter as a JSX tag. A missing or
 * empty list gives the empty state.
 */
const Deals = <Row,>({ load, endText, children }: DealsProps<Row>) => (
  <LoadedPart load={load}>
    {({ data }) =>
      data?.length ? (
        <>
          {data.map(children)}
          {endText && data.length === 1 && <Divider text={endText} style={styles.end} />}
        </>
      ) : (
        <EmptyStates Type="emptyData" _Flex />
      )
    }
  </LoadedPart>
);

const styles = StyleSheet.create({
  tab: { flex: 1 },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(32),
  },
  kinds: { width: scaleSize(360) },
  end: { marginTop: scaleSize(24) },
});

/*
 * Shows three lists about one partner, switched by captions or by swiping, with one search bar
 * above them. The open page and the chosen kinds of house and split live here, because together
 * they name the list that the bar is searching. Each list gets its own applied search back under
 * that same name. The phone button loads the partner's number and asks the user before dialling.
 */
import Phone from 'lucide-react-native/icons/phone';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { dialOrShow, showNumber } from '@/component/shared/contact/dialOrShow';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { AppStorage } from '@/core/AppStorage';
import { useBusy } from '@/core/hooks/useBusy';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import type { ScreenProps } from '@/core/routes';
import { surroundings } from '@/core/surroundings';
import { type PartnerAgent, PartnerAgentService } from '@/services/partnerService';
import { OpeningSearchBar } from '../parts/OpeningSearchBar';
import { ownId } from '../parts/useRealName';
import { useSearches } from '../parts/useSearches';
import { CustomersPage } from './CustomersPage';
import { HousesPage } from './HousesPage';
import { SplitsPage } from './SplitsPage';

interface Params {
  agentDetails: PartnerAgent;
  /** 0 the houses, 1 the customers, 2 the splits. */
  pageTabIndex?: number;
  /** 0 for sale, 1 for rent. */
  houseTabIndex?: number;
}

/**
 * The order is shared with the names in lists and with the pages of the pager, since one index
 * picks from all three. A page that is moved must move in each of them.
 */
const pages = [
  { name: '房源', placeholder: '楼盘名称、区、商圈' },
  { name: '客源', placeholder: '请输入客源姓名、编号' },
  { name: '分成', placeholder: '请输入房源编号、合同编号、客源编号、客源姓名' },
];

/**
 * Asks for the details anew at each call instead of using the partner handed to the screen. A
 * phone number missing from storage is sent as an empty string.
 */
const loadContact = (customerId: string) =>
  PartnerAgentService.getAgentDetails(
    {
      customerId,
      storeBrokerId: ownId(),
      storeBrokerMobile: AppStorage.get('CellPhone') ?? '',
      businessHouseId: null,
      houseType: 3,
      moduleType: 'b_customer_list',
    },
    true,
  );

/** What stands behind the figures of one partner: his houses, his customers, and what the user earns on them. */
export default function ContractAgentDataList({ params }: ScreenProps<Params>) {
  // The state keeps the params of the first render, so the partner stays the same while the screen
  // is open. A missing tab index counts as 0.
  const [{ agentDetails, pageTabIndex = 0, houseTabIndex = 0 }] = useState(params);
  const { customerId } = agentDetails;
  const [index, setIndex] = useState(pageTabIndex);
  const [houseKind, setHouseKind] = useState(houseTabIndex);
  const [splitKind, setSplitKind] = useState(0);
  // With the houses open and rent chosen, index 0 and houseKind 1 give "houses 1". The same
  // strings are built again for appliedTo below, and a different spelling there would cut a list
  // off from its search.
  const lists = [`houses ${houseKind}`, 'customers', `splits ${splitKind}`];
  // The bar follows the open list: changing the page or the kind changes the name given here, and
  // with it the search that the bar works on.
  const searches = useSearches(lists[index]);
  const [, run] = useBusy();
  const isOpen = useIsOpen();

  // An error while the number is loading is swallowed by the catch, so a failed call ends here
  // without a message of its own.
  const call = () =>
    run(async () => {
      const mobile = (await loadContact(customerId))?.mobile;
      // The user may have left while the number was loading. Without this check the toast or the
      // question would turn up over another screen.
      if (!isOpen()) return;
      if (!mobile) Toast.show('号码为空无法拨打');
      else surroundings.ask(`是否拨打:${mobile}`, () => dialOrShow(mobile, showNumber));
    }).catch(() => undefined);

  return (
    <Page title="详情" hideUnderLine rightIcon={Phone} rightIconLabel="拨打电话" rightClick={call}>
      <View style={styles.bar}>
        <CaptionTabs captions={pages.map(({ name }) => name)} index={index} onChange={setIndex} style={styles.tabs} />
        <OpeningSearchBar
          placeholder={pages[index].placeholder}
          value={searches.typed}
          onChangeText={searches.type}
          onSearch={() => searches.search()}
          isApplied={searches.isApplied}
        />
      </View>
      <SwipePager
        index={index}
        onChange={setIndex}
        pages={[
          {
            key: 'houses',
            content: (
              <HousesPage
                customerId={customerId}
                kind={houseKind}
                onKindChange={setHouseKind}
                searchOf={(kind) => searches.appliedTo(`houses ${kind}`)}
              />
            ),
          },
          {
            key: 'customers',
            content: <CustomersPage customerId={customerId} search={searches.appliedTo('customers')} />,
          },
          {
            key: 'splits',
            content: (
              <SplitsPage
                customerId={customerId}
                kind={splitKind}
                onKindChange={setSplitKind}
                searchOf={(kind) => searches.appliedTo(`splits ${kind}`)}
              />
            ),
          },
        ]}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: '#FFFFFF' },
  tabs: { flex: 1 },
});

/*
 * Shows the user's partners in two lists, one for each entry of `tabs`, under one search bar. The
 * captions and the pager both read `index` and report to `setIndex`, so a tap and a swipe lead to
 * the same state. `index` also goes to `useSearches`, from which each list takes the search for
 * its own place. The icon in the title bar and an empty list share `invite`, which opens the
 * poster page and hands on the portrait's id.
 */
import Share2 from 'lucide-react-native/icons/share-2';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { PartnerAgentService } from '@/services/partnerService';
import { useSearches } from '../parts/useSearches';
import { type LoadPartners, PartnerList } from './PartnerList';

interface Params {
  /** Of the user's portrait, for the poster that invites. */
  photoId?: string;
}

/**
 * Takes the place of a reply that is null or undefined, so that a list gets no rows and no pages
 * instead of nothing at all.
 */
const NOBODY = { data: [], totalRecords: 0, totalPages: 0, page: 1 };

/**
 * Captions and pages are both mapped from this array, so they cannot fall out of step. A name is
 * also the key of its page and has to be unique.
 */
const tabs: { name: string; load: LoadPartners }[] = [
  {
    name: '已合作',
    // This list lies one level deeper in its reply than the other one: `?.` covers a missing
    // reply, `??` a missing list within it.
    load: async (query) => (await PartnerAgentService.getAgentList(query, true))?.storeCustomerHouseResult ?? NOBODY,
  },
  { name: '待合作', load: async (query) => (await PartnerAgentService.getAgentInvalidList(query, true)) ?? NOBODY },
];

/** The partners who are bound to the user. */
export default function ContractAgentList({ params: { photoId } }: ScreenProps<Params>) {
  const [index, setIndex] = useState(0);
  const searches = useSearches(index);
  const invite = () => NavigationService.goPage({ photoId }, 'ContractAgentShare');

  return (
    <Page title="全员联动" hideUnderLine rightIcon={Share2} rightIconLabel="邀请合伙人" rightClick={invite}>
      <SearchBar
        placeholder="搜索Pelqo合伙人姓名、电话"
        value={searches.typed}
        onChangeText={searches.type}
        onSubmit={() => searches.search()}
        onClear={() => searches.search('')}
        onCancel={() => {
          Keyboard.dismiss();
          searches.dismiss();
        }}
      />
      <CaptionTabs captions={tabs.map(({ name }) => name)} index={index} onChange={setIndex} style={styles.tabs} />
      <SwipePager
        index={index}
        onChange={setIndex}
        pages={tabs.map(({ name, load }, place) => ({
          key: name,
          content: <PartnerList load={load} search={searches.appliedTo(place)} onInvite={invite} />,
        }))}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ tabs: { backgroundColor: '#FFFFFF' } });

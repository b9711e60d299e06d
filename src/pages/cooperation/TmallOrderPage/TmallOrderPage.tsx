/*
 * Holds the chosen estate for the order list and lets the search screen change it through a
 * callback passed as a navigation parameter.
 */
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { Page } from '@/component/shared/page/Page';
import { NavigationService } from '@/core/NavigationService';
import { TmallOrderList } from './TmallOrderList';

/** Viewings that customers of the outside shop have booked, of one community when it was searched for. */
export default function TmallOrderPage() {
  const [estate, setEstate] = useState<{ id?: string; searchContent: string }>({ searchContent: '' });
  const search = () =>
    NavigationService.goPage(
      {
        searchContent: estate.searchContent,
        // Builds a new object even for the same id, so a repeated choice reloads the list.
        // Cancelling leaves id undefined, which lifts the restriction.
        getEstateIdCallback: (id, text = '') => setEstate({ id, searchContent: text }),
      },
      'SearchTmall',
    );
  return (
    <Page
      title="天猫"
      rightIcon={Search}
      rightIconLabel="搜索"
      isRightIconActive={estate.id !== undefined}
      rightClick={search}
    >
      <TmallOrderList estate={estate} />
    </Page>
  );
}

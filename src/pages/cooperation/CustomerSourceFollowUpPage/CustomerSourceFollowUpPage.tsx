/*
 * Shows a paged list of customers that can be narrowed by a day range, a follow-up status and a
 * name. The three choices are state here and also the dependencies of the paged list, so
 * confirming a panel or closing the search layer is what changes the query. Rows get their stream
 * members grouped by role before they reach the list, and the row component passes that grouped
 * customer on to other screens.
 */
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { ChoicePanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchLayer } from '@/component/shared/lists/SearchLayer';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useRenewal } from '@/component/shared/lists/useRenewal';
import { Page } from '@/component/shared/page/Page';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import type { DayRange } from '@/component/shared/pickers/range';
import { scaleSize } from '@/core/metrics';
import { pushedCustomerApi } from '@/services/pushedCustomerService';
import { groupByRole } from '../parts/pushedCustomers';
import { followStates, PushedCustomerRow, ROW } from './PushedCustomerRow';

const SIZE = 5;

/** The customers whom live streams have handed to the user, or whom his streams have found. */
export default function CustomerSourceFollowUpPage() {
  const [days, setDays] = useState<DayRange>([]);
  // Undefined means that no status is chosen. 0 is a real status, so tests must compare with
  // undefined; a check for truthiness would treat 未跟进 as no choice.
  const [followStatus, setFollowStatus] = useState<number>();
  const [searchText, setSearchText] = useState('');
  const [isSearching, setSearching] = useState(false);

  const list = usePagedList(
    async (page) => {
      // An empty range gives null for both ends, and a range of one day d gives first = d and last
      // = d.
      const [first = null, last = first] = days;
      const reply = await pushedCustomerApi.getCustomerListData({
        startTime: first,
        endTime: last,
        size: SIZE,
        page,
        name: searchText,
        followStatus: followStatus ?? '',
      });
      return { ...reply, data: reply?.data?.map((row) => ({ ...row, roleList: groupByRole(row.userList) })) };
    },
    [days, followStatus, searchText],
  );
  // The name must equal the one that the follow-up form emits after saving, or the list keeps
  // showing the old status.
  useRenewal(list.renew, 'refreshCustomerSourceFollowUpList');

  // Handles searching and cancelling alike: whatever text the layer hands over becomes the keyword
  // in both cases.
  const closeSearch = (typed: string) => {
    setSearching(false);
    setSearchText(typed);
  };

  return (
    <Page
      title="客源跟进"
      showLeftIcon={false}
      rightIcon={Search}
      rightIconLabel="搜索"
      isRightIconActive={searchText !== ''}
      rightClick={() => setSearching(true)}
    >
      <FilterBar
        filters={[
          {
            label: '创建时间',
            text: days.join(' 至 '),
            panel: (panel) => <DateRangePanel {...panel} value={days} onConfirm={setDays} />,
          },
          {
            label: '筛选',
            text: followStatus === undefined ? '' : followStates[followStatus]?.label,
            // An option's value is its position in followStates, so reordering that array changes
            // the code that is sent.
            panel: (panel) => (
              <ChoicePanel
                {...panel}
                title="跟进状态"
                options={followStates.map(({ label }, value) => ({ label, value }))}
                value={followStatus}
                onConfirm={setFollowStatus}
              />
            ),
          },
        ]}
      >
        <PagedList
          list={list}
          keyExtractor={({ customerId }, index) => `${customerId}${index}`}
          rowHeight={() => scaleSize(ROW)}
          onEndReachedThreshold={0.2}
          empty={<NothingFound keyword={searchText} />}
          renderItem={(customer) => <PushedCustomerRow customer={customer} />}
        />
      </FilterBar>
      <SearchLayer
        isOpen={isSearching}
        placeholder="请输入客户姓名"
        text={searchText}
        onSearch={closeSearch}
        onCancel={closeSearch}
      />
    </Page>
  );
}

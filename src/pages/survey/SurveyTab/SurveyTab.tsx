/*
 * Lists booked surveys in two swipeable tabs, which can be narrowed by day, time of day and
 * status, or searched. Each tab has its own `useBookedOrders`; the filter buttons show the filter
 * of the tab in view and hand their choice to its `change`, which replaces the filter and so loads
 * the list anew. Rows have one fixed height, so the list can place them without measuring.
 */
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { ChoicesPanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { PagedList } from '@/component/shared/lists/PagedList';
import { Page } from '@/component/shared/page/Page';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import { singleDay } from '@/component/shared/pickers/range';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { scaleSize } from '@/core/metrics';
import { BookedOrderCard } from '../parts/BookedOrderCard';
import { OrderSearch } from '../parts/OrderSearch';
import { statusOptions, surveyTypes } from '../parts/surveyTypes';
import { useTimeFilter } from '../parts/useTimeFilter';
import { useBookedOrders } from './useBookedOrders';

/** The surveys that an agent has booked, photos and VR tours apart. */
export default function SurveyTab() {
  const [tabIndex, setTabIndex] = useState(0);
  const [isSearching, setSearching] = useState(false);
  const [openFilter, setOpenFilter] = useState<string>();
  // Both hooks run on every render, whichever tab is in view, so that React finds them in the same
  // order and a hidden tab keeps its filter, text and list.
  const pages = [useBookedOrders(0, tabIndex === 0), useBookedOrders(1, tabIndex === 1)];
  const { filter, change, searchText, setSearchText } = pages[tabIndex];
  // It is bound to the tab in view: after a switch the same button shows and changes the other
  // tab's time.
  const timeFilter = useTimeFilter(filter.time, (time) => change({ time }));

  // Closes an open panel before the switch, as it would otherwise stay open over a tab with a
  // different filter.
  const showTab = (index: number) => {
    setOpenFilter(undefined);
    setTabIndex(index);
  };
  const openSearch = () => {
    setOpenFilter(undefined);
    setSearching(true);
  };

  return (
    <Page
      midView={<HeaderTabs tabs={surveyTypes} index={tabIndex} onChange={showTab} />}
      rightIcon={Search}
      rightIconLabel="搜索"
      rightClick={openSearch}
    >
      <FilterBar
        open={openFilter}
        onOpen={setOpenFilter}
        filters={[
          {
            label: '预约拍摄日期',
            text: filter.day,
            // The filter holds a single day, while the panel works with a list. An empty list
            // comes back as '' through the default, which clears the filter and is sent as null.
            panel: (panel) => (
              <DateRangePanel
                {...panel}
                position="top"
                entry="top"
                animationDuration={200}
                swipeToClose={false}
                tapRule={singleDay}
                value={filter.day ? [filter.day] : []}
                onConfirm={([day = '']) => change({ day })}
              />
            ),
          },
          timeFilter,
          {
            label: '实勘状态',
            text: filter.statuses.length ? '实勘状态' : '',
            // The confirmed list replaces the old one whole. An empty list lifts the filter and
            // also clears the button's text.
            panel: (panel) => (
              <ChoicesPanel
                {...panel}
                title="实勘状态"
                options={statusOptions(tabIndex === 0 ? 0 : 1)}
                value={filter.statuses}
                onConfirm={(statuses) => change({ statuses })}
              />
            ),
          },
        ]}
      >
        <SwipePager
          index={tabIndex}
          onChange={showTab}
          pages={pages.map(({ list }, index) => ({
            key: index,
            content: (
              <PagedList
                list={list}
                skeleton="bigList"
                keyExtractor={({ surveyClaimId }) => surveyClaimId}
                rowHeight={() => CARD_HEIGHT}
                onEndReachedThreshold={0.1}
                renderItem={(order) => <BookedOrderCard order={order} height={CARD} />}
              />
            ),
          }))}
        />
      </FilterBar>
      <OrderSearch isOpen={isSearching} onClose={() => setSearching(false)} text={searchText} onType={setSearchText} />
    </Page>
  );
}

/**
 * Design units, as `BookedOrderCard` expects them; a card scales this number itself.
 */
const CARD = 380;
/**
 * The same height scaled, for the list. It covers the gap above a card too: `OrderCard` takes the
 * gap off its own height and adds it back as margin, so a row of 380 is 20 of gap and 360 of card.
 * Change `CARD` alone and both stay in step.
 */
const CARD_HEIGHT = scaleSize(CARD);

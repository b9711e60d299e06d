/*
 * Shows one day's survey orders in two swipeable tabs, under a week calendar, a status filter and
 * a search. Each tab has its own `useAgenda`, whose day, statuses and search text pass down to
 * that tab's `DayOrders`; calendar, filter and search read and write the agenda of the tab in
 * view. `tabIndex` serves both as the place in `pages` and as the survey type, so the order of the
 * tabs must match the types.
 */
import dayjs from 'dayjs';
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { ChoicesPanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { Page } from '@/component/shared/page/Page';
import { WeekCalendar } from '@/component/shared/pickers/WeekCalendar';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { AppStorage } from '@/core/AppStorage';
import { DateUtils } from '@/core/DateUtils';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { OrderSearch } from '../parts/OrderSearch';
import { statusOptions, surveyTypes } from '../parts/surveyTypes';
import { DayOrders } from './DayOrders';
import { useAgenda } from './useAgenda';

/** A photographer's day, photos and VR tours apart; his administrator sees everybody's. */
export default function SurveyPage() {
  // Read from storage once, on the first render. It decides nothing but whether the day's orders
  // show their photographer.
  const [isAdministrator] = useState(() => AppStorage.get('Role') === 'SKM');
  const [tabIndex, setTabIndex] = useState(0);
  const [isSearching, setSearching] = useState(false);
  const [openFilter, setOpenFilter] = useState<string>();
  // Both hooks run on every render and in the same order, as React requires, so a hidden tab keeps
  // its choices. The second argument tells an agenda whether its tab is in view; the hidden one
  // holds back its load.
  const pages = [useAgenda(0, tabIndex === 0), useAgenda(1, tabIndex === 1)];
  const shown = pages[tabIndex];

  const showTab = (index: number) => {
    setOpenFilter(undefined);
    // The index of the tab already in view asks for fresh data, while another index just switches.
    // An open filter is closed first in both cases, since its panel belongs to the tab being left
    // or reloaded.
    if (index === tabIndex) shown.reload();
    else setTabIndex(index);
  };
  const openSearch = () => {
    setOpenFilter(undefined);
    setSearching(true);
  };

  return (
    <Page
      showLeftIcon={false}
      midView={<HeaderTabs tabs={surveyTypes} index={tabIndex} onChange={showTab} />}
      rightIcon={Search}
      rightIconLabel="搜索"
      rightClick={openSearch}
    >
      <FilterBar
        open={openFilter}
        onOpen={setOpenFilter}
        left={<Text style={styles.month}>{dayjs(shown.day).format('YYYY年 MM月')}</Text>}
        filters={[
          {
            label: '实勘状态',
            text: shown.statuses.length ? '实勘状态' : '',
            // Type 0 offers five states and type 1 all eight, as `statusOptions` drops the three
            // VR states for type 0. The comparison also narrows a plain number to a `SurveyType`.
            panel: (panel) => (
              <ChoicesPanel
                {...panel}
                title="实勘状态"
                options={statusOptions(tabIndex === 0 ? 0 : 1)}
                value={shown.statuses}
                onConfirm={shown.setStatuses}
              />
            ),
          },
        ]}
      >
        <WeekCalendar
          startsOnMonday
          day={shown.day}
          marked={shown.marked}
          minDate={DateUtils._format(dayjs().subtract(30, 'day'))}
          maxDate={DateUtils._format(dayjs().add(1, 'day'))}
          onDayPress={shown.setDay}
        />
        <SwipePager
          index={tabIndex}
          onChange={showTab}
          pages={pages.map(({ day, statuses, searchText }, index) => ({
            key: index,
            content: (
              <DayOrders
                type={index === 0 ? 0 : 1}
                isShown={index === tabIndex}
                showsPhotographer={isAdministrator}
                {...{ day, statuses, searchText }}
              />
            ),
          }))}
        />
      </FilterBar>
      <OrderSearch
        isOpen={isSearching}
        onClose={() => setSearching(false)}
        text={shown.searchText}
        onType={shown.setSearchText}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  month: {
    paddingLeft: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
});

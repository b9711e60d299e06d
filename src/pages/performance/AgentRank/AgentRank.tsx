/*
 * Shows the honour lists of the city, one tab per ranking that the skin resource provides, or a
 * notice if it provides none. Rankings holds the shared state: the tab in view, a period for each
 * tab, and whether the calendar is open. Banner, period bar, pager and date panel all read it and
 * change it through showTab and setPeriod, both of which close the calendar.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { Page } from '@/component/shared/page/Page';
import { headerH } from '@/component/shared/page/StatusBarSpacer';
import { useNewDay } from '@/component/shared/page/useNewDay';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import { PeriodBar } from '@/component/shared/pickers/PeriodBar';
import { type Period, thisMonth } from '@/component/shared/pickers/period';
import { useViewSharing } from '@/component/shared/sharing/useViewSharing';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { Device, scaleSize, windowSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { useAppSelector } from '@/store/appStore';
import { RankBanner } from './RankBanner';
import { RankHeader } from './RankHeader';
import { RankList } from './RankList';
import { dateTextFormat, presetNames, type RankKey, type RankTab, rankTabsOf } from './rankTabs';

/** The city's honour list: the ten best stores and agents. */
export default function AgentRank({ params: { type } }: ScreenProps<{ type?: RankKey }>) {
  const skinResource = useAppSelector(({ app }) => app.skinResource);
  // Fixed for the life of the page, since the index and the periods inside Rankings count on the
  // same tabs in the same order.
  const [tabs] = useState(() => rankTabsOf(skinResource));
  // Rankings reads tabs[index] straight away and so needs at least one tab.
  if (tabs.length) return <Rankings tabs={tabs} type={type} />;
  return (
    <Page>
      <EmptyStates Type="noAuthority" _Flex />
    </Page>
  );
}

function Rankings({ tabs, type }: { tabs: RankTab[]; type?: RankKey }) {
  useWholeScreen();
  // An absent or unknown type gives -1 from findIndex, which becomes the first tab.
  const [index, setIndex] = useState(() =>
    Math.max(
      tabs.findIndex(({ key }) => key === type),
      0,
    ),
  );
  // In the order of tabs, so each ranking keeps its own period while the user switches.
  const [periods, setPeriods] = useState(() => tabs.map(() => thisMonth));
  const [isOpen, setOpen] = useState(false);
  const [isScrolled, setScrolled] = useState(false);
  const scroller = useRef<ScrollView>(null);
  // Wraps the content inside the scroller, so the shared picture takes in banner, days and list
  // but not the header.
  const page = useRef<View>(null);
  const { toFriend } = useViewSharing(page, { format: 'jpg' });
  // The copies hold the same values but are new objects, so whatever compares periods by reference
  // sees a change when the day turns.
  useNewDay(() => setPeriods(periods.map((period) => ({ ...period }))));
  // A range with days in it stands for a custom choice and outranks the preset; an empty one means
  // the preset counts.
  const { preset, range } = periods[index];
  const { name, color } = tabs[index];

  const showTab = (next: number) => {
    setOpen(false);
    setIndex(next);
  };
  const setPeriod = (period: Period) => {
    setOpen(false);
    // Only the shown tab gets a new period; the others keep their objects and do not look changed.
    setPeriods(periods.map((each, place) => (place === index ? period : each)));
  };
  const select = (next: number) => {
    // The bar counts the presets first and the custom days after them: with three presets, 0 to 2
    // are presets and 3 is the calendar.
    if (next < presetNames.length) {
      // Tapping the preset already in force only closes the calendar. With custom days set, even
      // the same preset is a change, because it drops them.
      if (range.length || next !== preset) setPeriod({ preset: next, range: [] });
      else setOpen(false);
      return;
    }
    // Must come along with opening, since the scroller is locked while the calendar is open and
    // the user could not scroll up to it.
    scroller.current?.scrollTo({ y: 0, animated: true });
    setOpen(!isOpen);
  };

  // The calendar lies over the list, so while it is open both scrolling and swiping between tabs
  // are held. Confirming no days returns to this month.
  return (
    <View style={styles.screen}>
      <RankHeader color={color} title={isScrolled ? `${name}荣誉榜` : undefined} onShare={toFriend} />
      <ScrollView
        ref={scroller}
        bounces={false}
        scrollEnabled={!isOpen}
        scrollEventThrottle={30}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 10)}
      >
        <View ref={page} collapsable={false} style={styles.page}>
          <RankBanner tabs={tabs} index={index} period={periods[index]} onChange={showTab} />
          <PeriodBar
            presets={presetNames}
            selected={range.length ? presetNames.length : preset}
            customText={dateTextFormat(range)}
            isCalendarOpen={isOpen}
            onSelect={select}
            onClear={() => setPeriod(thisMonth)}
          />
          <View style={styles.list}>
            <SwipePager
              fitsPage
              isFixed={isOpen}
              index={index}
              onChange={showTab}
              pages={tabs.map((tab, place) => ({
                key: tab.key,
                content: <RankList tab={tab} period={periods[place]} />,
              }))}
            />
            <DateRangePanel
              position="top"
              entry="top"
              animationDuration={200}
              swipeToClose={false}
              confirmType="danger"
              isOpen={isOpen}
              onClose={() => setOpen(false)}
              value={range}
              onConfirm={(days) => setPeriod(days.length ? { preset, range: days } : { ...thisMonth })}
            />
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

/** Header, banner, tabs and days above the list. */
const ABOVE = headerH + scaleSize(88 + 200 + 84 + 88);

/**
 * The list fills what ABOVE leaves of the window, so the calendar has room even over a short list.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF' },
  page: { backgroundColor: '#FFFFFF', paddingBottom: scaleSize(Device.isiOSX_pro ? 68 : 24) },
  list: { minHeight: windowSize().height - ABOVE, overflow: 'hidden' },
});

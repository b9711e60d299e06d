/*
 * Shows the follow-ups of one report as a timeline, loaded ten at a time. Writing one happens on
 * another screen, which is opened with the report's id and announces a new entry through an event
 * that makes this list refresh.
 */
import SquarePen from 'lucide-react-native/icons/square-pen';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { FollowUpTimelineItem } from '@/component/shared/newHomes/FollowUpTimelineItem';
import { useEvent } from '@/core/events';
import { useIsShown } from '@/core/hooks/useIsShown';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { newHomeReportApi } from '@/services/newHomeReportService';

const SIZE = 10;

/** How a reported customer is being followed. */
export function FollowUpLogsList({ reportId }: { reportId: string }) {
  // Another report id loads the list anew. The list is told to wait as long as `useIsShown` says
  // no, so a panel that is out of sight does not ask for rows yet.
  const list = usePagedList(
    (page) => newHomeReportApi.getReportFollowUpList({ reportId, page, size: SIZE }),
    [reportId],
    { isWaiting: !useIsShown() },
  );
  // The event brings no report id, so a mounted list refreshes even if the new entry belongs to
  // another report.
  useEvent('refreshReportFollowUpListListener', list.refresh);
  const write = () => NavigationService.goPage({ reportId }, 'ReportFollowUpAdd');

  // An empty list offers a link beside the usual button, and both open the same screen. Each
  // timeline item gets its index and all the rows, not just its own, so it can take its neighbours
  // into account.
  return (
    <View style={styles.panel}>
      <PagedList
        list={list}
        skeleton="estateProgressInfo"
        empty={
          <View style={styles.empty}>
            <EmptyStates Type="emptyData" StatesText="还没有跟进记录" _Height={scaleSize(700)} reduceHeight={0} />
            <Pressable onPress={write} hitSlop={12} accessibilityRole="link">
              <Text style={styles.link}>写第一条跟进</Text>
            </Pressable>
          </View>
        }
        renderItem={(_, index) => <FollowUpTimelineItem index={index} rows={list.rows} hasPhone />}
      />
      <Pressable style={styles.add} onPress={write} accessibilityRole="button" accessibilityLabel="写跟进">
        <SquarePen size={scaleSize(36)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
      </Pressable>
    </View>
  );
}

/**
 * `add` is positioned against the panel and not within the list, so it stays in its corner while
 * the rows scroll. It is also rendered after the list, which puts it on top.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    marginTop: scaleSize(16),
    paddingTop: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  empty: { alignItems: 'center' },
  link: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, textDecorationLine: 'underline', color: TEXT_COLOR.THEME },
  add: {
    position: 'absolute',
    top: scaleSize(30),
    right: scaleSize(22),
    width: scaleSize(50),
    height: scaleSize(50),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
});

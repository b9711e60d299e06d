/*
 * Shows the visits behind one id as a timeline with time, number and remark. The service is asked
 * once, without a page number, and `onlyPage` turns its answer into the form that the shared paged
 * list expects. The number of a visit is not read from the data but counted from its place in the
 * list, so it is right only while the rows arrive newest first and complete.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { onlyPage } from '@/core/paging/pageLoader';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { newHomeReportApi } from '@/services/newHomeReportService';
import type { TakeLookTime } from '@/services/newHomeTakeLookRecords';

/** How often a customer has been at the project, the newest visit first. */
export default function TakeLookHistory({ params: { id } }: ScreenProps<{ id: string }>) {
  const list = usePagedList(async () => onlyPage(await newHomeReportApi.getNewTakeTime(id)), [id]);
  // The numbers run downwards: with 3 visits, index 0 gets 3 - 0 = 3 and index 2 gets 3 - 2 = 1. A
  // single visit is first and last at once and takes both edge styles.
  return (
    <Page title="历史带看时间" style={styles.page}>
      <PagedList
        list={list}
        skeleton="estateProgressInfo"
        keyExtractor={({ key }) => key}
        renderItem={(visit, index) => (
          <Visit
            visit={visit}
            number={list.rows.length - index}
            isFirst={index === 0}
            isLast={index === list.rows.length - 1}
          />
        )}
      />
    </Page>
  );
}

interface VisitProps {
  visit: TakeLookTime;
  number: number;
  isFirst: boolean;
  isLast: boolean;
}

/**
 * The line under the dot fills the height that is left, so it grows with a long remark and reaches
 * down to the next visit. `first` and `last` stand after `visit` in the style array because later
 * entries win.
 */
const Visit = ({ visit, number, isFirst, isLast }: VisitProps) => (
  <View style={[styles.visit, isFirst && styles.first, isLast && styles.last]}>
    <View style={styles.side}>
      <View style={styles.dot} />
      <View style={styles.line} />
    </View>
    <View style={styles.texts}>
      <Text style={styles.time}>{visit.takeLookTime}</Text>
      <Text style={styles.number}>第{number}次带看</Text>
      <Text style={styles.remark}>{visit.remark}</Text>
    </View>
  </View>
);

const DOT = scaleSize(20);
const VISIT = scaleSize(210);
const EDGE = scaleSize(30);

/**
 * Padding counts towards `minHeight`, so the first visit gets EDGE on top of VISIT, 210 + 30 = 240
 * before scaling. Without it the top padding would be taken from the room for its content.
 */
const styles = StyleSheet.create({
  page: { paddingTop: scaleSize(24) },
  visit: {
    flexDirection: 'row',
    gap: scaleSize(20),
    minHeight: VISIT,
    paddingHorizontal: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  first: { minHeight: VISIT + EDGE, paddingTop: EDGE },
  last: { paddingBottom: EDGE },
  side: { width: scaleSize(32), alignItems: 'center' },
  dot: {
    width: DOT,
    height: DOT,
    marginVertical: scaleSize(8),
    borderRadius: DOT / 2,
    backgroundColor: TEXT_COLOR.THEME,
  },
  line: { flex: 1, width: pixelRatio(1), minHeight: scaleSize(109), backgroundColor: 'rgba(87, 129, 187, 0.45)' },
  texts: { flex: 1, gap: scaleSize(12) },
  time: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
  number: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  remark: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
});

/*
 * Puts the links, the choice of a day, the month's hours, the streams and the reports on one
 * scrolling page. The chosen day and channel live here, and changing either loads the streams
 * anew; DayChoice and DayStreams just show the result. An outer component wraps all this to start
 * it afresh with a new day.
 */
import dayjs from 'dayjs';
import { LinearGradient } from 'expo-linear-gradient';
import { useReducer, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FloatingBack } from '@/component/shared/page/FloatingBack';
import { headerH, StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { useNewDay } from '@/component/shared/page/useNewDay';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { anchorApi } from '@/services/anchorService';
import { DayChoice } from './DayChoice';
import { DayStreams } from './DayStreams';
import { MonthHours } from './MonthHours';
import { ReportPager } from './ReportPager';
import { liveDataTypeEnum } from './streams';
import { WorkbenchLinks } from './WorkbenchLinks';

interface Props {
  /** Shows the bottom tab of that name. */
  openTab: (name: string) => void;
  /** Stands above the tabs, with a way back. */
  hasBack?: boolean;
}

/**
 * DayStreams has three colours and room for three rows, so a larger number needs changes there
 * too.
 */
const SHOWN = 3;

/** The day, the month and the customers of an anchor. Everybody else sees the streams. */
export function Workbench(props: Props) {
  const [day, begin] = useReducer((count: number) => count + 1, 0);
  useNewDay(begin);
  // A changed key makes React drop the old page and mount a new one. That renews today, moves the
  // choice back to it and to the first channel, and loads everything again, with no state to reset
  // by hand.
  return <WorkbenchOfDay key={day} {...props} />;
}

function WorkbenchOfDay({ openTab, hasBack = false }: Props) {
  // Read once per mount, so that the week, the first request and the reports agree on one date
  // even while midnight passes.
  const [today] = useState(() => dayjs().format('YYYY-MM-DD'));
  // The day asked for, which is not always the one displayed.
  const [liveDate, setLiveDate] = useState(today);
  const [liveDataType, setLiveDataType] = useState(liveDataTypeEnum[0].key);
  const streams = useLoad(
    () => anchorApi.getLiveSchedulingList({ page: 1, size: SHOWN, startTime: liveDate, type: liveDataType }),
    [liveDate, liveDataType],
  );
  // Having this right is what counts as being an anchor here; without stored rights the answer is
  // false.
  const isAnchor = Boolean(AppStorage.get('Authenticate')?.tabberKwbHome);
  // Once loaded, the day named by the server wins over the one asked for. While loading, after a
  // failure, or when none is named, the requested day is marked, so a press shows at once.
  const shownDay = (streams.status === 'ready' && streams.data?.day) || liveDate;

  // Choosing the same value again would change no state and so load nothing, hence the explicit
  // reload. For days this matters when the server has named another one: the requested day is then
  // unmarked and can be pressed.
  return (
    <WatermarkContainer style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <LinearGradient colors={['#C9DFFC', BACKGROUND_COLOR.BACKGROUND_VI_COLOR]} style={styles.ground} />
        <StatusBarSpacer containStyle={styles.clear} />
        <View style={[styles.blocks, hasBack && styles.belowBack]}>
          <WorkbenchLinks openTab={openTab} />
          <DayChoice
            today={today}
            day={shownDay}
            onDay={(next) => (next === liveDate ? void streams.reload() : setLiveDate(next))}
            channel={liveDataType}
            onChannel={(next) => (next === liveDataType ? void streams.reload() : setLiveDataType(next))}
          />
          <View style={styles.live}>
            <MonthHours isAnchor={isAnchor} />
            <DayStreams load={streams} />
          </View>
          {isAnchor && <ReportPager today={today} />}
        </View>
      </ScrollView>
      {hasBack && <FloatingBack style={styles.back} />}
    </WatermarkContainer>
  );
}

/**
 * ReportPager has the same value to undo this padding.
 */
const EDGE = scaleSize(24);

const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: scaleSize(640) },
  clear: { backgroundColor: 'transparent' },
  blocks: { gap: scaleSize(20), padding: EDGE },
  belowBack: { paddingTop: scaleSize(96) },
  live: { flexDirection: 'row', gap: scaleSize(16) },
  back: { position: 'absolute', top: headerH + scaleSize(20), left: EDGE },
});

/*
 * Shows the live streams of a chosen day, one swipeable page for each channel in
 * `liveDataTypeEnum`. The calendar sets the day, while tabs and pager share one index, so moving
 * either moves the other. The outer component exists to start the inner one afresh through its
 * key.
 */
import dayjs from 'dayjs';
import { useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Page } from '@/component/shared/page/Page';
import { useNewDay } from '@/component/shared/page/useNewDay';
import { MonthCalendar } from '@/component/shared/pickers/MonthCalendar';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { liveDataTypeEnum } from '../parts/streams';
import { StreamsOfChannel } from './StreamsOfChannel';

/** When who is on air. */
export default function AnchorSchedulingPage() {
  // A mere counter used as a key. When `useNewDay` calls `begin` it goes from 0 to 1, and Schedule
  // is mounted anew with today's date and the first tab.
  const [today, begin] = useReducer((count: number) => count + 1, 0);
  useNewDay(begin);
  return (
    <Page title="直播排班" showLeftIcon={false}>
      <Schedule key={today} />
    </Page>
  );
}

function Schedule() {
  // Read once at mounting, so only a new key or a press on the calendar changes it. As the key of
  // each StreamsOfChannel it also gives a newly chosen day a fresh list, with its own scroll
  // position.
  const [day, setDay] = useState(() => dayjs().format('YYYY-MM-DD'));
  // A place in `liveDataTypeEnum`, not a channel's key; captions and pages are built from that
  // same array and so keep the same order.
  const [tab, setTab] = useState(0);

  return (
    <>
      <MonthCalendar range={[day]} onDayPress={setDay} />
      <View style={styles.streams}>
        <CaptionTabs
          captions={liveDataTypeEnum.map(({ name }) => name)}
          index={tab}
          onChange={setTab}
          style={styles.tabs}
          captionStyle={styles.caption}
        />
        <SwipePager
          index={tab}
          onChange={setTab}
          pages={liveDataTypeEnum.map(({ key }) => ({
            key,
            content: <StreamsOfChannel key={day} day={day} channel={key} />,
          }))}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  streams: { flex: 1, marginTop: scaleSize(20) },
  tabs: { height: scaleSize(112), paddingBottom: scaleSize(20), backgroundColor: '#FFFFFF' },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE },
});

import dayjs from 'dayjs';
import { useEffect, useReducer, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useNewDay } from '@/component/shared/page/useNewDay';
import { MonthCalendar } from '@/component/shared/pickers/MonthCalendar';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { anchorApi } from '@/services/anchorService';
import { liveDataTypeEnum } from '../parts/streams';
import { StreamRow } from './StreamRow';

const SIZE = 50;
const MINUTE = 60_000;

/** When who is on air. */
export default function AnchorSchedulingPage() {
  const [today, begin] = useReducer((count: number) => count + 1, 0);
  useNewDay(begin);
  return (
    <Page title="直播排班" showLeftIcon={false}>
      <Schedule key={today} />
    </Page>
  );
}

function Schedule() {
  const [day, setDay] = useState(() => dayjs().format('YYYY-MM-DD'));
  const [tab, setTab] = useState(0);
  const { key: type } = liveDataTypeEnum[tab];
  const now = useNow();
  const list = usePagedList(
    async (page) => {
      const { pageList } = await anchorApi.getLiveSchedulingList({ page, size: SIZE, startTime: day, type });
      const { data = [], totalRecords = 0 } = pageList ?? {};
      return { data, totalRecords, totalPages: Math.ceil(totalRecords / SIZE), page };
    },
    [day, type],
  );

  return (
    <PagedList
      list={list}
      showsVerticalScrollIndicator={false}
      header={
        <View style={styles.calendar}>
          <MonthCalendar range={[day]} onDayPress={setDay} />
        </View>
      }
      sticky={
        <CaptionTabs
          captions={liveDataTypeEnum.map(({ name }) => name)}
          index={tab}
          onChange={setTab}
          style={styles.tabs}
          captionStyle={styles.caption}
        />
      }
      empty={
        <View style={styles.empty}>
          <Text style={styles.emptyText}>当日暂无直播场次</Text>
        </View>
      }
      renderItem={(stream) => <StreamRow stream={stream} now={now} />}
    />
  );
}

/** Streams begin and end while the page is open. */
function useNow() {
  const [now, setNow] = useState(() => dayjs());
  useEffect(() => {
    const timer = setInterval(() => setNow(dayjs()), MINUTE);
    return () => clearInterval(timer);
  }, []);
  return now;
}

const styles = StyleSheet.create({
  calendar: { paddingBottom: scaleSize(20), backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  tabs: { height: scaleSize(112), paddingBottom: scaleSize(20), backgroundColor: '#FFFFFF' },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE },
  empty: {
    alignItems: 'center',
    margin: scaleSize(24),
    paddingVertical: scaleSize(72),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  emptyText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
});

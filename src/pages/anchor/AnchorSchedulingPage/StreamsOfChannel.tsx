import dayjs from 'dayjs';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FAILURE_TEXT } from '@/component/PQComponent/PQBigList/ListFooter';
import type { VirtualListHandle } from '@/component/PQComponent/PQBigList/virtualListProps';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useIsShown } from '@/core/hooks/useIsShown';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { anchorApi } from '@/services/anchorService';
import { stateOf } from '../parts/streams';
import { STREAM_ROW, StreamRow } from './StreamRow';

const SIZE = 50;
const MINUTE = 60_000;

/** All of a day; that of today opens where somebody is on air, or will be next. */
export function StreamsOfChannel({ day, channel }: { day: string; channel: number }) {
  const now = useNow();
  const list = usePagedList(
    async (page) => {
      const asked = { page, size: SIZE, startTime: day, type: channel };
      return (await anchorApi.getLiveSchedulingList(asked))?.pageList ?? {};
    },
    [day, channel],
    { isWaiting: !useIsShown() },
  );

  const scroller = useRef<VirtualListHandle>(null);
  const over = list.rows.filter((stream) => stateOf(stream, now) === 'over').length;
  const isLoaded = list.rows.length > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever reads on is left where he is
  useLayoutEffect(() => {
    if (!over || over === list.rows.length) return;
    // A phone has no rows to scroll to before the next frame.
    const frame = requestAnimationFrame(() => scroller.current?.scrollToOffset(over * STREAM_ROW));
    return () => cancelAnimationFrame(frame);
  }, [isLoaded]);

  return (
    <PagedList
      ref={scroller}
      list={list}
      rowHeight={() => STREAM_ROW}
      empty={<Notice text="当日暂无直播场次" />}
      failed={<Notice text={FAILURE_TEXT} />}
      renderItem={(stream) => <StreamRow stream={stream} now={now} />}
    />
  );
}

/** In place of the rows, where a small phone has no room for a picture. */
const Notice = ({ text }: { text: string }) => (
  <View style={styles.notice}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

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
  notice: {
    alignItems: 'center',
    margin: scaleSize(24),
    paddingVertical: scaleSize(72),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
});

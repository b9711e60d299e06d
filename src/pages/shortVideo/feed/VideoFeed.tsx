import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Divider } from '@/component/PQComponent/Divider';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { LoadFailed } from '@/component/shared/page/LoadFailed';
import { useWeChat } from '@/component/shared/sharing/useWeChat';
import { useEvent } from '@/core/events';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { scaleSize } from '@/core/metrics';
import type { PagedListReply } from '@/core/paging/pageLoader';
import { isLoading, RefreshState } from '@/core/paging/RefreshState';
import type { ConsumerVideo } from '@/services/consumerVideoService';
import { FeedPage } from './FeedPage';
import { UprightPager } from './UprightPager';
import { VideoShareSheet } from './VideoShareSheet';

interface Props {
  /** Stand there before anything is loaded. */
  given?: ConsumerVideo[];
  /** The one that it begins with. */
  first?: number;
  /** What follows after those given; silent unless the screen is empty without it. */
  load: (page: number, isSilent: boolean) => Promise<PagedListReply<ConsumerVideo>>;
  /** Loads nothing before the end of the given ones is near. */
  loadsAtEnd?: boolean;
  /** Over the top of the pages. */
  header: ReactNode;
}

/** So many videos before the last one more are asked for. */
const AHEAD = 3;

const NONE: ConsumerVideo[] = [];

/** Short videos over the whole screen, one a page. The page on screen plays, and only that one is heard. */
export function VideoFeed({ given = NONE, first = 0, load, loadsAtEnd = false, header }: Props) {
  const [index, setIndex] = useState(first);
  /** Ends with a tap or another screen, and begins with a tap or the next page. */
  const [isPlaying, setPlaying] = useState(true);
  const [isSharing, setSharing] = useState(false);
  const isNearEnd = index >= given.length - AHEAD;
  const list = usePagedList((page) => load(page, page > 1 || given.length > 0), [], {
    isWaiting: loadsAtEnd && !isNearEnd,
  });
  const videos = [...given, ...list.rows];
  const { refreshState } = list;
  const withWeChat = useWeChat();
  const openShare = useCallback(() => {
    withWeChat(async () => {
      setSharing(true);
      return true;
    });
  }, [withWeChat]);
  useWholeScreen();

  const loadNext = () => {
    if (refreshState === RefreshState.Idle || refreshState === RefreshState.Failure) list.loadNext();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a failed load is not asked for again at once
  useEffect(() => {
    if (list.rows.length && index >= videos.length - AHEAD) loadNext();
  }, [index, videos.length]);
  useEvent('NetworkReturned', () => {
    if (refreshState === RefreshState.Failure) list.loadNext();
  });

  const turnTo = (next: number) => {
    setIndex(next);
    setPlaying(true);
  };
  const hasEnded = refreshState === RefreshState.NoMoreData || refreshState === RefreshState.EmptyData;

  return (
    <View style={styles.screen}>
      {videos.length > 0 ? (
        <UprightPager
          count={videos.length}
          index={index}
          onTurn={turnTo}
          onEnd={loadNext}
          renderPage={(place) => (
            <FeedPage
              video={videos[place]}
              distance={Math.abs(place - index)}
              isPlaying={isPlaying && place === index}
              onPlayingChange={setPlaying}
              onShare={openShare}
            />
          )}
          footer={
            <Divider
              text={hasEnded ? '没有更多数据了' : '正在加载...'}
              color="rgba(255,255,255,0.3)"
              textColor="rgba(255,255,255,0.7)"
              style={styles.footer}
            />
          }
        />
      ) : (
        <View style={[styles.screen, !isLoading(refreshState) && styles.light]}>
          {isLoading(refreshState) && <ActivityIndicator color="#FFFFFF" size={40} style={styles.middle} />}
          {refreshState === RefreshState.Failure && <LoadFailed onRetry={list.refresh} />}
          {!isLoading(refreshState) && refreshState !== RefreshState.Failure && <EmptyStates Type="emptyData" _Flex />}
        </View>
      )}
      {header}
      <VideoShareSheet isOpen={isSharing} video={videos[index]} onClose={() => setSharing(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000' },
  light: { backgroundColor: '#FFFFFF' },
  middle: { flex: 1 },
  footer: { height: 44, paddingHorizontal: scaleSize(48) },
});

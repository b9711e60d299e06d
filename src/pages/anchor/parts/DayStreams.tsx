/*
 * Lists the streams of a day in a card, with their total in the title, and shows a picture with a
 * line of text when there are none. The load belongs to Workbench, which asks for three streams at
 * most; the colours of the rows and the least height of the card are made for that number.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { PlatformIcon } from '@/component/shared/media/PlatformIcon';
import { platforms } from '@/component/shared/media/videoPlatforms';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { LiveStream, StreamsOfDay } from '@/services/anchorService';
import { anchorOf, timesOf } from './streams';

/**
 * Taken by position in the list. A fourth row would find no colour here and stand without a
 * background.
 */
const liveSchedulingItemBg = ['#EFF5FE', '#FFF6EC', '#EEF9F5'];

/** The first streams of a day; those of another one are gone as soon as it is asked for. */
export function DayStreams({ load }: { load: Load<StreamsOfDay> }) {
  // Data of the former day or channel may still be in a load that is running again. Dropping them
  // keeps old streams from standing under a newly chosen day, and turns the count in the title
  // into "-". A failed load keeps whatever data it has.
  const own = load.status === 'loading' ? { ...load, data: undefined } : load;
  // The total is what the server counts and can exceed the rows: with 7 streams on a day the title
  // says 7 above three of them.
  const { data: streams = [], totalRecords = 0 } = own.data?.pageList ?? {};
  return (
    <LoadedCard title={`今日场次(${own.data ? totalRecords : '-'})`} load={own} style={styles.card}>
      {() =>
        streams.length ? (
          <View style={styles.streams}>
            {streams.map((stream, place) => (
              <StreamRow key={stream.id} stream={stream} ground={liveSchedulingItemBg[place]} />
            ))}
          </View>
        ) : (
          <View style={styles.empty}>
            <Image source={require('@/images/common/EmptyStates/empty_data.png')} style={styles.picture} />
            <Text style={styles.emptyText}>今日暂无直播场次</Text>
          </View>
        )
      }
    </LoadedCard>
  );
}

function StreamRow({ stream, ground }: { stream: LiveStream; ground?: string }) {
  // A stream without roles, or with none that is the anchor's, yields undefined; the empty object
  // lets the row still be drawn, with "-" for the name.
  const { photoAddr, userName } = anchorOf(stream) ?? {};
  return (
    <View style={[styles.stream, { backgroundColor: ground }]}>
      <View style={styles.line}>
        <PlatformIcon platform={platforms[1]} size={36} />
        <Text style={styles.time}>{timesOf(stream)}</Text>
      </View>
      <View style={styles.line}>
        <Avatar onePhotoId={photoAddr} style={styles.photo} />
        <Text style={styles.name} numberOfLines={1}>{`主播：${userName || '-'}`}</Text>
      </View>
    </View>
  );
}

/**
 * Fixed height of a row, which the least height of the card builds on. Three rows and two gaps
 * make 3 × 108 + 2 × 12 = 348, and with 104 for the rest 452, before scaling. An empty or loading
 * card is thus no lower than that and the page does not jump.
 */
const ROW = scaleSize(108);
const GAP = scaleSize(12);
const PHOTO = scaleSize(36);

const styles = StyleSheet.create({
  card: {
    flex: 1,
    /** As high as with all its rows. */
    minHeight: 3 * ROW + 2 * GAP + scaleSize(104),
    gap: scaleSize(16),
    paddingHorizontal: scaleSize(20),
    paddingVertical: scaleSize(20),
    borderRadius: scaleSize(16),
  },
  streams: { gap: GAP },
  stream: {
    height: ROW,
    justifyContent: 'center',
    gap: scaleSize(8),
    paddingHorizontal: scaleSize(16),
    borderRadius: scaleSize(12),
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10) },
  time: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  photo: { width: PHOTO, height: PHOTO },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaleSize(16) },
  picture: { width: scaleSize(220), height: scaleSize(168), resizeMode: 'contain' },
  emptyText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});

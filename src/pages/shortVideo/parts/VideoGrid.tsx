/*
 * Shows a paged list of videos as a grid under a title. The flat list is cut into rows, and each
 * row becomes one item of PagedList, which keeps the other fields of the caller's list. For each
 * video coverOf supplies what the cover and the spoken label need.
 */
import { type ComponentProps, useMemo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import type { PagedListSource } from '@/component/shared/lists/usePagedList';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { VideoCover } from './VideoCover';

interface Props<Video> extends Pick<ComponentProps<typeof PagedList>, 'skeleton' | 'empty' | 'onEndReachedThreshold'> {
  list: PagedListSource<Video>;
  /** Above the first row. */
  title: string;
  /**
   * Must be at least 1, since the number of rows comes from dividing by it.
   */
  columns: number;
  /** Of each cell. */
  size: { width: number; height: number };
  /** Between the cells, and at both sides. */
  gap: number;
  /**
   * With 0 the cells reach the edges and stay square, and the title falls back to a margin of 24.
   */
  margin: number;
  coverOf: (video: Video) => { thumb?: string; duration?: number; name?: string };
  onPress: (video: Video) => void;
  /** The mark on the cover, where a tap beside it does something else. */
  onPlay?: (video: Video) => void;
}

/** Videos side by side, each with its length. */
export function VideoGrid<Video>({
  list,
  title,
  columns,
  size,
  gap,
  margin,
  coverOf,
  onPress,
  onPlay,
  ...face
}: Props<Video>) {
  // Seven videos in three columns give ceil(7 / 3) = 3 rows, with places 0 to 2, 3 to 5 and 6; the
  // last row may be short. The memo keeps the same row arrays until the videos or the columns
  // change.
  const rows = useMemo(
    () =>
      Array.from({ length: Math.ceil(list.rows.length / columns) }, (_, row) =>
        list.rows.slice(row * columns, (row + 1) * columns),
      ),
    [list.rows, columns],
  );
  // The rowHeight of cell plus gap must match what a row really takes, which is the cell and a
  // bottom padding of gap. Rows and cells are keyed by place, so they should hold no state that
  // belongs to a video.
  return (
    <PagedList
      {...face}
      list={{ ...list, rows }}
      header={<Text style={[styles.title, { marginHorizontal: margin || scaleSize(24) }]}>{title}</Text>}
      keyExtractor={(_row, place) => String(place)}
      rowHeight={() => size.height + gap}
      renderItem={(videos) => (
        <View style={[styles.row, { gap, paddingHorizontal: margin, paddingBottom: gap }]}>
          {videos.map((video, place) => {
            // The name goes only into the spoken label; the rest is passed on to VideoCover.
            const { name, ...cover } = coverOf(video);
            // The play area comes after the cover as a sibling and lies over its lower left
            // corner, where playMark "left" draws the mark. Without onPlay it is not there, and a
            // tap on the mark counts as onPress.
            return (
              <View key={place}>
                <Pressable
                  style={({ pressed }) => pressed && styles.pressed}
                  onPress={() => onPress(video)}
                  accessibilityRole="button"
                  accessibilityLabel={name || '视频'}
                >
                  <VideoCover {...cover} playMark="left" style={[size, margin > 0 && styles.round]} />
                </Pressable>
                {onPlay && (
                  <Pressable
                    style={styles.play}
                    onPress={() => onPlay(video)}
                    accessibilityRole="button"
                    accessibilityLabel="播放"
                  />
                )}
              </View>
            );
          })}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  title: {
    paddingVertical: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  row: { flexDirection: 'row' },
  round: { borderRadius: scaleSize(12) },
  pressed: { opacity: 0.8 },
  play: { position: 'absolute', left: 0, bottom: 0, width: scaleSize(88), height: scaleSize(88) },
});

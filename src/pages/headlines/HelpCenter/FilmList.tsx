/*
 * Shows the help films in lines of two. useTopics delivers a flat list, and only its rows are
 * replaced by pairs before PagedList gets it.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { HelpFilm } from '../parts/HelpFilm';
import { TOPICS, useTopics } from './TopicList';

/**
 * Serves as both the row height told to the list and the height of the line's style, so the two
 * agree.
 */
const LINE_HEIGHT = scaleSize(336);

/**
 * A pair starts at each even index: [a, b, c] becomes [[a, b], [c]]. No pair is empty, so
 * keyExtractor can rely on a first film.
 */
const inPairs = <One,>(all: One[]) => all.flatMap((_, index) => (index % 2 ? [] : [all.slice(index, index + 2)]));

/** The films of the help, two in a line. */
export function FilmList() {
  const list = useTopics(TOPICS.video);
  const lines = useMemo(() => inPairs(list.rows), [list.rows]);
  return (
    <PagedList
      list={{ ...list, rows: lines }}
      skeleton="renderVideoList"
      keyExtractor={([{ id }]) => id}
      rowHeight={() => LINE_HEIGHT}
      onEndReachedThreshold={0.1}
      renderItem={(films) => (
        <View style={styles.line}>
          {films.map(({ id, topicName, ...film }) => (
            <HelpFilm key={id} {...film} title={topicName} height={212} lines={2} style={styles.film} />
          ))}
        </View>
      )}
    />
  );
}

const GAP = scaleSize(24);

/**
 * Two films and three gaps fill the width: 375 with gaps of 12 leaves 169.5 for each.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: GAP, height: LINE_HEIGHT, paddingTop: GAP, paddingHorizontal: GAP },
  film: { width: (deviceWidth - 3 * GAP) / 2 },
});

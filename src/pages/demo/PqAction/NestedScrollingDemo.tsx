/*
 * Places a list with pull-to-refresh and load-more inside a page that scrolls too. Both actions
 * are simulated with a half-second timer, which first changes the rows and then tells the list
 * through its ref that the work is over.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { NormalFooter } from '@/component/shared/lists/NormalFooter';
import { NormalHeader } from '@/component/shared/lists/NormalHeader';
import { type SpringScrollHandle, SpringScrollView } from '@/component/shared/lists/SpringScrollView';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

const titles = ['First Item', 'Second Item', 'Third Item'];
/**
 * Titles repeat every three rows: id 4 gives 4 % 3 = 1, Second Item.
 */
const samples = Array.from({ length: 30 }, (_, id) => ({ id, title: titles[id % titles.length] }));

/** A list inside a page that scrolls; two of the page's bands stay at its top. */
export function NestedScrollingDemo() {
  const list = useRef<SpringScrollHandle>(null);
  const [loaded, setLoaded] = useState<typeof samples>([]);
  // Until something is loaded the samples stand in, so the list starts with 30 rows.
  const rows = loaded.length ? loaded : samples;

  const refresh = () =>
    setTimeout(() => {
      // Replaces whatever was appended, which brings the list back to 30 rows.
      setLoaded(samples);
      list.current?.endRefresh();
    }, 500);
  const loadMore = () =>
    setTimeout(() => {
      // Works on the rows held when the timer fires, not when it was set. After a refresh 30 rows
      // become 60, with the same ids twice, which is why the rows are keyed by index.
      setLoaded((held) => [...held, ...samples]);
      list.current?.endLoading();
    }, 500);

  return (
    <ScrollView nestedScrollEnabled stickyHeaderIndices={[1, 3]}>
      <View style={{ height: 300 }} />
      <View style={[styles.band, { backgroundColor: '#F7D774' }]} />
      <View style={[styles.band, { backgroundColor: '#B39DDB' }]} />
      <View style={styles.list}>
        <SpringScrollView
          ref={list}
          refreshHeader={NormalHeader}
          onRefresh={refresh}
          loadingFooter={NormalFooter}
          onLoading={loadMore}
        >
          {rows.map(({ title }, index) => (
            <Text key={index} style={styles.row}>
              {title}
            </Text>
          ))}
        </SpringScrollView>
      </View>
      <View style={{ height: 200 }} />
    </ScrollView>
  );
}

/**
 * The list's fixed height keeps its rows scrolling inside it instead of stretching the page.
 */
const styles = StyleSheet.create({
  band: { height: 100 },
  list: { height: 500, backgroundColor: '#FFFFFF' },
  row: { padding: scaleSize(32), fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});

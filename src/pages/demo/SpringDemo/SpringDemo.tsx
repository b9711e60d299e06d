/*
 * Simulates a paged list to try pulling down for a refresh and scrolling on for more. No data is
 * fetched: timers of 800 ms stand in for requests, and the number of rows is the only state. Each
 * timer changes the count first and then tells the scroll view that the work is over.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { NormalFooter } from '@/component/shared/lists/NormalFooter';
import { NormalHeader } from '@/component/shared/lists/NormalHeader';
import { type SpringScrollHandle, SpringScrollView } from '@/component/shared/lists/SpringScrollView';
import { Page } from '@/component/shared/page/Page';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

const PAGE = 15;
/**
 * Gives 45 rows, reached after two loads: 15, 30, 45.
 */
const ALL = 3 * PAGE;

/** Shows the springy scroll view with its header and footer. */
export default function SpringDemo() {
  const view = useRef<SpringScrollHandle>(null);
  const [count, setCount] = useState(PAGE);

  const refresh = () =>
    setTimeout(() => {
      // Back to the first 15 rows, which also turns allLoaded off so that loading can start again.
      setCount(PAGE);
      // The ref is null once the page has gone, and the call is then skipped.
      view.current?.endRefresh();
    }, 800);
  const loadMore = () =>
    setTimeout(() => {
      // Adds to the count at the moment the timer fires, so a refresh that ended in between is
      // respected.
      setCount((now) => now + PAGE);
      view.current?.endLoading();
    }, 800);

  return (
    <Page title="弹性滚动">
      <SpringScrollView
        ref={view}
        refreshHeader={NormalHeader}
        onRefresh={refresh}
        loadingFooter={NormalFooter}
        onLoading={loadMore}
        allLoaded={count >= ALL}
      >
        {Array.from({ length: count }, (_, index) => (
          <Text key={index} style={styles.row}>{`第 ${index + 1} 行`}</Text>
        ))}
      </SpringScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  row: {
    marginTop: scaleSize(16),
    padding: scaleSize(32),
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    color: TEXT_COLOR.TITLE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
});

/*
 * Puts the page together from a scrolling list and a header laid over it. The list carries
 * SummaryHead, the sticky DetailBar and one VideoTotalsRow per record. The summary is loaded once
 * here, while useAgentVideos owns the tab, period and keyword and gives one paged source for each
 * tab. DetailBar reports changes to that hook, which then loads the matching rows. The search
 * screen gets the hook's search function as its callback, so its keyword comes back the same way.
 */
import { useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { DETAILS_HEADER, DetailsHeader } from '@/component/shared/details/DetailsHeader';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import type { PagedListSource } from '@/component/shared/lists/usePagedList';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { shortVideoApi } from '@/services/shortVideoService';
import type { AgentVideos, StoreVideos } from '@/services/videoFigureRecords';
import { DetailBar } from './DetailBar';
import { SummaryHead } from './SummaryHead';
import { useAgentVideos } from './useAgentVideos';
import { VideoTotalsRow } from './VideoTotalsRow';

/** Shows a manager who of his people makes short videos, and what they bring. */
export default function MyAgentVideoData() {
  const { closeScreen } = useScreen();
  // Kept in a ref so that the same value lasts across renders and DetailsHeader stays connected to
  // it. Scrolling sets it directly, without rendering the page again.
  const scrolled = useRef(new Animated.Value(0)).current;
  // An empty answer becomes an empty object, which SummaryHead shows as zeros; undefined is left
  // to mean that nothing has arrived yet.
  const summary = useLoad(async () => (await shortVideoApi.getMyAgentData()) ?? {}, []);
  const { tabIndex, dateIndex, searchContent, agents, stores, switchTab, switchDate, search } = useAgentVideos();
  // Any index other than 0 selects the stores. The row's isAgent is derived from the same index,
  // so the two have to change together.
  const list: PagedListSource<AgentVideos | StoreVideos> = tabIndex ? stores : agents;

  // Reloads the totals along with the rows of the tab in view; the other tab's source is left
  // alone. It is passed after the spread of list, since otherwise the source's own refresh would
  // replace it.
  const refresh = () => {
    summary.reload();
    list.refresh();
  };

  return (
    <WatermarkContainer style={styles.page}>
      <PagedList
        list={{ ...list, refresh }}
        header={<SummaryHead summary={summary.data} />}
        sticky={
          <DetailBar
            tabIndex={tabIndex}
            onTab={switchTab}
            dateIndex={dateIndex}
            onDate={switchDate}
            isFiltered={Boolean(searchContent)}
            onSearch={() => NavigationService.goPage({ sureSearchCallback: search, searchContent }, 'MyAgentSearch')}
          />
        }
        empty={
          <View style={styles.inPlaceOfRows}>
            <NothingFound keyword={searchContent ?? ''} />
          </View>
        }
        failed={
          <View style={styles.inPlaceOfRows}>
            <EmptyStates Type="loadingFailed" StatesText="加载失败，点击重新加载" _Flex />
          </View>
        }
        coveredTop={DETAILS_HEADER}
        onScroll={(offset) => scrolled.setValue(offset)}
        renderItem={(row, index) => (
          <VideoTotalsRow row={row} isAgent={!tabIndex} isFirst={index === 0} isLast={index === list.rows.length - 1} />
        )}
      />
      <DetailsHeader isTitled controls={[]} onBack={closeScreen} scrolled={scrolled} fadeEnd={DETAILS_HEADER} />
    </WatermarkContainer>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  inPlaceOfRows: {
    flexGrow: 1,
    minHeight: scaleSize(560),
    marginHorizontal: scaleSize(24),
    marginBottom: scaleSize(24),
    borderBottomLeftRadius: scaleSize(20),
    borderBottomRightRadius: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
});

/*
 * Searches the knowledge base by a keyword. SearchScreen calls its child function with the
 * keyword, and Found turns that into a paged request that starts anew when the keyword changes. If
 * nothing matches, a notice with the keyword and a service hint take the place of the rows.
 */
import { StyleSheet, View } from 'react-native';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchScreen } from '@/component/shared/lists/SearchScreen';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { scaleSize } from '@/core/metrics';
import { helpApi } from '@/services/helpService';
import { KnowledgeRow } from '../parts/KnowledgeRow';
import { ServiceHint } from '../parts/ServiceHint';

/** Questions and answers by their words. */
export default function KnowledgeBaseSearch() {
  return <SearchScreen placeholder="搜索问题或答案">{(keyword) => <Found keyword={keyword} />}</SearchScreen>;
}

/**
 * Lower than the rows of the tag tab; the list and the row must get the same value.
 */
const ROW = scaleSize(92);

/**
 * A component of its own, since a hook called directly in the child function would belong to
 * SearchScreen's render.
 */
function Found({ keyword }: { keyword: string }) {
  const list = usePagedList((page) => helpApi.getKnowledgeBaseList({ searchText: keyword, page, size: 20 }), [keyword]);
  return (
    <PagedList
      list={list}
      skeleton="smallList"
      rowHeight={() => ROW}
      empty={
        <View style={styles.nothing}>
          <NothingFound keyword={keyword} />
          <ServiceHint style={styles.service} />
        </View>
      }
      renderItem={(entry) => <KnowledgeRow entry={entry} height={ROW} keyword={keyword} />}
    />
  );
}

const styles = StyleSheet.create({
  nothing: { flex: 1 },
  service: { marginBottom: scaleSize(320) },
});

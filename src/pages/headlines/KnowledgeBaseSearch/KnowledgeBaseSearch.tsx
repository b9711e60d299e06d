import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { useFocus } from '@/component/shared/lists/useFocus';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { helpApi } from '@/services/helpService';
import { KnowledgeRow } from '../parts/KnowledgeRow';
import { ServiceHint } from '../parts/ServiceHint';

/** Questions and answers by their words. */
export default function KnowledgeBaseSearch() {
  const [text, setText] = useState('');
  const [keyword, setKeyword] = useState('');
  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <SearchBar
        ref={useFocus()}
        value={text}
        onChangeText={setText}
        onSubmit={() => setKeyword(text.trim())}
        onClear={() => setKeyword('')}
        placeholder="搜索问题或答案"
      />
      <WatermarkContainer>{keyword !== '' && <Found keyword={keyword} />}</WatermarkContainer>
    </View>
  );
}

const ROW = scaleSize(92);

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
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  nothing: { flex: 1 },
  service: { marginBottom: scaleSize(320) },
});

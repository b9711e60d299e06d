/*
 * Looks up a store by name and hands the chosen one back to the screen that asked. The typed text
 * is trimmed and settles into a keyword, which keys the paged list, so a new keyword loads the
 * list afresh. Rows come from one of two services, depending on the params, and are brought to one
 * shape before they are shown. A tap passes the row to the caller's callback and closes the
 * screen.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { HighlightedText } from '@/component/shared/details/HighlightedText';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { useScreen } from '@/core/hooks/useScreen';
import { useSettled } from '@/core/hooks/useSettled';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { entrustApi } from '@/services/entrustService';

export interface FoundStore {
  id: string;
  name: string;
}

interface Params {
  /**
   * Called with the tapped store just before this screen closes; leaving in another way doesn't
   * call it.
   */
  searchStore: (store: FoundStore) => void;
  /** Only the stores that may keep the keys of this community are found. */
  isConfigStore?: boolean;
  estateId?: string;
}

const SIZE = 20;

/** Finds the store that keeps a key. */
export default function KeyStoreSearch({ params }: ScreenProps<Params>) {
  const { searchStore, isConfigStore, estateId = '' } = params;
  const { closeScreen } = useScreen();
  const [typed, setTyped] = useState('');
  // Trimming comes first, so that "ab" and "ab " are the same keyword. Submitting calls search
  // with the text at once.
  const [keyword, search] = useSettled(typed.trim());
  const list = usePagedList(
    async (page) => {
      // The two services name the same filter differently, storeName here and name below, and the
      // community is sent to the first alone.
      const reply = isConfigStore
        ? await entrustApi.getConfigAddKeyStoreList({ page, size: SIZE, estateId, storeName: keyword })
        : await entrustApi.getAddKeyStoreList({ page, size: SIZE, isClosed: false, name: keyword });
      // A row may carry id and name or storeId and storeName; the first that isn't null or
      // undefined is taken, else ''. A reply without data becomes an empty page.
      const stores = (reply?.data ?? []).map((row) => ({
        id: row.id ?? row.storeId ?? '',
        name: row.name ?? row.storeName ?? '',
      }));
      // The rest of the reply is kept beside the mapped rows, for the list that receives it.
      return { ...reply, data: stores };
    },
    [keyword],
  );
  const choose = (store: FoundStore) => {
    searchStore(store);
    closeScreen();
  };

  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <SearchBar
        value={typed}
        onChangeText={setTyped}
        onSubmit={() => search(typed.trim())}
        placeholder="请输入门店名称"
      />
      <WatermarkContainer>
        <PagedList
          list={list}
          skeleton="singleLine"
          renderItem={(store) => (
            <Pressable onPress={() => choose(store)} accessibilityRole="button">
              <View style={styles.row}>
                <HighlightedText text={store.name} keyword={keyword} style={styles.name} />
              </View>
              <DividerLine />
            </Pressable>
          )}
        />
      </WatermarkContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  row: { height: scaleSize(96), justifyContent: 'center', paddingHorizontal: scaleSize(32) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});

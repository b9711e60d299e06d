/*
 * Searches for an estate by name and hands the chosen one back to the screen that opened this one.
 * Typed text has to settle before it becomes the queried name, and the list waits while that name
 * is empty. Picking a row and cancelling leave through the same function, which first reports
 * through the callback in the params and then closes the screen.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { useFocus } from '@/component/shared/lists/useFocus';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { useSettled } from '@/core/hooks/useSettled';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { estateApi } from '@/services/estateService';

interface Params {
  /**
   * Gets the estate's id and the typed text after a choice, and neither after cancelling, which
   * the order page takes as no restriction.
   */
  getEstateIdCallback: (estateId?: string, text?: string) => void;
  searchContent?: string;
}

/** Finds the community whose viewing orders are to be shown; "取消" shows those of all again. */
export default function SearchTmall({ params: { getEstateIdCallback, searchContent = '' } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  const [typed, setTyped] = useState(searchContent);
  // Trimmed first, so blanks alone count as no name, and ' ab ' is the same search as 'ab'.
  const [estateName, search] = useSettled(typed.trim(), 300);
  const list = usePagedList((page) => estateApi.searchEstateName({ estateName, size: 30, page }), [estateName], {
    isWaiting: !estateName,
  });

  // Blank input starts no search: it shows the toast and returns false to the search bar.
  const submit = () => {
    if (typed.trim()) return search(typed.trim());
    Toast.show('请输入搜索关键字');
    return false;
  };
  // The text is what the user typed, not the estate's full name, so reopening the search fills the
  // field with the same keyword.
  const leaveWith = (estateId?: string, text?: string) => {
    getEstateIdCallback(estateId, text);
    closeScreen();
  };

  return (
    <Page title="搜索小区">
      <SearchBar
        ref={useFocus()}
        value={typed}
        onChangeText={setTyped}
        onSubmit={submit}
        placeholder="请输入小区名称"
        onCancel={() => leaveWith()}
      />
      {estateName ? (
        <PagedList
          list={list}
          skeleton="singleLine"
          failureText="加载失败，点击重新加载"
          empty={<NothingFound keyword={estateName} />}
          onEndReachedThreshold={0.5}
          renderItem={({ id, name }) => (
            <PressableCard style={styles.row} onPress={() => leaveWith(id, typed.trim())}>
              <Text style={styles.name}>{name}</Text>
            </PressableCard>
          )}
        />
      ) : (
        <EmptyStates Type="emptyData" StatesText="暂无内容" _Flex />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  row: {
    marginHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});

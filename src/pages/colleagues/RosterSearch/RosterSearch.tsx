import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { useFocus } from '@/component/shared/lists/useFocus';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { rosterApi } from '@/services/rosterService';
import { ROSTER_ROW, RosterMemberItem } from '../parts/RosterMemberItem';

/** People of the roster by their names. */
export default function RosterSearch() {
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
        placeholder="请输入姓名"
      />
      <WatermarkContainer>{keyword !== '' && <Found keyword={keyword} />}</WatermarkContainer>
    </View>
  );
}

function Found({ keyword }: { keyword: string }) {
  const list = usePagedList((page) => rosterApi.postMemberList({ name: keyword, page, size: 10 }), [keyword]);
  return (
    <PagedList
      list={list}
      skeleton="singleImgeLine"
      rowHeight={() => ROSTER_ROW}
      empty={<EmptyStates Type="searchEmptyData" _Flex />}
      renderItem={(member) => <RosterMemberItem item={member} keyword={keyword} />}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR } });

/*
 * Lets the user search for houses in tabs, one for each kind that permittedKinds returns. One text
 * field serves all tabs: while it is blank they show past and popular searches, otherwise
 * suggestions for the trimmed text. Whether the words were typed, tapped in the history or chosen
 * as a row, they are first added to the history of the current kind and then passed to the
 * results.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { useFocus } from '@/component/shared/lists/useFocus';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { AppStorage } from '@/core/AppStorage';
import { permittedKinds } from '../houseKindTabs';
import { openResults } from '../openResults';
import { HistoryAndHot } from './HistoryAndHot';
import { SuggestionList } from './SuggestionList';
import { searchHistory } from './searchHistory';
import { nameOf, type Suggestion } from './suggestions';

/** The house search of the home page: what one types, searched for before, or is asked for most. */
export default function HomeSearchHouse() {
  // Worked out once, so that `position` keeps pointing at the same tab while the screen is open.
  const [tabs] = useState(() => permittedKinds(AppStorage.get('Authenticate')));
  const [position, setPosition] = useState(0);
  const field = useFocus();
  const [keywords, setKeywords] = useState('');
  // The fallback covers a position without a tab, as when no kind is permitted.
  const kind = tabs[position]?.kind ?? 1;

  const searchFor = (text: string) => {
    // The history trims the text itself and skips a blank one; the results are opened even then,
    // with an empty searchText.
    searchHistory.add(kind, text);
    openResults({ kind, searchText: text.trim() });
  };
  const searchIn = (row: Suggestion) => {
    // The history takes the name without the id. Tapped there later, the same entry is searched
    // for as plain text and no longer as this one row.
    searchHistory.add(kind, nameOf(row));
    openResults({ kind, searchText: nameOf(row), chosenId: row.id });
  };

  // Tabs and pager share `position`, so a tap and a swipe move both. A suggestion list beside the
  // current tab is told that it is not shown.
  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <CaptionTabs captions={tabs.map(({ caption }) => caption)} index={position} onChange={setPosition} />
      <SearchBar
        ref={field}
        value={keywords}
        onChangeText={setKeywords}
        onSubmit={() => {
          searchFor(keywords);
          return false;
        }}
        placeholder="搜索小区名称/楼盘名称"
      />
      <DividerLine />
      <WatermarkContainer>
        <SwipePager
          index={position}
          onChange={setPosition}
          pages={tabs.map((tab, at) => ({
            key: tab.kind,
            content: keywords.trim() ? (
              <SuggestionList
                kind={tab.kind}
                keywords={keywords.trim()}
                isShown={at === position}
                onChoose={searchIn}
              />
            ) : (
              <HistoryAndHot kind={tab.kind} onSearch={searchFor} onChoose={searchIn} />
            ),
          }))}
        />
      </WatermarkContainer>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFFFFF' } });

/*
 * Gathers a keyword for the search of short videos and opens the results with it. Whatever the
 * source, the keyword passes through goToNextPage, which records it in the history before it
 * navigates. While the user types, suggestions are asked for and shown in a panel over the history
 * and the popular keywords. Answers may come late, so each change of the text outdates the request
 * before it.
 */
import { useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { useFocus } from '@/component/shared/lists/useFocus';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { askAfterEqual } from '@/core/http/request';
import { latestOnly } from '@/core/latestOnly';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { AboveKeyboard } from '@/device/keyboard';
import { consumerVideoApi, type KeywordItem } from '@/services/consumerVideoService';
import { useKeywordHistory } from '../parts/keywordHistory';
import { VideoSearchHeader } from '../parts/VideoSearchHeader';
import { HistoryRows } from './HistoryRows';
import { HotKeywords } from './HotKeywords';
import { SuggestionPanel } from './SuggestionPanel';

/**
 * Read anew at each call, so a request carries the city stored at that moment, or an empty text if
 * there is none.
 */
const cityCode = () => AppStorage.get('regionCode') ?? '';

/** What to look for among the short videos: typed, suggested, looked for before, or looked for by many. */
export default function ShortVideoSearch() {
  const [keywords, setKeywords] = useState('');
  const [isOpenModalBox, setOpenModalBox] = useState(false);
  const [searchKeyWordsList, setSearchKeyWordsList] = useState<KeywordItem[]>([]);
  // The ref keeps the first guard for the life of the screen. A new one on each render would know
  // nothing of the requests already under way.
  const suggestions = useRef(latestOnly()).current;
  const history = useKeywordHistory();
  const field = useFocus();
  const hotKeyWords = useLoad(async () => {
    const found = (await consumerVideoApi.getHotKeyWords(cityCode())) ?? [];
    // Drops empty entries: [a, null, b] becomes [a, b]. HotKeywords takes each entry apart and
    // would fail on a null.
    return found.flatMap((one) => one || []);
  }, []);

  const goToNextPage = (keyWords = '') => {
    Keyboard.dismiss();
    // An empty keyword leaves the history as it is, and a known one moves to the front.
    history.keywordsDeviceStorage(keyWords);
    NavigationService.goPage({ keyWords }, 'ShortVideoSearchResult');
  };

  const type = async (text: string) => {
    setKeywords(text);
    // Comes before the checks for empty text, so that clearing the field also outdates the running
    // request. Otherwise its answer would open the panel over an empty field.
    const isNewest = suggestions.begin();
    if (!text) return;
    if (!text.trim()) return Toast.show('请输入搜索内容');
    const ask = () => consumerVideoApi.searchShortVideoTags({ text, cityCode: cityCode() }, true);
    // Who takes a letter back may still wait for what he has typed before.
    const found = await askAfterEqual(ask, isNewest).catch(() => undefined);
    // A failed or outdated request changes nothing. An answer of null goes on as an empty list,
    // for which the panel says that nothing was found.
    if (found === undefined || !isNewest()) return;
    setSearchKeyWordsList(found ?? []);
    setOpenModalBox(true);
  };
  const submit = () => {
    Keyboard.dismiss();
    const wanted = keywords.trim();
    if (!wanted) return Toast.show('请输入搜索内容');
    // Called off before the panel closes, as a late answer would open it again behind the results.
    suggestions.cancel();
    setOpenModalBox(false);
    goToNextPage(wanted);
  };
  const cancel = () => {
    Keyboard.dismiss();
    suggestions.cancel();
    setKeywords('');
    setOpenModalBox(false);
    setSearchKeyWordsList([]);
  };

  // The cancel button also depends on the panel, because deleting the text by hand leaves the
  // panel open.
  return (
    <AboveKeyboard style={styles.page}>
      <VideoSearchHeader
        ref={field}
        value={keywords}
        onChangeText={type}
        onSubmit={submit}
        button={keywords || isOpenModalBox ? { text: '取消', onPress: cancel } : undefined}
      />
      <View style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <HistoryRows {...history} onChoose={goToNextPage} />
          <HotKeywords hotKeyWords={hotKeyWords.data ?? []} onChoose={goToNextPage} />
        </ScrollView>
        <SuggestionPanel
          isOpen={isOpenModalBox}
          suggestions={searchKeyWordsList}
          keywords={keywords}
          onChoose={goToNextPage}
          onClosed={() => setOpenModalBox(false)}
        />
      </View>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  content: { gap: scaleSize(32), paddingHorizontal: scaleSize(32), paddingBottom: scaleSize(48) },
});

/*
 * Shows the videos found for a keyword page by page and lets the user search again in place. The
 * text in the field and the keyword searched for are kept apart, and only a submit carries the one
 * over to the other. A tapped card opens the player with the rows loaded so far, so that the user
 * can go on from there.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { consumerVideoApi } from '@/services/consumerVideoService';
import { useKeywordHistory } from '../parts/keywordHistory';
import { VideoSearchHeader } from '../parts/VideoSearchHeader';
import { FoundVideoCard } from './FoundVideoCard';

/** The short videos that fit a keyword. */
export default function ShortVideoSearchResult({ params: { keyWords } }: ScreenProps<{ keyWords: string }>) {
  // Both states take the param on the first render only. `typed` follows each letter, `wanted`
  // only a submit; with a single state each letter would start a new search.
  const [typed, setTyped] = useState(keyWords);
  const [wanted, setWanted] = useState(keyWords);
  const { keywordsDeviceStorage } = useKeywordHistory();
  // `wanted` is listed as a dependency because the rows belong to it: another keyword needs
  // another list. The page comes from usePagedList, with ten videos to each.
  const list = usePagedList(
    (page) =>
      consumerVideoApi.searchShortVideo({
        text: wanted,
        cityCode: AppStorage.get('regionCode') ?? '',
        page,
        size: 10,
      }),
    [wanted],
  );
  const search = () => {
    Keyboard.dismiss();
    const text = typed.trim();
    // Blank input ends here, so the list and its keyword stay as they were and nothing enters the
    // history.
    if (!text) {
      Toast.show('请输入搜索内容');
      return false;
    }
    keywordsDeviceStorage(text);
    // The trimmed text is what is searched for; the field keeps what was typed, blanks included.
    setWanted(text);
    return events.emit('FilterSubmitted');
  };

  return (
    <View style={styles.page}>
      <VideoSearchHeader
        value={typed}
        onChangeText={setTyped}
        onSubmit={search}
        button={{ text: '搜索', onPress: search }}
      />
      <PagedList
        list={list}
        skeleton="companyList"
        empty={<NothingFound keyword={wanted} />}
        renderItem={(video, currentIndex) => (
          <FoundVideoCard
            video={video}
            onPress={() => NavigationService.goPage({ listData: list.rows, currentIndex }, 'ShortVideoListPlayer')}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR } });

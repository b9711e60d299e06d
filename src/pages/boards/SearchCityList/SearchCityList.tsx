/*
 * Lets the user pick a city by the phone's position, from the list of sections, or from that list
 * narrowed by a search. Typing changes only the text in the field; submitting copies it to the
 * state from which the shown sections are computed. Both ways of picking end in choose, which
 * tells the caller and closes the screen.
 */
import { useMemo, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { ContactBook } from '@/component/shared/lists/ContactBook';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { LoadFailed } from '@/component/shared/page/LoadFailed';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type CitySection, dataScreenApi, type ScreenCity } from '@/services/dataScreenService';
import { PositionRow } from './PositionRow';

interface Params {
  /** Hears which city has been chosen. */
  switchSortCity: (city: ScreenCity) => void;
}

/**
 * The entry for all cities, told apart by its null cityCode. It is a section like the others, so
 * the search and the lookup in PositionRow reach it too.
 */
const everywhere: CitySection = { firstWord: '#', orgCitys: [{ cityCode: null, cityName: '全部', cityId: '1' }] };

/**
 * The flag is handed in by useLoad and passed on inverted. An empty answer stays empty and gets no
 * 全部 section, or the list would show that one entry instead of its empty state.
 */
async function loadCities(isQuiet: boolean) {
  const sections = (await dataScreenApi.getCityList(!isQuiet)) ?? [];
  return sections.length ? [everywhere, ...sections] : [];
}

/**
 * Used for the entry's style and for the height told to ContactBook, so the two agree.
 */
const ROW = scaleSize(88);

/** The cities of the network, by their initials or by name. */
export default function SearchCityList({ params: { switchSortCity } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  const [searchText, setSearchText] = useState('');
  const [searched, setSearched] = useState('');
  // A failure takes the place of the list only while there are no sections; those already held
  // stay on screen.
  const { data: sections, status, reload } = useLoad(loadCities, []);

  const book = useMemo(() => {
    // The match is exact, on the name or the tag, so 上 alone doesn't find a city named 上海.
    const isFound = ({ cityName, tag }: ScreenCity) => cityName === searched || tag === searched;
    // Keeps or drops whole sections, so one matching city brings along the others under its
    // initial.
    const shown = (sections ?? []).filter(({ orgCitys }) => !searched || orgCitys.some(isFound));
    return Object.fromEntries(shown.map(({ firstWord, orgCitys }) => [firstWord, orgCitys]));
  }, [sections, searched]);

  // The default is worked out at each call, so a plain submit() takes the field's present text,
  // trimmed. An empty search brings back all sections and also loads them again.
  const submit = (text = searchText.trim()) => {
    setSearched(text);
    if (!text) reload();
  };
  const cancel = () => {
    setSearchText('');
    // The text is passed explicitly because searchText still holds what was typed until the next
    // render.
    submit('');
  };
  const choose = (city: ScreenCity) => {
    // The caller hears of the city first, while this screen is still open.
    switchSortCity(city);
    closeScreen();
  };

  return (
    <Page
      hideUnderLine
      midView={
        <SearchInput
          value={searchText}
          onChangeText={setSearchText}
          onSubmit={() => submit()}
          placeholder="请输入城市搜索"
          style={styles.search}
        />
      }
      rightView={
        <Pressable style={styles.cancel} onPress={cancel} accessibilityRole="button">
          <Text style={styles.cancelText}>取消</Text>
        </Pressable>
      }
    >
      <PositionRow cities={sections?.flatMap(({ orgCitys }) => orgCitys)} onChoose={choose} />
      {status === 'failed' && !sections ? (
        <LoadFailed onRetry={reload} />
      ) : (
        <ContactBook
          marksFirst
          book={book}
          keyOf={({ cityId }) => cityId}
          entryHeight={ROW}
          renderEntry={(city) => (
            <Pressable style={styles.city} onPress={() => choose(city)} accessibilityRole="button">
              <Text style={styles.name} numberOfLines={1}>
                {city.cityName}
              </Text>
            </Pressable>
          )}
          empty={sections ? <EmptyStates Type="emptyData" _Flex /> : null}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  search: { flexGrow: 0, flexBasis: 'auto', alignSelf: 'stretch', marginLeft: -scaleSize(48) },
  cancel: { height: '100%', justifyContent: 'center', paddingHorizontal: scaleSize(24) },
  cancelText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  city: {
    height: ROW,
    justifyContent: 'center',
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});

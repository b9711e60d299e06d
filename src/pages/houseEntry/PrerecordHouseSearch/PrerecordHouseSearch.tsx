/*
 * Takes a search from the user and hands it back through one of two callbacks, then closes. In
 * exact mode typing looks up communities and choosing one calls `accurateSearch`; in free mode
 * there is no lookup and submitting calls `blurSearch`. The page finds no houses itself: the list
 * that opened it does so with what it receives.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { HighlightedText } from '@/component/shared/details/HighlightedText';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { estateApi, type NamedEstate } from '@/services/estateService';

interface Params {
  /** The list that asks. */
  houseType: string;
  /** Gets what was typed, also when it is empty. */
  blurSearch: (text: string) => void;
  accurateSearch: (estate: NamedEstate) => void;
}

/**
 * The most communities a lookup asks for, as no second page follows.
 */
const SIZE = 20;
/**
 * Given to the list as row height and to the row style as height, so both must use this constant.
 */
const ROW = scaleSize(96);

/** Finds houses recorded in advance: by a community that is chosen here, or by any text. */
export default function PrerecordHouseSearch({ params: { blurSearch, accurateSearch } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  const [isExact, setExact] = useState(true);
  // Each mode has its own text. Typing in one, switching and switching back brings the first text
  // back unchanged, and the lookup does not react to free text.
  const [typed, setTyped] = useState({ exact: '', free: '' });
  const text = isExact ? typed.exact : typed.free;
  // Free mode and an empty field both stop the lookup and take the result list off the page.
  const isSearching = isExact && typed.exact !== '';

  // The page number is ignored and `totalPages` is put after the spread, so it overrides whatever
  // the server reports. The list therefore sees a single page; without the override it could ask
  // for a second one and get the first again.
  const estates = usePagedList(
    async () => ({
      ...(await estateApi.searchEstateName({ page: 1, size: SIZE, estateName: typed.exact })),
      totalPages: 1,
    }),
    [typed.exact],
    { isWaiting: !isSearching },
  );

  const submit = () => {
    // In exact mode the text alone is no answer: a community has to be chosen from the results, so
    // the submit key does nothing.
    if (isExact) return;
    // An empty text is passed on too. In `PrerecordHouseList` that clears the search text and
    // brings back the unsearched list.
    blurSearch(typed.free);
    closeScreen();
  };
  const choose = (estate: NamedEstate) => {
    // The whole estate is handed over before the screen closes; which part of it counts is up to
    // the caller.
    accurateSearch(estate);
    closeScreen();
  };

  // The search bar edits the text of the current mode through a computed property name, leaving
  // the other text as it was. Where a result lacks its area or its district, `filter(Boolean)`
  // drops it, so no stray dash is shown.
  return (
    <Page title="搜索">
      <SearchBar
        value={text}
        onChangeText={(next) => setTyped({ ...typed, [isExact ? 'exact' : 'free']: next })}
        onSubmit={submit}
        placeholder="请输入楼盘、录入人姓名"
      />
      <Pressable
        style={styles.exact}
        onPress={() => setExact(!isExact)}
        accessibilityRole="checkbox"
        aria-checked={isExact}
      >
        <ChosenMark isChosen={isExact} />
        <Text style={styles.text}>精确搜索</Text>
        <Text style={styles.hint}>#楼盘名称#</Text>
      </Pressable>
      {isSearching && (
        <PagedList
          list={estates}
          skeleton="singleLine"
          rowHeight={() => ROW}
          empty={<NothingFound keyword={typed.exact} />}
          renderItem={(estate) => (
            <PressableCard style={styles.row} onPress={() => choose(estate)}>
              <HighlightedText text={estate.name} keyword={typed.exact} style={styles.text} />
              <Text style={styles.hint}>{[estate.countryName, estate.tradeName].filter(Boolean).join(' - ')}</Text>
            </PressableCard>
          )}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  exact: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    paddingHorizontal: scaleSize(28),
    paddingBottom: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  row: {
    justifyContent: 'center',
    gap: scaleSize(4),
    height: ROW,
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  hint: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});

/*
 * Takes a keyword for one of the tabs of the house page and hands back what the user picks. On
 * tabs 0 and 1 the text feeds pages of results, one for each kind, and a tap on a row decides; on
 * tab 2 there are no results and submitting applies the text itself. A pick travels in one of two
 * ways: text and schools are written to the store and then applied by fuzzySearch, a community
 * goes straight to preciseSearch. Either way the screen then closes.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { useFocus } from '@/component/shared/lists/useFocus';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { setPointParams } from '@/core/analytics';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import type { FoundEstate } from '@/services/houseService';
import { houseListActions } from '@/store/actions/houseListActions';
import { searchPointOf } from '@/store/actions/houseListPaging';
import { useAppDispatch } from '@/store/appStore';
import type { HouseParameters } from '@/store/houseParameters';
import { SearchResults } from './SearchResults';
import { type Found, kindsFor, type SearchKind } from './searchKinds';
import { useTrailingText } from './useTrailingText';

interface Params {
  tabIndex: number;
  /** Applies the text, or the school, that was written before. */
  fuzzySearch: (kind?: 'school') => void;
  preciseSearch: (estate: FoundEstate & { countryName?: string }) => void;
}

/**
 * Picked by tabIndex, so the order has to match the tabs.
 */
const PLACEHOLDERS = [
  '请输入楼盘/维护人姓名/房源编号/学校',
  '请输入楼盘、维护人姓名、房源编号',
  '请输入区域或楼盘名称',
];

/** The keyword search of the house tab: communities, agents, houses and schools while one types. */
export default function HouseListSearch({ params }: ScreenProps<Params>) {
  const { tabIndex, fuzzySearch, preciseSearch } = params;
  const dispatch = useAppDispatch();
  const { closeScreen } = useScreen();
  const input = useFocus();
  const [keywords, setKeywords] = useState('');
  const [position, setPosition] = useState(0);
  // Tab 2 gets an empty search text and no kinds, and its results are not rendered at all.
  const isLive = tabIndex !== 2;
  const [searchText, searchNow] = useTrailingText(isLive ? keywords : '');
  const kinds = isLive ? kindsFor(tabIndex) : [];

  // The effect does nothing but leave a cleanup behind, so the search state is reset however the
  // screen is left, be it by a pick or by going back.
  useEffect(
    () => () => {
      dispatch(houseListActions.houseSearchResetState());
    },
    [dispatch],
  );

  /** Writes what was picked and lets the house tab apply it. */
  const apply = <Field extends 'SearchText' | 'SchoolObj'>(field: Field, value: HouseParameters[Field]) => {
    setPointParams({ action: searchPointOf(tabIndex) });
    // Has to come before fuzzySearch, which takes no text and relies on what has been written for
    // this tab.
    dispatch(houseListActions.houseListChangePara(field, value, tabIndex));
    fuzzySearch(field === 'SchoolObj' ? 'school' : undefined);
    closeScreen();
  };

  // A school is stored as an object with id and name, a house as its code and an agent as the
  // name; a missing code or name becomes an empty text. Any other kind is treated as a community.
  // A house with the code "A12" thus ends as SearchText "A12".
  const choose = (kind: SearchKind, row: Found) => {
    if (kind === 'school') return apply('SchoolObj', { id: row.id, name: row.schoolName });
    if (kind === 'house') return apply('SearchText', row.houseCode ?? '');
    if (kind === 'agent') return apply('SearchText', row.name ?? '');
    // Passes the whole row instead of a text and leaves the store alone; the row's countyName is
    // handed on under the name countryName.
    preciseSearch({ ...(row as FoundEstate), tradeName: row.tradeName, countryName: row.countyName });
    closeScreen();
  };

  // Submitting on tabs 0 and 1 only searches and leaves the screen open, since a row must still be
  // chosen. On tab 2 it applies the keywords as typed and closes. Tab 0 searches for "trade", tab
  // 1 for "rent".
  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <SearchBar
        ref={input}
        value={keywords}
        onChangeText={setKeywords}
        onSubmit={() => (isLive ? searchNow() : apply('SearchText', keywords))}
        placeholder={PLACEHOLDERS[tabIndex]}
      />
      <DividerLine />
      <WatermarkContainer>
        {isLive && (
          <>
            <CaptionTabs captions={kinds.map(({ caption }) => caption)} index={position} onChange={setPosition} />
            <SwipePager
              index={position}
              onChange={setPosition}
              pages={kinds.map((each, at) => ({
                key: each.kind,
                content: (
                  <SearchResults
                    {...each}
                    searchText={searchText}
                    houseType={tabIndex === 0 ? 'trade' : 'rent'}
                    isShown={at === position}
                    onChoose={(row) => choose(each.kind, row)}
                  />
                ),
              }))}
            />
          </>
        )}
      </WatermarkContainer>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFFFFF' } });

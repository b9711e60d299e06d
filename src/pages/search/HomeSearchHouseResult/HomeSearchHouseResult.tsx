/*
 * Shows the results of a search, with a page for each permitted house kind, starting at the kind
 * that was searched from. The search reaches the pages through the store: useSearch writes the
 * words and a chosen row there and then reports that it is ready, and not before that is the pager
 * mounted. The chosen estate and the search words are obtained once up here and handed to all
 * pages. The field at the top is no input; a tap on it closes the screen, just as the back button
 * does.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { AppStorage } from '@/core/AppStorage';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize, setSpText } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { searchHouseActions } from '@/store/actions/searchHouseActions';
import { useAppDispatch } from '@/store/appStore';
import { permittedKinds } from '../houseKindTabs';
import type { ResultParams } from '../openResults';
import { ResultPage } from './ResultPage';
import { useChosenEstate } from './useChosenEstate';
import { useSearchWords } from './useSearchWords';

/** Houses and projects found by a keyword, a community or a project. */
export default function HomeSearchHouseResult({ params }: ScreenProps<ResultParams>) {
  const { closeScreen } = useScreen();
  // False in the first render, because effects run after it. Pages mounted at that point could
  // load with the filters of an earlier search.
  const isReady = useSearch(params);
  const [rights] = useState(() => AppStorage.get('Authenticate'));
  const [tabs] = useState(() => permittedKinds(rights));
  // findIndex gives -1 when the kind has no tab; Math.max turns that into 0, the first tab.
  const [position, setPosition] = useState(() =>
    Math.max(
      tabs.findIndex(({ kind }) => kind === params.kind),
      0,
    ),
  );
  // For kind 3 the chosen id is that of a project, so no estate is looked up. The hook is still
  // called, as hooks must run in the same order at each render.
  const estate = useChosenEstate(params.kind === 3 ? undefined : params.chosenId);
  const words = useSearchWords();

  // Without a searchText the field shows its hint in grey, as after a blank search.
  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <View style={styles.header}>
        <IconButton icon={ChevronLeft} label="返回" size={48} color={TEXT_COLOR.TITLE} onPress={closeScreen} />
        <Pressable style={styles.field} onPress={closeScreen} accessibilityRole="search">
          <Text style={[styles.keyword, !params.searchText && styles.hint]} numberOfLines={1}>
            {params.searchText || '搜索小区名称/楼盘名称'}
          </Text>
        </Pressable>
      </View>
      <CaptionTabs captions={tabs.map(({ caption }) => caption)} index={position} onChange={setPosition} />
      <WatermarkContainer>
        {isReady && (
          <SwipePager
            index={position}
            onChange={setPosition}
            pages={tabs.map(({ kind }) => ({
              key: kind,
              content: <ResultPage kind={kind} estate={estate} {...words} isInGroup={Boolean(rights?.Thisgroup)} />,
            }))}
          />
        )}
      </WatermarkContainer>
    </View>
  );
}

/** Writes what is searched for before the first list loads, and leaves nothing of it behind. */
function useSearch({ kind, searchText, chosenId }: ResultParams) {
  const dispatch = useAppDispatch();
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    const { searchHouseChangeFilter, searchHouseResetState } = searchHouseActions;
    // Has to come first: after the other dispatches it would wipe out what they have just written.
    dispatch(searchHouseResetState());
    dispatch(searchHouseChangeFilter('searchText', searchText, 0));
    if (chosenId && kind === 3) dispatch(searchHouseChangeFilter('HouseId', chosenId, 3));
    // The estate is written for both 1 and 2, whichever of them was searched from, so that the
    // choice holds on either tab. A project is written for 3 alone.
    if (chosenId && kind !== 3) {
      for (const each of [1, 2]) dispatch(searchHouseChangeFilter('EstateID', chosenId, each));
    }
    // Stays true from here on. If the params change later, the pages remain mounted while the
    // filters are reset and written again.
    setReady(true);
    // Runs when the screen closes and also before the effect repeats for new params.
    return () => {
      dispatch(searchHouseResetState());
    };
  }, [dispatch, kind, searchText, chosenId]);

  return isReady;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    height: scaleSize(96),
    paddingHorizontal: scaleSize(24),
  },
  field: {
    flex: 1,
    justifyContent: 'center',
    height: scaleSize(68),
    paddingHorizontal: scaleSize(28),
    borderRadius: scaleSize(34),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
  },
  keyword: { fontSize: setSpText(26), color: TEXT_COLOR.TITLE },
  hint: { color: TEXT_COLOR.T_999 },
});

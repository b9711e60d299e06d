/*
 * Lists the cities by group, with a search field above and an index of the group names at the
 * right edge. Typed text reaches the filter after a short pause, the filtered cities are grouped,
 * and the groups are flattened into rows of equal height for a FlatList. Scrolling marks the group
 * at the top in the index, and pressing an index entry scrolls to its group. The chosen city
 * belongs to the parent.
 */
import Check from 'lucide-react-native/icons/check';
import { useEffect, useMemo, useRef, useState } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View, type ViewToken } from 'react-native';
import { Button } from '@/component/PQComponent';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { LoadFailed } from '@/component/shared/page/LoadFailed';
import type { Load } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { UserCity } from '@/services/accountService';
import { choiceStyles } from './choiceStyles';
import { groupCities, searchCities } from './cities';
import { SearchBar } from './SearchBar';

interface Props {
  cities: Load<UserCity[]>;
  city: UserCity | undefined;
  onChoose: (city: UserCity) => void;
  onNext: () => void;
}

/**
 * A heading or a city. group is the position in cityGroupData and links a row to its index entry;
 * the presence of letter tells the two apart.
 */
type Row = { group: number } & ({ letter: string } | { city: UserCity });

/**
 * Milliseconds without typing before the filter follows.
 */
const SEARCH_PAUSE = 150;

export function CityPage({ cities, city, onChoose, onNext }: Props) {
  const [searchText, setSearchText] = useState('');
  // searchText follows each keystroke, while filter is what the list is built from. The search
  // button copies one to the other without waiting.
  const [filter, setFilter] = useState('');
  const [selectedWordIndex, setSelectedWordIndex] = useState(0);
  const list = useRef<FlatList<Row>>(null);

  // Each keystroke clears the timer of the one before, so quick typing filters once, at the end.
  // The cleanup also stops the timer on unmount.
  useEffect(() => {
    const timer = setTimeout(() => setFilter(searchText), SEARCH_PAUSE);
    return () => clearTimeout(timer);
  }, [searchText]);

  const cityGroupData = useMemo(() => groupCities(searchCities(cities.data ?? [], filter)), [cities.data, filter]);
  // Groups A with two cities and B with one give five rows: A, city, city, B, city, with group 0,
  // 0, 0, 1, 1. Each heading comes right before its cities, which showGroup relies on.
  const rows = useMemo(
    () =>
      cityGroupData.flatMap(({ groupName, data }, group): Row[] => [
        { group, letter: groupName },
        ...data.map((entry) => ({ group, city: entry })),
      ]),
    [cityGroupData],
  );
  // FlatList doesn't accept a new onViewableItemsChanged while mounted, so the first function is
  // kept in a ref. It may use only its argument and the state setter, since other values would
  // stay those of the first render. With no row in view it falls back to group 0.
  const followScroll = useRef(({ viewableItems }: { viewableItems: ViewToken<Row>[] }) =>
    setSelectedWordIndex(viewableItems[0]?.item.group ?? 0),
  ).current;

  // The first row of a group is its heading. In the example above, group 1 is found at index 3,
  // which getItemLayout places at three row heights, so the list can jump to rows that it has not
  // drawn yet.
  const showGroup = (group: number) => {
    setSelectedWordIndex(group);
    list.current?.scrollToIndex({ index: rows.findIndex((row) => row.group === group), animated: false });
  };

  // Without rows there are three cases: a failed load offers a retry, a finished one says that
  // nothing was found, and during loading the space stays blank. The next button waits for a city.
  return (
    <>
      <Text style={choiceStyles.title}>城市选择</Text>
      <SearchBar value={searchText} onChangeText={setSearchText} onSearch={() => setFilter(searchText)} />
      <View style={styles.body}>
        {rows.length > 0 ? (
          <FlatList
            ref={list}
            data={rows}
            keyExtractor={(row) => ('letter' in row ? row.letter : row.city.cityCode)}
            getItemLayout={(_, index) => ({ index, length: ROW, offset: ROW * index })}
            onViewableItemsChanged={followScroll}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item }) =>
              'letter' in item ? (
                <Text style={styles.letter}>{item.letter}</Text>
              ) : (
                <Pressable style={styles.row} onPress={() => onChoose(item.city)} accessibilityRole="button">
                  <Text style={styles.city}>{item.city.cityName}</Text>
                  {item.city.cityCode === city?.cityCode && (
                    <Check size={scaleSize(40)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
                  )}
                </Pressable>
              )
            }
          />
        ) : cities.status === 'failed' ? (
          <LoadFailed onRetry={cities.reload} />
        ) : (
          cities.status === 'ready' && <EmptyStates Type="emptyData" _Flex />
        )}
        <View style={styles.letters}>
          {cityGroupData.map(({ groupName }, index) => (
            <Pressable
              key={groupName}
              onPress={() => showGroup(index)}
              style={styles.indexLetter}
              accessibilityRole="button"
            >
              <Text style={[styles.indexText, index === selectedWordIndex && styles.indexSelected]}>{groupName}</Text>
            </Pressable>
          ))}
        </View>
      </View>
      <View style={choiceStyles.footer}>
        <Button type="primary" text="下一步" disabled={!city} onPress={onNext} style={choiceStyles.button} />
      </View>
    </>
  );
}

/**
 * getItemLayout computes offsets from this height, so headings and city rows must both keep it. A
 * different height in either style would make the index scroll to the wrong place.
 */
const ROW = scaleSize(96);

/**
 * City rows end 88 units before the right edge, which keeps the check mark clear of the 72 wide
 * index. The index column lies over the list, and box-none lets touches beside its letters reach
 * the rows underneath.
 */
const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  letter: {
    height: ROW,
    paddingHorizontal: scaleSize(32),
    paddingTop: scaleSize(44),
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.T_999,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: ROW,
    marginLeft: scaleSize(32),
    marginRight: scaleSize(88),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  city: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  letters: { position: 'absolute', right: 0, top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'box-none' },
  indexLetter: { width: scaleSize(72), height: scaleSize(44), alignItems: 'center', justifyContent: 'center' },
  indexText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  indexSelected: { fontWeight: '600', color: TEXT_COLOR.THEME },
});

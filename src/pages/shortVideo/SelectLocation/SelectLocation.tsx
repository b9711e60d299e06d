/*
 * Asks the user for a place by keyword and gives the tapped one to the `callback` that came in
 * with the params, as usePlace does when it opens this screen. Typing only changes the text; a
 * request goes out on submit, and its answer is kept beside the text. Both together decide what is
 * drawn: the found places, or the place that holds at present. Choosing hands the place over and
 * closes the screen, while a tap on the present place closes it without a call.
 */
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { HighlightedText } from '@/component/shared/details/HighlightedText';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { LINE_COLOR, PublicStyles, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { baseApi, type FoundPlace } from '@/services/baseService';
import { formatDistance } from './formatDistance';

interface Params {
  /** The place that holds at present. */
  loactionName?: string;
  /**
   * usePlace cuts the `location` of the place at its comma, longitude first: "120.1,30.2" becomes
   * "120.1" and "30.2".
   */
  callback?: (place: FoundPlace) => void;
}

/** Finds a place by its name and hands it back. */
export default function SelectLocation({ params: { loactionName = '', callback } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  const [searchText, setSearchText] = useState('');
  /** Of the last search; there was none yet, or its text was taken out again. */
  const [locationList, setLocationList] = useState<FoundPlace[]>();

  const type = (text: string) => {
    // Kept trimmed, so blanks alone count as no text, and the request and the highlighting get the
    // bare keyword.
    setSearchText(text.trim());
    // An emptied field forgets its results, or the next letter typed would bring the old rows
    // back. A text that is merely changed keeps them until the next search answers.
    if (!text) setLocationList(undefined);
  };
  const search = async () => {
    if (!searchText) return;
    const found = await baseApi.mapKeyWordsSearch({ keyword: searchText, location: null }, true).catch(() => undefined);
    // A failed request comes out as undefined and leaves the earlier rows standing. An answer of
    // null counts as a search without a match and shows the empty state.
    if (found !== undefined) setLocationList(found ?? []);
  };
  const choose = (place: FoundPlace) => {
    callback?.(place);
    closeScreen();
  };

  // Rows need both a text and an answer. Until the first search has answered, the present place
  // stays in view even while the user types, and with an empty `loactionName` there is nothing
  // below the bar.
  return (
    <Page title="所在位置" style={styles.page}>
      <View style={styles.bar}>
        <SearchInput value={searchText} onChangeText={type} onSubmit={search} placeholder="请输入关键词搜索" />
      </View>
      {searchText && locationList ? (
        <FlatList
          data={locationList}
          keyExtractor={(_place, index) => String(index)}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={!locationList.length && styles.whole}
          ListEmptyComponent={<EmptyStates Type="noFollowHouse" StatesText="没有找到相关地点" _Flex />}
          renderItem={({ item }) => <PlaceRow place={item} keyword={searchText} onPress={() => choose(item)} />}
        />
      ) : (
        loactionName !== '' && (
          <Pressable style={styles.row} onPress={closeScreen} accessibilityRole="button">
            <Text style={styles.name} numberOfLines={1}>
              {loactionName}
            </Text>
          </Pressable>
        )
      )}
    </Page>
  );
}

function PlaceRow({ place, keyword, onPress }: { place: FoundPlace; keyword: string; onPress: () => void }) {
  const { name = '', distance, district = '', address } = place;
  // District and address run together without a blank between them. If both are empty the row
  // shows "-", and the divider is left out as there is nothing to part from the distance.
  const where = district + (address ?? '');
  return (
    <Pressable
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={onPress}
      accessibilityRole="button"
    >
      <HighlightedText text={name} keyword={keyword} style={styles.name} isBold />
      <View style={styles.facts}>
        <Text style={styles.fact}>{formatDistance(distance)}</Text>
        {Boolean(distance && where) && <View style={[PublicStyles.columnSeparator, styles.divider]} />}
        <Text style={[styles.fact, styles.where]} numberOfLines={1}>
          {where || '-'}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * `whole` lets the content of an empty list grow to the full height, and `where` gives the address
 * the width that the distance leaves.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: '#FFFFFF' },
  bar: { flexDirection: 'row', paddingHorizontal: scaleSize(24), paddingVertical: scaleSize(16) },
  whole: { flexGrow: 1 },
  row: {
    gap: scaleSize(10),
    marginHorizontal: scaleSize(32),
    paddingVertical: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  pressed: { opacity: 0.6 },
  name: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TITLE },
  facts: { flexDirection: 'row', alignItems: 'center' },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  where: { flex: 1 },
  divider: { alignSelf: 'center', height: scaleSize(20), marginHorizontal: scaleSize(12) },
});

/*
 * Searches places by keyword and lists them for choosing, below a header with a grab bar and the
 * input. The parent holds the typed text, the submitted keyword and the selected place; a search
 * runs when the keyword changes, not on each keystroke. Each result's location text is parsed into
 * a coordinate, both to mark the selected row and to hand the place to onChoose.
 */
import Check from 'lucide-react-native/icons/check';
import { type ComponentProps, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { HighlightedText } from '@/component/shared/details/HighlightedText';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { useLoad } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { Coordinate } from '@/device/map';
import { baseApi, type FoundPlace } from '@/services/baseService';

export interface Place extends Coordinate {
  name: string;
}

/**
 * The placeholder is fixed here and left out of the accepted properties; everything else goes
 * straight to the input.
 */
export const PlaceSearchHeader = (input: Omit<ComponentProps<typeof SearchInput>, 'placeholder'>) => (
  <View style={styles.header}>
    <View style={styles.grabBar} />
    <View style={styles.field}>
      <SearchInput {...input} placeholder="搜索地点" />
    </View>
  </View>
);

interface Props {
  keyword: string;
  /** The nearest come first. */
  near?: Coordinate;
  /**
   * Marks its row with a check if the current results contain it.
   */
  selected?: Place;
  onChoose: (place: Place) => void;
}

/**
 * The service writes longitude first: "120.5,30.2" becomes latitude 30.2 and longitude 120.5.
 * Swapping the two would put the point somewhere else entirely.
 */
function placeOf({ name, location }: FoundPlace): Place {
  const [longitude, latitude] = location.split(',').map(Number);
  return { name, latitude, longitude };
}

/** Places of the city by their name. */
export function PlaceSearch({ keyword, near, selected, onChoose }: Props) {
  // A ref, so that the search reads the latest position without depending on it. As a dependency,
  // each move of the map, including the one that follows a choice, would search again and could
  // reorder the list under the user's finger.
  const from = useRef(near);
  from.current = near;
  const places = useLoad(async () => {
    // An empty keyword is answered without a request.
    if (!keyword) return [];
    const { current } = from;
    // The same order as in the answers, longitude before latitude; null when no position is known
    // yet.
    const location = current ? `${current.longitude},${current.latitude}` : null;
    return baseApi.mapKeyWordsSearch({ keyword, location });
  }, [keyword]);

  // Stands after the hooks, because they have to run on every render, with a keyword or without.
  if (!keyword) return null;
  return (
    <LoadedPart load={places}>
      {(found) =>
        found.length ? (
          <ScrollView keyboardShouldPersistTaps="handled">
            {found.map((place) => {
              const { name, address, location } = place;
              const { latitude, longitude } = placeOf(place);
              // A Place carries no id, so name and both coordinates must match. Exact comparison
              // of the numbers works because a chosen place was parsed from the same text by the
              // same function.
              const isChosen =
                selected?.name === name && selected.latitude === latitude && selected.longitude === longitude;
              return (
                <Pressable
                  key={name + location}
                  onPress={() => onChoose(placeOf(place))}
                  accessibilityRole="button"
                  style={styles.row}
                >
                  <View style={styles.texts}>
                    <HighlightedText text={name} keyword={keyword} style={styles.name} />
                    <Text style={styles.address} numberOfLines={1}>
                      {address}
                    </Text>
                  </View>
                  {isChosen && <Check size={scaleSize(40)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />}
                </Pressable>
              );
            })}
          </ScrollView>
        ) : (
          <NothingFound keyword={keyword} />
        )
      }
    </LoadedPart>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: scaleSize(20), padding: scaleSize(24), paddingTop: scaleSize(16) },
  grabBar: { width: scaleSize(72), height: scaleSize(8), borderRadius: scaleSize(4), backgroundColor: '#DDDDDD' },
  field: { flexDirection: 'row', alignSelf: 'stretch' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    marginHorizontal: scaleSize(32),
    paddingVertical: scaleSize(20),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  texts: { flex: 1, gap: scaleSize(6) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  address: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});

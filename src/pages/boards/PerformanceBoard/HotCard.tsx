/*
 * Loads the hot places of a period and shows them in a card, the first three as tiles with photos
 * and the others as rows. What is asked for and what a press opens come from the caller, so one
 * card serves different kinds of places. The order of the answer is the ranking; nothing is sorted
 * here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import type { Period } from '@/component/shared/pickers/period';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { HotPlace } from '@/services/performanceBoardService';
import { queryOf } from '../parts/scope';
import { HotRow } from './HotRow';
import { HotTile } from './HotTile';

interface Props {
  title: string;
  /**
   * Turned into the query by queryOf; a new period loads the places again.
   */
  period: Period;
  /** The first place has the most deals. */
  ask: (query: ReturnType<typeof queryOf>) => Promise<HotPlace[] | null>;
  /** Of the mark on the photos. */
  photoKind?: 1 | 2;
  /**
   * Gets the whole place, so the caller can choose the page and its parameters.
   */
  onOpen: (place: HotPlace) => void;
}

/**
 * Tiles and rows use the place's id as key, so ids must be unique within the answer.
 */
export function HotCard({ title, period, ask, photoKind, onOpen }: Props) {
  // The period is the only dependency, so a new ask function alone starts no load.
  const load = useLoad(async () => {
    const places = await ask(queryOf(period, 10));
    // A null answer becomes an empty list, which shows the empty state instead of failing on
    // length or slice.
    return Array.isArray(places) ? places : [];
  }, [period]);
  return (
    <View style={styles.card}>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      <LoadedPart load={load}>
        {(places) => (
          <>
            {places.length === 0 && <EmptyStates Type="emptyData" _Flex />}
            <View style={styles.tiles}>
              {places.slice(0, TILES).map((place, index) => (
                <HotTile
                  key={place.id}
                  place={place}
                  photoKind={photoKind}
                  rank={index + 1}
                  onPress={() => onOpen(place)}
                />
              ))}
            </View>
            {places.slice(TILES).map((place, index) => (
              <HotRow key={place.id} place={place} rank={index + TILES + 1} onPress={() => onOpen(place)} />
            ))}
          </>
        )}
      </LoadedPart>
    </View>
  );
}

/**
 * Splits tiles from rows and carries the rank across: the first row has index 0 and so rank 0 + 3
 * + 1 = 4. HotTile has labels and tints for just these three ranks.
 */
const TILES = 3;

/**
 * The fixed height keeps the card the same size however many places come back.
 */
const styles = StyleSheet.create({
  card: {
    height: scaleSize(900),
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(28),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  tiles: { flexDirection: 'row', gap: scaleSize(16), marginVertical: scaleSize(20) },
});

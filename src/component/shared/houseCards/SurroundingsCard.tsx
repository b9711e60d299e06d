/*
 * Loads the place types and the places around one address, then shows a still map, type chips and
 * a short list. The two loads run independently, and the chosen type is the only state kept here:
 * it filters the list and goes along to the full map. Map, chips and the link to the full map wait
 * until the places have loaded or failed.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type Coordinate, MapMarker, MapView } from '@/device/map';
import { houseApi } from '@/services/houseService';
import { LoadedPart } from '../details/LoadedCard';
import { TitledCard } from '../details/TitledCard';
import { HousePin } from '../map/HousePin';
import { PlaceRow } from './PlaceRow';
import { PlaceTypeChips } from './PlaceTypeChips';
import { TRANSPORT } from './placePictures';
import { nearestOf } from './placePositions';

interface Props {
  houseId: string;
  /** 1 for sale, 0 to let, 2 a community, 3 a new-home project. */
  houseType: 0 | 1 | 2 | 3;
  /** Where it stands. Without that the map shows what lies nearest. */
  location?: Coordinate;
  /** Over the map that it opens. */
  title?: string;
}

/**
 * The list stops at this many places per type; the full map is the way to the others.
 */
const SHOWN = 3;
const ZOOM = 15;

/** What lies around a house, community or project, on a map and by type. */
export function SurroundingsCard({ houseId, houseType, location, title = '周边配套' }: Props) {
  // Holds a type code, which is also the key into the loaded places.
  const [current, setCurrent] = useState(TRANSPORT);
  const { data: types } = useLoad(() => houseApi.getPoiFatherType(), []);
  // An empty answer becomes an empty object, so it counts as loaded and not as still pending. The
  // load depends on both id and type, since the same request serves houses, communities and
  // projects.
  const around = useLoad(
    async () => (await houseApi.getEstateRound({ id: houseId, houseType })) ?? {},
    [houseId, houseType],
  );
  const { data: places = {}, status } = around;
  // Without a location the places of all types are put into one list to find a centre. The map
  // then has no pin, and if there is no centre either it is left out.
  const target = location ?? nearestOf(Object.values(places).flat());
  // A failure counts as an answer, so the way to the full map opens even when the places could not
  // be loaded.
  const hasAnswer = Boolean(around.data) || status === 'failed';

  // Here tabIndex carries the type code, not a position, so the map page can start on the type
  // chosen in the card.
  const openMap = () =>
    NavigationService.goPage({ location, houseId, title, tabIndex: current, houseType }, 'HouseAroundMap');

  return (
    <TitledCard title="周边配套" onMore={hasAnswer ? openMap : undefined}>
      {hasAnswer && target && (
        <View style={styles.map}>
          <MapView minZoom={4} maxZoom={19} initial={{ target, zoom: ZOOM }} style={styles.still}>
            {location && (
              <MapMarker coordinate={location}>
                <HousePin />
              </MapMarker>
            )}
          </MapView>
          <Pressable
            style={StyleSheet.absoluteFill}
            onPress={openMap}
            accessibilityRole="button"
            accessibilityLabel="在地图上查看周边"
          />
        </View>
      )}
      {hasAnswer && types && <PlaceTypeChips types={types} current={current} onChoose={setCurrent} />}
      <LoadedPart load={around}>
        {(found) => {
          // A type with no entry gives an empty list, which brings up the text below instead of
          // rows.
          const shown = found[current]?.slice(0, SHOWN) ?? [];
          return (
            <View style={styles.places}>
              {shown.map((place, index) => (
                <PlaceRow key={index} place={place} typeCode={current} />
              ))}
              {!shown.length && <Text style={styles.none}>周边信息较少，暂无数据</Text>}
            </View>
          );
        }}
      </LoadedPart>
    </TitledCard>
  );
}

/**
 * The map itself ignores touches, and the pressable laid over it takes them, so a tap opens the
 * full map and a drag doesn't move this one. The minimum height of the list keeps the card from
 * collapsing when a type has few places or none.
 */
const styles = StyleSheet.create({
  map: { height: scaleSize(280), borderRadius: scaleSize(16), overflow: 'hidden' },
  still: { flex: 1, pointerEvents: 'none' },
  places: { gap: scaleSize(24), minHeight: scaleSize(232) },
  none: {
    paddingTop: scaleSize(80),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.T_999,
  },
});

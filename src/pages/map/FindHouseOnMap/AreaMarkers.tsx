/*
 * Draws the places found for the current zoom as pressable map markers. At the communities level
 * each one is a label standing on its own coordinate; at the wider levels it is a circle of fixed
 * size, placed where spread puts it. Data comes in and presses go out through the props, so the
 * component keeps no state of its own.
 */
import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PLAIN } from '@/component/shared/map/MapLabel';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { MapMarker } from '@/device/map';
import { spread } from '@/device/mercator';
import { MetroHouseMarkerView } from './MetroHouseMarkerView';
import { type PlacedMarker, returnMarkTextRound, returnSearchType, SEARCH } from './mapRules';

interface Props {
  selectedHouseType: number;
  markArray: PlacedMarker[];
  currentMapZoom: number;
  currentMarker?: PlacedMarker;
  onMarkerPressed: (marker: PlacedMarker) => void;
}

/** Districts and trade areas as circles, communities and projects as labels. */
export function AreaMarkers({ selectedHouseType, markArray, currentMapZoom, currentMarker, onMarkerPressed }: Props) {
  const isLabelled = returnSearchType(currentMapZoom) === SEARCH.communities;
  // Positions are read back by index below, so the result must keep the length and order of
  // markArray. With the same array and zoom, a new currentMarker does not compute them again.
  const placed = useMemo(
    () => (isLabelled ? markArray : spread(markArray, currentMapZoom, SIZE)),
    [isLabelled, markArray, currentMapZoom],
  );
  return markArray.map((marker, index) => {
    const isCurrent = isSameId(marker.id, currentMarker?.id);
    // The others are stacked by their index, so 9999 lifts the current one above its neighbours.
    return (
      <MapMarker
        key={marker.id}
        coordinate={placed[index]}
        anchor={isLabelled ? 'bottom' : 'center'}
        zIndex={isCurrent ? 9999 : index}
        isSelected={isCurrent}
        onPress={() => onMarkerPressed(marker)}
      >
        {isLabelled ? (
          <MetroHouseMarkerView item={marker} currentMarker={currentMarker} />
        ) : (
          <View style={styles.circle}>
            <Text style={[styles.name, marker.name.length > 4 && styles.longName]}>{marker.name}</Text>
            <Text style={styles.figure}>{returnMarkTextRound(selectedHouseType, marker.num, marker.price)}</Text>
          </View>
        )}
      </MapMarker>
    );
  });
}

/**
 * The diameter is used for drawing and for spreading, so both must go on sharing this value.
 */
const SIZE = scaleSize(136);

const styles = StyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PLAIN.label,
    boxShadow: '0 2px 6px rgba(22, 119, 255, 0.35)',
  },
  name: { fontSize: setSpText(24), fontWeight: FONT_WEIGHT, textAlign: 'center', color: TEXT_COLOR.T_FFF },
  longName: { marginHorizontal: scaleSize(15) },
  figure: { marginTop: scaleSize(2), fontSize: setSpText(22), color: TEXT_COLOR.T_FFF },
});

/*
 * Draws the chosen metro line over the map, with detail that grows with the zoom. The line's
 * children are first reduced to stations that have a place, and the track, dots, labels and end
 * pins are all drawn from that one list. Community markers come separately from the search and
 * appear only at the communities level. Presses on stations and communities go back to the parent,
 * which moves the camera.
 */
import TrainFront from 'lucide-react-native/icons/train-front';
import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CURRENT, PLAIN, PointedBox } from '@/component/shared/map/MapLabel';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { type Coordinate, MapCircle, MapLine, MapMarker } from '@/device/map';
import type { MapMetroLine, MapPlace } from '@/store/slices/houseMapReducer';
import { PositionPin } from '../PositionPin';
import { MetroHouseMarkerView } from './MetroHouseMarkerView';
import { coordinateOf, type PlacedMarker, returnSearchType, SEARCH } from './mapRules';

/**
 * Unlike MapPlace, which may lack a usable position, a Station has one for certain.
 */
interface Station extends Coordinate {
  id: MapPlace['id'];
  name: string;
}

interface Props {
  currentMetroLine?: MapMetroLine;
  currentMetroSiteCoordinate?: MapPlace;
  currentMapZoom: number;
  currentMarker?: PlacedMarker;
  markArray: PlacedMarker[];
  onMarkerPressed: (marker: PlacedMarker) => void;
  onPressMetroSite: (station: Station) => void;
}

const WALK = 1000;
/**
 * Community labels are stacked at 3 + index, so stations lie above the first 96 of them: the last
 * of those gets 3 + 95 = 98.
 */
const STATION = 99;
/**
 * Only the two end pins are shifted by this; the dot at the same coordinate is not.
 */
const PIN = { x: 0, y: -scaleSize(40) };
/**
 * The same as PLAIN except for the triangle.
 */
const STATION_COLORS = { ...PLAIN, triangle: 'rgba(51, 125, 224, 0.9)' };

/** A metro line with its stations, and near by the communities along it. */
export function MetroLineOverlay(props: Props) {
  const { currentMetroLine, currentMetroSiteCoordinate, currentMapZoom, currentMarker, markArray } = props;
  // Memoized on the line, so a moving camera does not build the list again.
  const stations = useMemo(
    () =>
      (currentMetroLine?.children ?? []).flatMap(({ id, name, ...place }): Station[] => {
        const coordinate = coordinateOf(place);
        // The "不限" entry has an empty id and is no station, and a place without a coordinate
        // cannot be drawn. Three children with "不限" first thus give two stations at most.
        return coordinate && id !== '' ? [{ id, name, ...coordinate }] : [];
      }),
    [currentMetroLine],
  );
  // Stays undefined when no station is chosen or it has no coordinate, and then no circle is
  // drawn.
  const walkFrom = currentMetroSiteCoordinate && coordinateOf(currentMetroSiteCoordinate);
  // With no station both are undefined, and with one both are the same object, so last !== first
  // holds only from two stations on. A single station therefore gets a start pin but neither a
  // track nor an end pin.
  const [first, last] = [stations[0], stations[stations.length - 1]];

  // Up to and including 13 just the ends are marked with pins; above 13 every station gets a
  // label, and from 14 the circle is added. At 13.5 there are labels but no circle. The dots and
  // the track do not depend on the zoom.
  return (
    <>
      {last !== first && <MapLine points={stations} color={TEXT_COLOR.TEXT_E64340_COLOR} width={scaleSize(8)} />}
      {walkFrom && currentMapZoom >= 14 && (
        <MapCircle
          center={walkFrom}
          radius={WALK}
          strokeColor={TEXT_COLOR.THEME}
          strokeWidth={1}
          fillColor="rgba(51, 125, 224, 0.2)"
        />
      )}
      {returnSearchType(currentMapZoom) === SEARCH.communities &&
        markArray.map((marker, index) => (
          <MapMarker
            key={marker.id}
            coordinate={marker}
            anchor="bottom"
            zIndex={3 + index}
            isSelected={isSameId(marker.id, currentMarker?.id)}
            onPress={() => props.onMarkerPressed(marker)}
          >
            <MetroHouseMarkerView item={marker} currentMarker={currentMarker} />
          </MapMarker>
        ))}
      {stations.map((station) => (
        <MapMarker key={`dot${station.id}`} coordinate={station} zIndex={STATION}>
          <View style={styles.dot} />
        </MapMarker>
      ))}
      {currentMapZoom > 13 &&
        stations.map((station) => (
          <MapMarker
            key={station.id}
            coordinate={station}
            anchor="bottom"
            zIndex={STATION}
            onPress={() => props.onPressMetroSite(station)}
          >
            <StationLabel name={station.name} isCurrent={isSameId(station.id, currentMetroSiteCoordinate?.id)} />
          </MapMarker>
        ))}
      {currentMapZoom <= 13 && first && (
        <MapMarker coordinate={first} anchor="bottom" offset={PIN} zIndex={STATION}>
          <PositionPin color="#3CB298" text="起" />
        </MapMarker>
      )}
      {currentMapZoom <= 13 && last !== first && (
        <MapMarker coordinate={last} anchor="bottom" offset={PIN} zIndex={STATION}>
          <PositionPin text="终" />
        </MapMarker>
      )}
    </>
  );
}

/**
 * The box and the view inside it must take the same colour set, or the pointed tip would not match
 * the label when a station is chosen.
 */
function StationLabel({ name, isCurrent }: { name: string; isCurrent: boolean }) {
  const colors = isCurrent ? CURRENT : STATION_COLORS;
  return (
    <PointedBox colors={colors}>
      <View style={[styles.station, { backgroundColor: colors.label }]}>
        <TrainFront size={scaleSize(36)} color={TEXT_COLOR.T_FFF} />
        <Text style={styles.name} numberOfLines={2}>
          {name}
        </Text>
      </View>
    </PointedBox>
  );
}

/**
 * The name has a greatest width, so a long one wraps, and StationLabel cuts it after two lines.
 */
const styles = StyleSheet.create({
  dot: {
    width: scaleSize(20),
    height: scaleSize(20),
    borderRadius: scaleSize(10),
    borderWidth: scaleSize(4),
    borderColor: TEXT_COLOR.TEXT_E64340_COLOR,
    backgroundColor: '#FFFFFF',
  },
  station: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(8),
    minWidth: scaleSize(120),
    minHeight: scaleSize(66),
    paddingHorizontal: scaleSize(16),
    borderRadius: scaleSize(12),
  },
  name: { maxWidth: scaleSize(220), fontSize: setSpText(24), color: TEXT_COLOR.T_FFF },
});

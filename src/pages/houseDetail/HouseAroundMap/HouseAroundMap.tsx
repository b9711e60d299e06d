/*
 * Shows the places near a house on a map, one type and one kind at a time, and lists the same
 * places in a sheet over it. The type, the kind picked in each type and the chosen place are held
 * here; PlacesSheet and PlacePanel get them as props and report back through callbacks. One load
 * feeds both map and sheet, so a kind's position means the same in each. While a place is chosen,
 * the panel stands in the sheet's stead.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { placePictures, TRANSPORT } from '@/component/shared/houseCards/placePictures';
import { coordinateOf, nearestOf } from '@/component/shared/houseCards/placePositions';
import { HousePin } from '@/component/shared/map/HousePin';
import { CURRENT, MapLabel, PLAIN } from '@/component/shared/map/MapLabel';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import type { ScreenProps } from '@/core/routes';
import { type Coordinate, type MapHandle, MapMarker, MapView } from '@/device/map';
import type { PlaceNearby } from '@/services/houseEstateService';
import { houseApi } from '@/services/houseService';
import { PlacePanel } from './PlacePanel';
import { PlacesSheet } from './PlacesSheet';

interface Params {
  /** Of the house. Where it is not known the map shows what lies around it. */
  location?: Coordinate;
  houseId: string;
  title: string;
  /** The type of places shown first. */
  tabIndex?: string;
  /** 1 for sale, 0 to let, 2 a community, 3 a new-home project. */
  houseType: number;
}

const OVERVIEW = 16;
const CLOSE = 17;
const DURATION = 300;

/** The sheet covers the lower part of the map, so the house stands above its middle. */
const aboveSheet = ({ latitude, longitude }: Coordinate) => ({ latitude: latitude - 0.0028, longitude });

/** The places around a house: one kind of them on the map, and in a list under it. */
export default function HouseAroundMap({ params }: ScreenProps<Params>) {
  const { location, houseId, title, tabIndex = TRANSPORT, houseType } = params;
  useWholeScreen();
  const map = useRef<MapHandle>(null);
  // The parameter counts for the first render only; after that the chips in the sheet decide.
  const [typeCode, setTypeCode] = useState(tabIndex);
  /** The kind that was chosen of each type. */
  const [kinds, setKinds] = useState<Record<string, number>>({});
  const [chosen, setChosen] = useState<PlaceNearby>();

  const { data: types = [] } = useLoad(() => houseApi.getPoiFatherType(), []);
  // Groups without places are dropped before anything counts them, so a kind is a position among
  // those that remain: of groups with 0, 4 and 2 places, kind 0 is the one with 4. An empty answer
  // becomes an object without types.
  const around = useLoad(async () => {
    const found = (await houseApi.getEstateRoundDetail({ id: houseId }, houseType)) ?? {};
    const places = Object.entries(found).map(([code, groups]) => [
      code,
      groups?.filter(({ roundList }) => roundList?.length),
    ]);
    return Object.fromEntries(places) as typeof found;
  }, [houseId, houseType]);

  const groups = around.data?.[typeCode];
  const shown = groups?.[kinds[typeCode] ?? 0]?.roundList ?? [];
  const all = Object.values(around.data ?? {}).flat();
  // Taken from the places of all types, not just the shown ones, so that without a location the
  // middle stays put when the type changes. If there is no middle either, a bare View fills the
  // map's room.
  const middle = location ?? nearestOf(all.flatMap(({ roundList }) => roundList));

  const showAll = () => {
    setChosen(undefined);
    // The target lies south of the middle, which lifts the house on the screen: latitude 31.2
    // gives a target of 31.1972.
    if (middle) map.current?.moveCamera({ target: aboveSheet(middle), zoom: OVERVIEW, duration: DURATION });
  };
  const choose = (place: PlaceNearby) => {
    setChosen(place);
    // No shift here: the sheet is hidden as long as a place is chosen.
    map.current?.moveCamera({ target: coordinateOf(place), zoom: CLOSE, duration: DURATION });
  };

  return (
    <Page title={title}>
      {middle ? (
        <MapView
          ref={map}
          minZoom={4}
          maxZoom={19}
          initial={{ target: aboveSheet(middle), zoom: OVERVIEW }}
          onPress={() => setChosen(undefined)}
          style={styles.map}
        >
          {location && (
            <MapMarker coordinate={location}>
              <HousePin />
            </MapMarker>
          )}
          {shown.map((place, index) => {
            // Compared by reference, so places with equal data stay apart; a chosen place must be
            // one of the loaded objects, not a copy.
            const isSelected = place === chosen;
            return (
              <MapMarker
                key={`${typeCode} ${index}`}
                coordinate={coordinateOf(place)}
                anchor="bottom"
                zIndex={isSelected ? 2 : 1}
                isSelected={isSelected}
                onPress={() => choose(place)}
              >
                <MapLabel
                  text={place.name}
                  colors={isSelected ? CURRENT : PLAIN}
                  icon={placePictures[typeCode]?.icon}
                />
              </MapMarker>
            );
          })}
        </MapView>
      ) : (
        <View style={styles.map} />
      )}
      <View style={[styles.over, chosen && styles.hidden]}>
        <PlacesSheet
          load={around}
          types={types}
          typeCode={typeCode}
          kind={kinds[typeCode] ?? 0}
          onType={(code) => {
            setTypeCode(code);
            showAll();
          }}
          onKind={(kind) => {
            // The kinds of the other types are kept, so coming back to a type finds the kind that
            // was left there.
            setKinds((before) => ({ ...before, [typeCode]: kind }));
            showAll();
          }}
          onPlace={choose}
        />
      </View>
      {chosen && <PlacePanel place={chosen} typeCode={typeCode} onClose={() => setChosen(undefined)} />}
    </Page>
  );
}

/**
 * The hidden sheet stays mounted and so keeps its snap point, and box-none lets touches beside it
 * through to the map.
 */
const styles = StyleSheet.create({
  map: { flex: 1 },
  over: { ...StyleSheet.absoluteFillObject, pointerEvents: 'box-none' },
  hidden: { display: 'none' },
});

import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Dialog } from '@/component/PQComponent/Dialog';
import { SnapSheet } from '@/component/shared/overlays/SnapSheet';
import { LoadFailed } from '@/component/shared/page/LoadFailed';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize, windowSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { type Coordinate, type MapHandle, MapView } from '@/device/map';
import { isNear } from '../FindHouseOnMap/mapRules';
import { PositionPin } from '../PositionPin';
import { useMapPlaces } from '../useMapPlaces';
import { type Place, PlaceSearch, PlaceSearchHeader } from './PlaceSearch';

/** No point: the map was not there yet. */
interface Picked extends Partial<Coordinate> {
  /** Of the place that was searched for. */
  addressName: string;
}

interface Params {
  /** Where the map opens; by default where the phone is, or in the middle of the city. */
  point?: Coordinate;
  callBack?(picked: Picked): void;
}

const ZOOM = 18;
const LOW = scaleSize(254);

/** A point on the map: the one below the pin when the user confirms. */
export default function MapPointPicker({ params: { point, callBack } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  const { myPositionCoordinate, cityCoordinate, hasFailed, reload, positionQuestion } = useMapPlaces(!point);
  const myLocation = point ?? myPositionCoordinate ?? cityCoordinate;
  const [mapCenter, setMapCenter] = useState<Coordinate>();
  const [selectedResult, setSelectedResult] = useState<Place>();
  const [isOpenBottomSheet, setOpenBottomSheet] = useState(false);
  const [typed, setTyped] = useState('');
  const [keyword, setKeyword] = useState('');
  const map = useRef<MapHandle>(null);

  const move = (target: Coordinate) => map.current?.moveCamera({ target, zoom: ZOOM, duration: 500 });
  const isUntouched =
    !selectedResult && mapCenter !== undefined && cityCoordinate !== undefined && isNear(mapCenter, cityCoordinate);
  const follows = useRef(isUntouched);
  follows.current = isUntouched;
  // The phone may find itself when the map stands in the middle of the city already.
  useEffect(() => {
    if (myPositionCoordinate && follows.current)
      map.current?.moveCamera({ target: myPositionCoordinate, duration: 500 });
  }, [myPositionCoordinate]);

  const showSheet = (isOpen: boolean) => {
    if (!isOpen) Keyboard.dismiss();
    setOpenBottomSheet(isOpen);
  };
  const choose = (place: Place) => {
    const { latitude, longitude } = place;
    setSelectedResult(place);
    // Also for those who confirm while the map still moves there.
    setMapCenter({ latitude, longitude });
    showSheet(false);
    move(place);
  };
  const confirm = () => {
    callBack?.({ ...(mapCenter ?? myLocation), addressName: selectedResult?.name ?? '' });
    closeScreen();
  };

  return (
    <View style={styles.screen}>
      <Page title="地图选点" rightTitle="确定" rightClick={confirm}>
        <View style={styles.map}>
          {myLocation && (
            <>
              <MapView
                ref={map}
                minZoom={4}
                maxZoom={19}
                initial={{ target: myLocation, zoom: ZOOM }}
                onCameraIdle={({ target }) => setMapCenter(target)}
                onPress={() => showSheet(false)}
              />
              <View style={styles.pin}>
                <PositionPin height={104} />
              </View>
            </>
          )}
          {!myLocation && hasFailed && <LoadFailed onRetry={reload} />}
        </View>
      </Page>
      <SnapSheet
        points={{ low: LOW / windowSize().height, high: 0.7 }}
        snap={isOpenBottomSheet ? 'high' : 'low'}
        onSnap={(snap) => showSheet(snap === 'high')}
        header={
          <PlaceSearchHeader
            value={typed}
            onChangeText={setTyped}
            onFocus={() => showSheet(true)}
            onSubmit={() => {
              setKeyword(typed.trim());
              Keyboard.dismiss();
            }}
          />
        }
      >
        <PlaceSearch keyword={keyword} near={mapCenter ?? myLocation} selected={selectedResult} onChoose={choose} />
      </SnapSheet>
      <Dialog {...positionQuestion} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  /** Ends where the sheet begins, so that the pin stands in the middle of what is seen. */
  map: { flex: 1, marginBottom: LOW },
  /** Its tip is the point. */
  pin: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: '50%',
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
});

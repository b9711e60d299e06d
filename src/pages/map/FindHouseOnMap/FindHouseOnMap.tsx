/*
 * Runs the house map screen and settles how the camera, the search, the two panels and the house
 * sheet affect one another. The resting camera position feeds the search and the markers, and a
 * pressed marker either moves the camera one level deeper or opens the sheet. currentMarker alone
 * decides whether the sheet is open, and panel holds at most one open panel. Choices are written
 * to the houseMap slice. Before a new level, kind, region or filter is searched, the sheet is
 * closed, so that its community no longer narrows the result.
 */
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Dialog } from '@/component/PQComponent/Dialog';
import { LoadFailed } from '@/component/shared/page/LoadFailed';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { paraAt, resAt } from '@/core/houseKinds';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { type CameraRest, MapMarker, MapView } from '@/device/map';
import { houseMapActions } from '@/store/actions/houseMapActions';
import { appStore, useAppDispatch, useAppSelector } from '@/store/appStore';
import type { HouseMapState } from '@/store/slices/houseMapReducer';
import { MapButton } from '../MapButton';
import { MapKindHeader } from '../MapKindHeader';
import { PositionPin } from '../PositionPin';
import { useMapPlaces } from '../useMapPlaces';
import { AreaMarkers } from './AreaMarkers';
import { MapFilterBar } from './MapFilterBar';
import { MapFilterPanel } from './MapFilterPanel';
import { MapHouseSheet, type Snap } from './MapHouseSheet';
import { MapRegionPanel } from './MapRegionPanel';
import { MetroLineOverlay } from './MetroLineOverlay';
import { type MapKind, permittedKinds } from './mapKinds';
import { getCenterLatOffsetY, type PlacedMarker, returnSearchType, SEARCH } from './mapRules';
import { confirmedRegion, currentMetroLine, currentMetroSite, OVERVIEW_ZOOM } from './regionRules';
import { useMapCamera } from './useMapCamera';
import { useMapSearch } from './useMapSearch';
import { useMapWords } from './useMapWords';

type Panel = 'region' | 'filter';

/** Each shows the markers of the next level. */
const DISTRICT_ZOOM = 13;
const COMMUNITY_ZOOM = 14.8;
/**
 * At 15 MetroLineOverlay shows both the station labels, drawn above 13, and the circle round the
 * chosen station, drawn from 14.
 */
const STATION_ZOOM = 15;

/** The houses of the city on a map, from districts down to single communities. */
export default function FindHouseOnMap() {
  const dispatch = useAppDispatch();
  const houseMap = useAppSelector((state) => state.houseMap);
  // Worked out once per mount, so a later change of the stored value does not alter the kinds on
  // offer while the screen is open.
  const [kinds] = useState(() => permittedKinds(AppStorage.get('Authenticate') ?? {}));
  // The first permitted kind is chosen at the start; with none permitted it falls back to 0.
  const [selectedHouseType, setSelectedHouseType] = useState<MapKind>(kinds[0]?.index ?? 0);
  const [panel, setPanel] = useState<Panel>();
  const [currentMarker, setCurrentMarker] = useState<PlacedMarker>();
  const [isSheetFull, setSheetFull] = useState(false);

  const { myPositionCoordinate, cityCoordinate, hasFailed, reload, locate, positionQuestion } = useMapPlaces();
  // The user's own position wins over the city. While neither is known the map is not mounted, and
  // LoadFailed takes its place if loading has failed.
  const start = myPositionCoordinate ?? cityCoordinate;
  const { map, rest, isTravelling, measure, settle, travel } = useMapCamera(start, OVERVIEW_ZOOM);
  // Derived rather than stored, so it cannot disagree with currentMarker.
  const showBottomSheet = currentMarker !== undefined;
  const search = useMapSearch(selectedHouseType, rest, showBottomSheet || isTravelling);
  const loadMissingWords = useMapWords();
  // The store outlives this screen, so the slice is reset on unmount; otherwise the next visit
  // would begin with the old picks.
  useEffect(() => () => void dispatch(houseMapActions.houseMapResetState()), [dispatch]);

  const write = (fields: Partial<HouseMapState>) => {
    // Each field is a dispatch of its own, so the fields of one call reach the store one after
    // another, not as a single change.
    for (const [field, value] of Object.entries(fields)) {
      dispatch(houseMapActions.houseMapChangeParams(field as keyof HouseMapState, value));
    }
  };
  /** The chosen community narrows the search too, so it goes before the map is searched again. */
  const chosenField = selectedHouseType === 2 ? 'HouseId' : 'EstateID';
  // Closing means undoing three things together: the chosen id in the store, the marker and the
  // full height. The field cleared belongs to the kind of this render: the prefix from paraAt plus
  // HouseId for kind 2, or plus EstateID for the others.
  const hiddenBottomSheet = () => {
    write({ [paraAt(selectedHouseType) + chosenField]: '' });
    setCurrentMarker(undefined);
    setSheetFull(false);
  };

  // By the time the map has loaded, start may have gone from the city to the user's own position,
  // so the camera is placed once more.
  const onLoad = () => {
    if (start) map.current?.moveCamera({ target: start, zoom: OVERVIEW_ZOOM, duration: 100 });
  };

  // Here rest is still the position before this movement, which is what makes the levels
  // comparable; with no earlier rest nothing is cleared.
  const mapStatusChangeComplete = (next: CameraRest) => {
    const hasNewLevel = rest && returnSearchType(rest.zoom) !== returnSearchType(next.zoom);
    // settle stands first so that it runs for every stop of the camera. With the operands swapped,
    // a stop on the same level would skip it. On a new level the old markers and the sheet must
    // go, because they belong to the level that was left.
    if (settle(next) && hasNewLevel) {
      hiddenBottomSheet();
      search.clear();
    }
  };

  // Opens the sheet on a marker, or changes the one it shows. The old rows are emptied before the
  // new id is set, and the refresh is handed over as a callback, so houseMapChangePara decides
  // when the list is asked for.
  const openSheet = (marker: PlacedMarker) => {
    setCurrentMarker(marker);
    // the houses of the community before must not stand under this one's name
    write({ [`${resAt(selectedHouseType)}ListData`]: [] });
    dispatch(
      houseMapActions.houseMapChangePara(chosenField, marker.id, selectedHouseType, () => {
        dispatch(houseMapActions.houseMapRefreshList(selectedHouseType));
      }),
    );
  };

  // What a press does depends on the level at which the camera rests: districts and trade areas
  // lead one level down, and a community or project opens its sheet. Without a resting position
  // there is no level, so the press is ignored.
  const onMarkerPressed = (marker: PlacedMarker) => {
    if (!rest) return;
    const level = returnSearchType(rest.zoom);
    if (level === SEARCH.districts) {
      // The trade area is emptied along with the new district, since an earlier one would belong
      // to another district.
      write({ screenCityAreaIdUsed: marker.id, screenTradeIdUsed: '' });
      return travel(marker, DISTRICT_ZOOM);
    }
    // A trade area only moves the camera; unlike a district it writes nothing to the store.
    if (level === SEARCH.tradeAreas) return travel(marker, COMMUNITY_ZOOM);

    setPanel(undefined);
    // This never zooms out: a camera at 16 stays at 16, and one below 14.8 is brought up to 14.8.
    const zoom = Math.max(rest.zoom, COMMUNITY_ZOOM);
    // The offset is taken for the zoom the camera will have, so zoom must be known first. A
    // positive offset puts the centre south of the marker, which leaves the marker above the
    // middle and clear of the half-open sheet.
    travel({ latitude: marker.latitude - getCenterLatOffsetY(zoom), longitude: marker.longitude }, zoom);
    // A second press on the same marker closes the sheet; the camera has been sent there in either
    // case.
    if (isSameId(marker.id, currentMarker?.id)) hiddenBottomSheet();
    else openSheet(marker);
  };

  // The sheet reports its new position here and does not keep it. Closing has to go through
  // hiddenBottomSheet, because the sheet stays open for as long as there is a currentMarker.
  const onSnap = (snap: Snap) => {
    setPanel(undefined);
    if (snap === 'closed') hiddenBottomSheet();
    else setSheetFull(snap === 'full');
  };

  const changeHouseType = (kind: MapKind) => {
    // Pressing the kind already shown must not throw away its results.
    if (kind === selectedHouseType) return;
    // The new kind takes effect with the next render, so this still clears the chosen id of the
    // kind being left.
    hiddenBottomSheet();
    search.clear();
    setPanel(undefined);
    setSelectedHouseType(kind);
  };

  /** A panel tells that it has slid shut when another one may be open already. */
  const onClosed = (closed: Panel) => setPanel((now) => (now === closed ? undefined : now));
  // The button of the open panel shuts it again. The button of the other one replaces it directly,
  // after the checks for that panel have been dispatched.
  const openPanel = (next: Panel) => {
    if (panel === next) return setPanel(undefined);
    loadMissingWords();
    if (next === 'region') dispatch(houseMapActions.houseMapProofAreaIndex());
    else dispatch(houseMapActions.houseMapProofFilterIndex(selectedHouseType));
    // the sheet would cover the panel's buttons
    if (showBottomSheet) hiddenBottomSheet();
    setPanel(next);
  };

  // The picks are read straight from the store at the moment of the press, not from the last
  // render. They are put in force only after the sheet is closed and the old markers are cleared,
  // and the camera then moves to the region.
  const areaFilterConfirm = () => {
    const { inForce, view } = confirmedRegion(appStore.getState().houseMap);
    hiddenBottomSheet();
    search.clear();
    setPanel(undefined);
    write(inForce);
    // A line is chosen without a district, so the panel must not hold the trade areas of the last one.
    if (inForce.metroLineIdUsed !== undefined) dispatch(houseMapActions.getHouseMapTradeArea());
    // A region without a target of its own sends the camera back to the start, at the zoom given
    // for that region.
    const target = view.target ?? start;
    if (target) travel(target, view.zoom);
  };

  // The camera stays where it is, so no movement leads to a new search and askAnew has to ask for
  // one. It comes after the filter is applied, so that the search meets the new values.
  const filterConfirm = () => {
    hiddenBottomSheet();
    dispatch(houseMapActions.applyHouseMapFilter(selectedHouseType));
    search.askAnew();
    setPanel(undefined);
  };

  // A known position is used at once; otherwise locate is asked, and if it yields none the camera
  // stays put.
  const moveMyLoactionAction = async () => {
    const place = myPositionCoordinate ?? (await locate());
    if (place) travel(place, COMMUNITY_ZOOM);
  };

  // Shared by the two overlays, of which one at most is mounted: AreaMarkers when screenTypeUsed
  // is 0, MetroLineOverlay otherwise. Neither appears before the camera has come to rest once.
  const markers = { markArray: search.markArray, currentMarker, onMarkerPressed };
  return (
    <View style={styles.screen}>
      <Page
        midView={
          <MapKindHeader
            hosueTypeEnum={kinds}
            selectedHouseType={selectedHouseType}
            changeHouseType={changeHouseType}
          />
        }
      >
        <MapFilterBar
          selectedHouseType={selectedHouseType}
          houseCountNum={search.houseCountNum}
          regionModalVisible={panel === 'region'}
          switchRegionModal={() => openPanel('region')}
          switchFilterModal={() => openPanel('filter')}
        />
        <View style={styles.area} onLayout={measure}>
          {start && (
            <MapView
              ref={map}
              minZoom={4}
              maxZoom={19}
              initial={{ target: start, zoom: OVERVIEW_ZOOM }}
              hasZoomButtons={config.APP_ENV !== 'prod'}
              onLoad={onLoad}
              onCameraIdle={mapStatusChangeComplete}
            >
              {rest && houseMap.screenTypeUsed === 0 && (
                <AreaMarkers selectedHouseType={selectedHouseType} currentMapZoom={rest.zoom} {...markers} />
              )}
              {rest && houseMap.screenTypeUsed !== 0 && (
                <MetroLineOverlay
                  currentMetroLine={currentMetroLine(houseMap)}
                  currentMetroSiteCoordinate={currentMetroSite(houseMap)}
                  currentMapZoom={rest.zoom}
                  onPressMetroSite={(station) => travel(station, STATION_ZOOM)}
                  {...markers}
                />
              )}
              {myPositionCoordinate && (
                <MapMarker coordinate={myPositionCoordinate} anchor="bottom">
                  <PositionPin color={TEXT_COLOR.THEME} />
                </MapMarker>
              )}
            </MapView>
          )}
          {!start && hasFailed && <LoadFailed onRetry={reload} />}
          {search.showHouseCount && (
            <View style={styles.countLine}>
              <Text style={styles.count}>当前可视范围内有{search.houseCountNum}套房</Text>
            </View>
          )}
          {start && !showBottomSheet && (
            <MapButton icon={LocateFixed} text="定位" onPress={moveMyLoactionAction} style={styles.locate} />
          )}
          <MapRegionPanel
            isOpen={panel === 'region'}
            onClosed={() => onClosed('region')}
            onConfirm={areaFilterConfirm}
          />
          <MapFilterPanel
            selectedHouseType={selectedHouseType}
            isOpen={panel === 'filter'}
            onClosed={() => onClosed('filter')}
            onConfirm={filterConfirm}
          />
        </View>
      </Page>
      <MapHouseSheet
        selectedHouseType={selectedHouseType}
        currentMarker={currentMarker}
        isFull={isSheetFull}
        onSnap={onSnap}
      />
      <Dialog {...positionQuestion} />
    </View>
  );
}

/**
 * The count line floats over the map and takes no touches, so the map can still be dragged and
 * pressed beneath it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  area: { flex: 1 },
  countLine: {
    position: 'absolute',
    top: scaleSize(24),
    alignSelf: 'center',
    paddingHorizontal: scaleSize(28),
    paddingVertical: scaleSize(14),
    borderRadius: scaleSize(32),
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
    pointerEvents: 'none',
  },
  count: { fontSize: setSpText(24), color: TEXT_COLOR.T_FFF },
  locate: { position: 'absolute', right: scaleSize(24), bottom: scaleSize(48) },
});

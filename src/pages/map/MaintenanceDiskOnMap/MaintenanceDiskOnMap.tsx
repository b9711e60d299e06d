/*
 * Shows the communities that one store maintains, as markers on a map or as a list laid over it.
 * The kind of house and the chosen store drive everything: the hooks load stores, markers and list
 * for them, and an effect moves the camera when either changes. The selected marker, the open
 * panel and the map or list view are local state of the screen. Until a store is known, a
 * placeholder stands in for map and list, so the map can start at the store's place.
 */
import List from 'lucide-react-native/icons/list';
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import MapIcon from 'lucide-react-native/icons/map';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PickPanel } from '@/component/shared/filters/PickPanel';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { LoadFailed } from '@/component/shared/page/LoadFailed';
import { Page } from '@/component/shared/page/Page';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { type Coordinate, type MapHandle, MapMarker, MapView } from '@/device/map';
import type { MaintainedEstate, MaintenanceStore } from '@/services/maintainerService';
import { MapButton } from '../MapButton';
import { MapKindHeader } from '../MapKindHeader';
import { PositionPin } from '../PositionPin';
import { MaintenanceCountBar } from './MaintenanceCountBar';
import { MaintenanceEstateMarkers } from './MaintenanceEstateMarkers';
import { MaintenanceEstateRow } from './MaintenanceEstateRow';
import { type DiskType, useEstateList, useMarkers, useStores } from './useMaintenanceData';

const houseTypes: { index: DiskType; name: string }[] = [
  { index: 'pre', name: '二手' },
  { index: 'rent', name: '租赁' },
];

/**
 * Both zooms must stay within the limits of 12 and 18 that the map is given below.
 */
const STORE_ZOOM = 14.01;
const ESTATE_ZOOM = 15.5;

/**
 * Converts either kind of record to the numbers a Coordinate holds: '31.3' becomes 31.3, and a
 * number stays as it is.
 */
const placeOf = ({ latitude, longitude }: MaintenanceStore | MaintainedEstate): Coordinate => ({
  latitude: Number(latitude),
  longitude: Number(longitude),
});

/** The communities that a store maintains, on a map or as a list. */
export default function MaintenanceDiskOnMap({ params }: ScreenProps<{ houseType: DiskType }>) {
  // The route parameter gives only the first kind; later changes come from the header.
  const [selectedHouseType, setSelectedHouseType] = useState(params.houseType);
  const [isMapType, setIsMapType] = useState(true);
  const [storeModalVisible, setStoreModalVisible] = useState(false);
  const [currentMarker, setCurrentMarker] = useState<MaintainedEstate>();
  const map = useRef<MapHandle>(null);

  const stores = useStores(selectedHouseType);
  const { storeData, selectStoreData } = stores;
  const { markArray, houseCountNum, reload } = useMarkers(selectedHouseType, selectStoreData?.storeId);

  // Does nothing while no store is chosen or the map is not mounted. The short default serves the
  // effect, which calls it without arguments; the locate button asks for a slower 800.
  const showStore = (duration = 100) => {
    if (selectStoreData) map.current?.moveCamera({ target: placeOf(selectStoreData), zoom: STORE_ZOOM, duration });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the map follows kind and store, not the function
  useEffect(showStore, [selectedHouseType, selectStoreData?.storeId]);

  const changeHouseType = (type: DiskType) => {
    // Pressing the kind already shown must not close the panel or drop the selected marker.
    if (type === selectedHouseType) return;
    setSelectedHouseType(type);
    setStoreModalVisible(false);
    // The selected community belongs to the markers of the old kind.
    setCurrentMarker(undefined);
  };

  const changeStore = (store: MaintenanceStore) => {
    stores.chooseStore(store);
    setCurrentMarker(undefined);
    // selectStoreData is still the store of this render. A different store changes the id, which
    // runs the effect and gives useMarkers its new argument. Picking the same store changes
    // neither, so the camera and the markers are renewed by hand.
    if (!isSameId(store.storeId, selectStoreData?.storeId)) return;
    showStore();
    reload();
  };

  const onMarkerPressed = (estate: MaintainedEstate) => {
    map.current?.moveCamera({ target: placeOf(estate), zoom: ESTATE_ZOOM, duration: 800 });
    // A second press on the selected marker clears the selection, while the camera moves to it
    // both times.
    setCurrentMarker(isSameId(estate.estateId, currentMarker?.estateId) ? undefined : estate);
  };

  // The list is laid over the map instead of replacing it, so the map stays mounted and keeps its
  // camera; the buttons come later and remain on top. The panel's value is looked up by id in
  // storeData, so that it is one of the very objects offered as options.
  return (
    <Page
      midView={
        <MapKindHeader
          hosueTypeEnum={houseTypes}
          selectedHouseType={selectedHouseType}
          changeHouseType={changeHouseType}
        />
      }
    >
      <MaintenanceCountBar
        houseCountNum={houseCountNum}
        selectStoreData={selectStoreData}
        isOpen={storeModalVisible}
        switchFilterModal={() => setStoreModalVisible(!storeModalVisible)}
      />
      <View style={styles.area}>
        {selectStoreData ? (
          <>
            <MapView
              ref={map}
              minZoom={12}
              maxZoom={18}
              initial={{ target: placeOf(selectStoreData), zoom: STORE_ZOOM }}
              hasZoomButtons={config.APP_ENV !== 'prod'}
              onLoad={showStore}
            >
              <MapMarker coordinate={placeOf(selectStoreData)} anchor="bottom" zIndex={0}>
                <PositionPin />
              </MapMarker>
              <MaintenanceEstateMarkers
                markArray={markArray}
                currentMarker={currentMarker}
                onMarkerPressed={onMarkerPressed}
              />
            </MapView>
            {!isMapType && <EstateList houseType={selectedHouseType} storeId={selectStoreData.storeId} />}
            <View style={styles.buttons}>
              {isMapType && <MapButton icon={LocateFixed} text="定位" onPress={() => showStore(800)} />}
              <MapButton
                icon={isMapType ? List : MapIcon}
                text={isMapType ? '列表' : '地图'}
                onPress={() => setIsMapType(!isMapType)}
              />
            </View>
          </>
        ) : (
          <NoStore status={stores.status} reload={stores.reload} />
        )}
        <PickPanel
          isOpen={storeModalVisible}
          onClose={() => setStoreModalVisible(false)}
          options={storeData.map((store) => ({ label: store.storeName, value: store, mark: '' }))}
          value={storeData.find(({ storeId }) => isSameId(storeId, selectStoreData?.storeId))}
          onPick={changeStore}
          mostRows={7}
        />
      </View>
    </Page>
  );
}

/**
 * The list hook is called in here, so it runs only while the list is shown.
 */
const EstateList = ({ houseType, storeId }: { houseType: DiskType; storeId: string }) => (
  <PagedList
    list={useEstateList(houseType, storeId)}
    renderItem={(estate) => <MaintenanceEstateRow estate={estate} />}
    keyExtractor={({ estateId }) => estateId}
    skeleton="singleLine"
    onEndReachedThreshold={0.1}
    style={styles.list}
  />
);

/**
 * Rendered only without a chosen store, so 'ready' here means that loading ended with no store to
 * show.
 */
function NoStore({ status, reload }: Pick<ReturnType<typeof useStores>, 'status' | 'reload'>) {
  // Stays blank while loading, so that neither the empty state nor the retry flashes up first.
  if (status === 'loading') return null;
  if (status === 'ready') return <EmptyStates Type="emptyData" _Flex />;
  // Any status besides loading and ready ends here and offers another try.
  return <LoadFailed onRetry={reload} />;
}

/**
 * The list needs its own background, because the map lies right beneath it.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  list: { ...StyleSheet.absoluteFillObject, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  buttons: {
    flexDirection: 'row',
    position: 'absolute',
    right: scaleSize(24),
    bottom: scaleSize(48),
    gap: scaleSize(20),
  },
});

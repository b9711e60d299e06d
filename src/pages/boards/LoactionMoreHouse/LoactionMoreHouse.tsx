/*
 * Shows a store on a map above a list of houses, which the tabs narrow to one house type. The
 * first load brings both the coordinates and the rows. If it brings no usable coordinates, a
 * second load asks for a static map picture to take the place of the live map. The map area is
 * therefore in one of three states: awaited, filled or left out altogether.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { TopRows } from '@/component/shared/figures/TopRows';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { MapMarker, MapView } from '@/device/map';
import { NetworkPicture } from '@/device/NetworkPicture';
import { locationApi } from '@/services/locationService';
import { type HouseTopList, type HouseTopType, personalCenterApi } from '@/services/personalCenterService';
import { HouseTypeTabs } from '../parts/HouseTypeTabs';

interface Params {
  storeName: string;
  /** Of the agent whose store it is. */
  Id: string;
}

const ZOOM = 15;

/** Where a store lies, and all communities and projects that it has sold or let in. */
export default function LoactionMoreHouse({ params: { storeName, Id } }: ScreenProps<Params>) {
  // Starts at type 1; a change of tab loads the store again, since houseType is among the
  // dependencies below.
  const [houseType, setHouseType] = useState<HouseTopType>(1);
  // The second argument is the opposite of isQuiet, so a quiet load passes false there.
  const store = useLoad(
    (isQuiet) => personalCenterApi.postSignNumTop({ houseType, agentId: Id }, !isQuiet),
    [houseType, Id],
  );
  // The empty object lets both coordinates be undefined until there is data.
  const { latitude, longitude } = store.data ?? {};
  // True only once data has come, so a load still under way does not count as a missing place. A
  // coordinate of 0 counts as missing too, as in StoreOnMap.
  const isUnplaced = store.data !== undefined && !(latitude && longitude);
  // Held back until the store proves to have no coordinates, so a store with a place needs no
  // second request. It depends on the agent alone, not on the house type.
  const location = useLoad(() => locationApi.getAgentOfStoreLocation({ userId: Id }), [Id], { isWaiting: !isUnplaced });
  const { staticMapUrl } = location.data ?? {};
  // Follows whichever load now decides the map: the store first, then the picture once coordinates
  // are known to be missing.
  const isAwaited = (isUnplaced ? location : store).status === 'loading';
  // Keeps the grey area open while waiting, so the tabs below do not jump when the map comes. If
  // the store load ends without data, or the second one without a picture address, the area goes
  // away.
  const hasPlace = isAwaited || Boolean(isUnplaced ? staticMapUrl : store.data);
  return (
    <Page title={storeName} style={styles.page}>
      {hasPlace && (
        <View style={styles.map}>
          {store.data && <StoreOnMap {...store.data} />}
          {isUnplaced && staticMapUrl && <NetworkPicture uri={staticMapUrl} style={styles.whole} />}
        </View>
      )}
      <HouseTypeTabs houseType={houseType} onChange={setHouseType} />
      <DividerLine />
      <ScrollView contentContainerStyle={styles.rows}>
        <LoadedPart load={store}>
          {({ hotHouseDetailVOS: rows = [] }) =>
            rows.length ? <TopRows rows={rows} /> : <EmptyStates Type="emptyData" StatesText="空空如也，暂无数据" />
          }
        </LoadedPart>
      </ScrollView>
    </Page>
  );
}

/**
 * Returns nothing without both coordinates, which leaves the room to the static picture. The
 * marker is a bubble with a tip below, anchored at its bottom so that the tip points at the store.
 */
function StoreOnMap({ storeName, storeAddress, latitude, longitude }: HouseTopList) {
  if (!latitude || !longitude) return null;
  const place = { latitude, longitude };
  return (
    <MapView minZoom={4} maxZoom={19} initial={{ target: place, zoom: ZOOM }} style={styles.whole}>
      <MapMarker coordinate={place} anchor="bottom">
        <View style={styles.marker}>
          <View style={styles.bubble}>
            <Text style={styles.name} numberOfLines={1}>
              {storeName}
            </Text>
            <Text style={styles.address}>{storeAddress}</Text>
          </View>
          <View style={styles.tip} />
        </View>
      </MapMarker>
    </MapView>
  );
}

/**
 * Side of the tip, a triangle made of borders around a box of no size: the transparent left and
 * right borders cut the coloured top one to a point. It ends up 28 design units wide and 14 high.
 */
const TIP = scaleSize(14);

const styles = StyleSheet.create({
  page: { backgroundColor: '#FFFFFF' },
  map: { height: scaleSize(480), backgroundColor: '#F5F5F5' },
  whole: { flex: 1 },
  rows: { gap: scaleSize(28), padding: scaleSize(32) },
  marker: { alignItems: 'center' },
  bubble: {
    maxWidth: scaleSize(440),
    gap: scaleSize(6),
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(14),
    borderRadius: scaleSize(12),
    backgroundColor: TEXT_COLOR.THEME,
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  address: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: '#FFFFFF' },
  tip: {
    width: 0,
    height: 0,
    borderLeftWidth: TIP,
    borderRightWidth: TIP,
    borderTopWidth: TIP,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: TEXT_COLOR.THEME,
  },
});

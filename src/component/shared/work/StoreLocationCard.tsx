/*
 * Two loads start side by side for the same person: one for the store with its houses, one for a
 * static map picture. The store's load decides whether the card stands and fills its body, while
 * the map only adds a picture, so a missing map leaves the rest as it is. Both loads depend on
 * `Id` alone.
 */
import { StyleSheet, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { MoreLink } from '@/component/shared/details/MoreLink';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { TopRows } from '@/component/shared/figures/TopRows';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { NetworkPicture } from '@/device/NetworkPicture';
import { locationApi } from '@/services/locationService';
import { personalCenterApi } from '@/services/personalCenterService';

/**
 * With five houses the card lists the first three in the order received. The link below them
 * appears from one house on, not only when some are left out.
 */
const SHOWN = 3;

/** The store of who leads one: where it lies, and where it sells most. `Id` is the person's. */
export function StoreLocationCard({ Id }: { Id: string }) {
  const store = useLoad(() => personalCenterApi.postSignNumTop({ houseType: 1, agentId: Id }), [Id]);
  const location = useLoad(() => locationApi.getAgentOfStoreLocation({ userId: Id }), [Id]);
  const { storeName = '' } = store.data ?? {};
  const { staticMapUrl } = location.data ?? {};
  // A ready answer that is null or has no fields counts as no store, and the card goes away. In
  // any other status the card stays and `LoadedPart` is given the load.
  if (store.status === 'ready' && !Object.keys(store.data ?? {}).length) return null;
  // The grey box keeps the map's place while its address is loading; if the load ends without an
  // address, the box goes too.
  const hasMap = Boolean(staticMapUrl) || location.status === 'loading';
  return (
    <TitledCard title={storeName} style={styles.card}>
      <DividerLine />
      <LoadedPart load={store}>
        {({ hotHouseDetailVOS: hottest = [] }) => (
          <>
            {hasMap && (
              <View style={styles.map}>
                {staticMapUrl && <NetworkPicture uri={staticMapUrl} style={styles.picture} />}
              </View>
            )}
            <TopRows rows={hottest.slice(0, SHOWN)} />
            {hottest.length > 0 && (
              <View style={styles.more}>
                <MoreLink onPress={() => NavigationService.goPage({ storeName, Id }, 'LoactionMoreHouse')} />
              </View>
            )}
          </>
        )}
      </LoadedPart>
    </TitledCard>
  );
}

const styles = StyleSheet.create({
  // As high as it is once the store is there, so that nothing below moves.
  card: { minHeight: scaleSize(900), borderRadius: scaleSize(16) },
  map: {
    marginVertical: scaleSize(19),
    aspectRatio: 25 / 14,
    borderRadius: scaleSize(12),
    overflow: 'hidden',
    backgroundColor: '#F5F5F5',
  },
  picture: { flex: 1 },
  more: { alignItems: 'center' },
});

import { StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { MoreLink } from '@/component/shared/details/MoreLink';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { PercentProgressBar } from '@/component/shared/figures/PercentProgressBar';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import { locationApi } from '@/services/locationService';
import { personalCenterApi } from '@/services/personalCenterService';

const places = [
  { name: 'TOP1', color: '#DB993B' },
  { name: 'TOP2', color: '#7CBBFF' },
  { name: 'TOP3', color: '#7C7C7C' },
];

/** The store of who leads one: where it lies, and where it sells most. `Id` is the person's. */
export function StoreLocationCard({ Id }: { Id: string }) {
  const store = useLoad(() => personalCenterApi.postSignNumTop({ houseType: 1, agentId: Id }), [Id]);
  const location = useLoad(() => locationApi.getAgentOfStoreLocation({ userId: Id }), [Id]);
  const { storeName = '' } = store.data ?? {};
  const { staticMapUrl } = location.data ?? {};
  const hasMap = staticMapUrl !== '' && location.status !== 'failed';
  return (
    <TitledCard title={storeName} style={styles.card}>
      <DividerLine />
      <LoadedPart load={store}>
        {({ hotHouseDetailVOS: hottest = [] }) => (
          <>
            {hasMap && (
              <View style={styles.map}>
                {staticMapUrl !== undefined && <NetworkPicture uri={staticMapUrl} style={styles.picture} />}
              </View>
            )}
            {places.slice(0, hottest.length).map(({ name, color }, index) => (
              <View key={name} style={styles.place}>
                <View style={styles.line}>
                  <Text style={[styles.rank, { color }]}>{name}</Text>
                  <Text style={styles.name} numberOfLines={1}>
                    {hottest[index].name}
                  </Text>
                  <Text style={styles.value}>{hottest[index].num}</Text>
                </View>
                <PercentProgressBar
                  data={{ value: hottest[index].num, total: hottest[0].num }}
                  indexNum={0}
                  style={styles.track}
                  containStyle={styles.bar}
                />
              </View>
            ))}
            {hottest.length > 0 && NavigationService.hasRoute('LoactionMoreHouse') && (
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
  place: { gap: scaleSize(16) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  rank: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  value: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  track: { width: '100%', height: scaleSize(16), marginLeft: 0, borderWidth: 0, backgroundColor: '#F5F5F5' },
  bar: { height: scaleSize(16) },
  more: { alignItems: 'center' },
});

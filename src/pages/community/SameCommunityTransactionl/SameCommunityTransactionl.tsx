/*
 * Shows the past deals of one community in two tabs, each with its own paged list from the same
 * request under another tabIndex. The lists load one after the other, the outside deals waiting
 * for the network's own. Both tabs draw their deals with the same row of fixed height.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Facts } from '@/component/shared/houseCards/cardParts';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { isLoading } from '@/core/paging/RefreshState';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { photoAddress } from '@/core/watermark';
import type { DealTab, EstateDeal } from '@/services/houseEstateService';
import { houseApi } from '@/services/houseService';
import { ListTabs } from '../parts/ListTabs';

const SIZE = 10;

/** What homes of a community were sold for, by the network and by others. */
export default function SameCommunityTransactionl({ params: { estateId } }: ScreenProps<{ estateId: string }>) {
  // Takes the tab first and returns the loader by page that usePagedList expects; load(0) asks for
  // the own deals, load(1) for the outside ones.
  const load = (tabIndex: DealTab) => (page: number) => houseApi.getDealtList({ estateId, tabIndex, page, size: SIZE });
  const own = usePagedList(load(0), [estateId]);
  // Held back only while the first list is loading, so it does not depend on that list having any
  // rows.
  const outside = usePagedList(load(1), [estateId], { isWaiting: isLoading(own.refreshState) });

  return (
    <Page title="小区成交历史">
      <ListTabs
        tabs={[
          { key: 'own', caption: '内部成交', list: own },
          { key: 'outside', caption: '外网成交', list: outside },
        ]}
        rowHeight={ROW}
        renderItem={(deal) => <DealRow deal={deal} />}
      />
    </Page>
  );
}

/**
 * A deal without a floor passes the falsy value on to Facts, where a bare template would print
 * "undefined层". Area and deal time have no such guard and are printed as they come.
 */
const DealRow = ({ deal }: { deal: EstateDeal }) => (
  <View style={styles.row}>
    <HousePicture uri={photoAddress(deal.imgId)} style={styles.picture} />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={1}>
        {deal.estateName}
        <Text style={styles.layout}>{`  ${deal.roomType}`}</Text>
      </Text>
      <Facts facts={[deal.floor && `${deal.floor}层`, `${deal.area}m²`, deal.face]} />
      <View style={styles.bottom}>
        <Text style={styles.price}>
          {deal.dealPrice}
          <Text style={styles.unit}>万</Text>
        </Text>
        <Text style={styles.time}>{`${deal.dealTime}成交`}</Text>
      </View>
    </View>
  </View>
);

/**
 * Told to the list as rowHeight and set as the height of the row style; the two must stay equal,
 * or the list would reckon with another height than the rows have. The component above reads it
 * only when rendering, by which time the module has run.
 */
const ROW = scaleSize(224);
/**
 * Also the height of the texts, so the name lines up with the top of the picture and the price
 * with its foot. Of the 224 of a row, 64 are left, about 32 above and below.
 */
const PICTURE = scaleSize(160);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    height: ROW,
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  picture: { width: PICTURE, height: PICTURE },
  texts: { flex: 1, height: PICTURE, justifyContent: 'space-between' },
  name: { fontSize: setSpText(32), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  layout: { fontSize: setSpText(26) },
  bottom: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  price: { fontSize: setSpText(36), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  unit: { fontSize: setSpText(24) },
  time: { fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
});

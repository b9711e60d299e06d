/*
 * Draws one house type of a building as a card with a picture on the left and its facts on the
 * right. The item comes from the building, so the project's full record is looked up by id to get
 * the price and the data for the details page. Name, layout, orientation and area are read from
 * the building's own item, so the card still has content when the lookup finds nothing; it just
 * can't be opened then.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { HouseTypeItem, NewHouseDetailRecord } from '@/services/newHomeRecords';
import { SaleStatus } from '../gallery/HouseTypeCard';
import { priceRange, roomLayout } from '../houseTypeTexts';
import { houseTypeOf, pictureIn } from './buildingInfo';

interface Props {
  /** As its building names it. */
  item: HouseTypeItem;
  /**
   * The whole project, searched for the full house type record and for a substitute picture.
   */
  detailData: NewHouseDetailRecord;
  /**
   * Not shown on the card; it is handed on to the details page.
   */
  houseId?: string;
}

/** A house type that is sold in a building. */
export function HouseTypeCell({ item, detailData, houseId }: Props) {
  // Undefined when no house type of the project has this id. The card is then disabled, and the
  // price reads "价格待定".
  const houseTypeItem = houseTypeOf(item.id, detailData);
  // `||` rather than `??`, so an empty address also falls through to `pictureIn`. That tries the
  // item's title cell, then the project's first floor plan, and ends in an empty string, which
  // selects the "暂无实勘" text below.
  const picture = houseTypeItem?.doorModelImgUrl || pictureIn(item, detailData);
  // Taken from the full record, not from `item`; without a record this stays undefined and
  // `priceRange` isn't called.
  const price = houseTypeItem && priceRange(houseTypeItem);
  return (
    <PressableCard
      style={styles.cell}
      disabled={!houseTypeItem}
      onPress={() => houseTypeItem && NavigationService.goPage({ houseTypeItem, houseId }, 'HouseTypeDetails')}
    >
      <View style={styles.cover}>
        {picture ? (
          <>
            <NetworkPicture uri={picture + watermark.pqzf.m} style={StyleSheet.absoluteFill} />
            {Boolean(item.cells?.length) && <Text style={styles.vr}>VR房</Text>}
          </>
        ) : (
          <Text style={styles.missing}>暂无实勘</Text>
        )}
      </View>
      <View style={styles.facts}>
        <View style={styles.top}>
          <SaleStatus saleStatus={item.saleStatus} unknownColor="#999999" />
          <Text style={styles.name} numberOfLines={1}>
            {item.newModelName}
          </Text>
        </View>
        <Text style={styles.fact}>{roomLayout(item)}</Text>
        <Text style={styles.fact}>{`${item.orientation ?? ''} ${item.area ? `${item.area}m²` : ''}`}</Text>
        <Text style={styles.price}>{price ? `约${price}` : '价格待定'}</Text>
      </View>
    </PressableCard>
  );
}

/**
 * `overflow: 'hidden'` on the cover clips the absolutely placed picture and the corner label to
 * the rounded border.
 */
const styles = StyleSheet.create({
  cell: { flexDirection: 'row', gap: scaleSize(24), paddingVertical: scaleSize(20) },
  cover: {
    width: scaleSize(304),
    height: scaleSize(210),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(8),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    overflow: 'hidden',
    backgroundColor: '#F5F6F8',
  },
  vr: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(4),
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: '#FFFFFF',
    backgroundColor: TEXT_COLOR.TEXT_ORANGE_COLOR,
  },
  missing: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  facts: { flex: 1, justifyContent: 'space-between' },
  top: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  price: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
});

/*
 * Draws one house as a row with its picture on the left and name, facts, price and button on the
 * right. The type decides between rent and sale for the price, the caption of the button and the
 * detail page. A tap on the card and a tap on the button do the same thing: both open that page.
 * Because of memo, a row is drawn again only when its item or type changes, which spares the rows
 * already there when a list grows.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Facts, PriceLine } from '@/component/shared/houseCards/cardParts';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { floorText, hasLabel, LABEL, priceTrend } from '@/component/shared/houseCards/houseItems';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { orientationShow } from '@/core/utils/houseDictionaries';
import { getHouseImgWatermark } from '@/core/watermark';
import type { DataDiskHouse } from '@/services/dataDiskService';
import type { DiskHouseType } from './diskFilters';

/**
 * Exported because the list reports it as the height of its rows. The card has to keep exactly
 * this height, or the list would reckon with wrong positions.
 */
export const CARD_HEIGHT = scaleSize(260);

/** A house of the data bank; its page is where the agent asks for it back on the market. */
export const DiskHouseCard = memo(function DiskHouseCard({ item, type }: { item: DataDiskHouse; type: DiskHouseType }) {
  // A rental shows its monthly rent in 元/月, a house for sale its price in 万 with the price per
  // square metre beside it. Missing numbers do not leave holes in the facts: two rooms and one
  // parlor with nothing else known read "2室1厅0卫0厨", and an unknown area reads "-m²".
  const isRent = type === 'rent';
  // The detail page learns the type from detailKind, which is true for a sale and false for a
  // rental.
  const open = () => NavigationService.goPage({ id: item.houseId, detailKind: !isRent }, 'DiskDataDetail');
  return (
    <PressableCard style={styles.card} onPress={open} holdsButton>
      <HousePicture
        uri={getHouseImgWatermark(item.livingRoomImgId, 1, 's')}
        hasVr={hasLabel(item, LABEL.vr)}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text style={styles.title} numberOfLines={1}>
          {item.name}
        </Text>
        <Facts
          style={styles.facts}
          facts={[
            `${item.roomNum ?? 0}室${item.parlorNum ?? 0}厅${item.bathroomNum ?? 0}卫${item.kitchenNum ?? 0}厨`,
            `${item.area ?? '-'}m²`,
            orientationShow(item.orientation),
            floorText(item),
          ]}
        />
        {isRent ? (
          <PriceLine
            amount={item.rentPrice ?? ''}
            unit="元/月"
            trend={priceTrend(item.rentPrice, item.lastRentPrice)}
          />
        ) : (
          <PriceLine
            amount={item.salePrice}
            unit="万"
            trend={priceTrend(item.salePrice, item.lastSalePrice)}
            beside={`${item.cellPrice ?? '-'}元/m²`}
          />
        )}
        <Button
          type="primary"
          text={isRent ? '转在租' : '转在售'}
          onPress={open}
          style={styles.button}
          textStyle={styles.buttonText}
        />
      </View>
    </PressableCard>
  );
});

/**
 * The texts are as high as the picture, and space-between puts the first line at its top and the
 * button at its bottom. With 196 of 260 used, about 32 scaled units stay free above and below.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    height: CARD_HEIGHT,
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(2),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  picture: { width: scaleSize(196), height: scaleSize(196) },
  texts: { flex: 1, height: scaleSize(196), justifyContent: 'space-between' },
  title: { fontSize: setSpText(32), lineHeight: scaleSize(42), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  facts: { fontSize: setSpText(24), lineHeight: scaleSize(34) },
  button: { alignSelf: 'flex-end', width: scaleSize(132), height: scaleSize(60) },
  buttonText: { fontSize: setSpText(26) },
});

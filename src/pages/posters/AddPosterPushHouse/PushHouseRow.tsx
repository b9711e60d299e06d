/*
 * Draws one house as a checkbox row of fixed height: mark, picture, then name, layout, code with
 * floor, score and price. The row holds no choice of its own; isChosen comes from the caller and a
 * tap reports back through onPress, which lets the paged list and the sheet of chosen houses share
 * it. Missing values are replaced while the texts are built, so an incomplete record still gives a
 * row.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { CopyButton } from '@/component/shared/contact/CopyButton';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { Facts, PriceLine } from '@/component/shared/houseCards/cardParts';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { hasLabel, LABEL, priceTrend } from '@/component/shared/houseCards/houseItems';
import { config } from '@/core/config';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { floorLevelShow, orientationShow } from '@/core/utils/houseDictionaries';
import type { HouseListItem } from '@/services/houseRows';
import { pictureOf } from '../parts/pictureOf';

/**
 * The paged list is told this height as well, so both must use the one constant: a row that grew
 * with its text would no longer match what the list was told.
 */
export const ROW_HEIGHT = scaleSize(258);

interface Props {
  house: HouseListItem;
  isChosen: boolean;
  onPress: () => void;
}

/** A house that can be put onto the poster. */
export function PushHouseRow({ house, isChosen, onPress }: Props) {
  const { houseCode = '', locationTotalFloor, salePrice = 0, score } = house;
  // The floor itself is not told of a house that is protected from the user.
  const level = house.floor ?? floorLevelShow(house.floorAttributes);
  // Floor and total are joined by a slash after empty ones are dropped: 12 and 30 give '12/30', 12
  // alone gives '12'. Missing room counts read as 0, as in '3室1厅1卫0厨'. Without an earlier price
  // the trend is 0 and priceTrend is not called.
  return (
    <PressableCard style={styles.row} holdsButton onPress={onPress} role="checkbox" aria-checked={isChosen}>
      <ChosenMark isChosen={isChosen} />
      <HousePicture
        uri={pictureOf(house, config.IMAGE_SMALL)}
        hasVr={hasLabel(house, LABEL.vr)}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {house.name}
        </Text>
        <Facts
          facts={[
            `${house.roomNum ?? 0}室${house.parlorNum ?? 0}厅${house.bathroomNum ?? 0}卫${house.kitchenNum ?? 0}厨`,
            `${house.area ?? 0}m²`,
            orientationShow(house.orientation),
          ]}
        />
        <View style={styles.line}>
          <Text style={styles.small}>{houseCode}</Text>
          <CopyButton text={houseCode} />
          <Text style={styles.small}>{[level, locationTotalFloor].filter(Boolean).join('/')}</Text>
        </View>
        <Text style={styles.small}>{`${score ?? ''}分`}</Text>
        <PriceLine
          amount={salePrice}
          unit="万"
          trend={house.lastSalePrice ? priceTrend(salePrice, house.lastSalePrice) : 0}
          beside={`${house.cellPrice ?? '-'}元/m²`}
        />
      </View>
    </PressableCard>
  );
}

/**
 * texts takes the width left beside the mark and the picture, which gives the one-line name an
 * edge to be cut at. The picture is 4:3 (220 × 165).
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    height: ROW_HEIGHT,
    paddingHorizontal: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  picture: { width: scaleSize(220), height: scaleSize(165) },
  texts: { flex: 1, gap: scaleSize(4) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  small: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});

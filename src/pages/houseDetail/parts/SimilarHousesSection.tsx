/*
 * Offers houses similar to the one on the page, each as a card with picture, facts and price that
 * opens its own detail page. The list is loaded once for the house and its kind of deal, and that
 * same sale flag is handed to each cell, where it settles the unit of the price and the kind
 * passed on when the card is pressed. While nothing has been loaded, or when nothing is left to
 * show, the whole section is absent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Facts } from '@/component/shared/houseCards/cardParts';
import { isGone } from '@/component/shared/houseCards/foundHouse';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { floorLevelShow, orientationShow } from '@/core/utils/houseDictionaries';
import { watermark } from '@/core/watermark';
import { houseKindCodes } from '@/services/houseKindCodes';
import type { SimilarHouse } from '@/services/houseRecords';
import { houseApi } from '@/services/houseService';

/** Houses that somebody who likes this one should see too; not there when there are none. */
export function SimilarHousesSection({ houseId, isForSale }: { houseId: string; isForSale: boolean }) {
  // data is undefined until an answer has come; the default lets the lines below treat that like
  // an empty list.
  const { data = [] } = useLoad(() => houseApi.getSimilarHouses(houseId, isForSale), []);
  // Takes out empty entries, since the key and the cell read fields of each house and would throw
  // on null.
  const houseData = data.filter(Boolean);
  if (!houseData.length) return null;
  return (
    <TitledCard title="相似房源">
      {houseData.map((house) => (
        <Cell key={house.id} house={house} isForSale={isForSale} />
      ))}
    </TitledCard>
  );
}

function Cell({ house, isForSale }: { house: SimilarHouse; isForSale: boolean }) {
  // The defaults stand in for undefined only; a house without these fields reads 0室0厅 and 0m².
  const { id, houseTypeRooms = 0, houseTypeParlor = 0, area = 0, locationFloor } = house;
  // The picture of the house goes before the one of its layout. The watermark is a suffix to the
  // address, so it is added only when there is a picture; otherwise the suffix alone would pass
  // for an address.
  const picture = house.houseImgUrl || house.houseTypeImgUrl;
  const open = () => {
    // A house that isGone reports as gone is not opened, so the press ends here.
    if (isGone(house, isForSale)) return;
    NavigationService.pushPage({ id, kind: houseKindCodes(isForSale).kind }, 'HouseDetail');
  };
  // Level and floor are joined by a slash only when both are there: "中" and "18" give "中/18",
  // while "18" alone stays "18".
  const level = floorLevelShow(house.floorAttributes);
  return (
    <PressableCard style={styles.cell} onPress={open}>
      <HousePicture
        uri={picture ? picture + watermark.pqzf.s : ''}
        hasVr={house.surveyType === 1}
        hasVideo={house.isVideo}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {house.name}
        </Text>
        <Facts
          facts={[
            `${houseTypeRooms}室${houseTypeParlor}厅`,
            `${area}m²`,
            orientationShow(house.formatOrientations),
            [level, locationFloor].filter(Boolean).join('/'),
          ]}
        />
        <Text style={styles.price}>
          {house.salePrice ?? 0}
          <Text style={styles.unit}>{isForSale ? '万' : '元/月'}</Text>
        </Text>
      </View>
    </PressableCard>
  );
}

const PICTURE = scaleSize(160);

/**
 * unit sets only a smaller size: it is a Text inside the price, so it inherits weight and colour
 * from there.
 */
const styles = StyleSheet.create({
  cell: { flexDirection: 'row', gap: scaleSize(24) },
  picture: { width: PICTURE, height: PICTURE },
  texts: { flex: 1, justifyContent: 'space-between', paddingVertical: scaleSize(4) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  price: { fontSize: setSpText(36), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
});

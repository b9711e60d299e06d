/*
 * Lays out a house with its picture on the left and its name, rooms, area, price and maintainer on
 * the right. It is a plain function of its props: nothing is loaded or remembered here, and a
 * missing value becomes 暂无数据 on its own line instead of hiding that line.
 */
import CircleUserRound from 'lucide-react-native/icons/circle-user-round';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { Facts } from '@/component/shared/houseCards/cardParts';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { photoAddress } from '@/core/watermark';
import type { TakeLookHouse } from '@/services/customerRecords';

interface Props {
  /**
   * Its houseImgId is preferred for the picture, and houseImgUrl is used when the id is empty.
   */
  house: TakeLookHouse;
  /**
   * Chooses the unit only, 万元 or 元/月; the price itself is shown as it came, without conversion.
   */
  isForSale: boolean;
  /** Beside the maintainer. */
  right?: ReactNode;
}

const NOTHING = '暂无数据';

/**
 * Keeps a zero, because only a missing count is replaced: 3 gives 3室 and 0 gives 0卫, while a
 * missing one gives 暂无数据 followed by the unit.
 */
const counted = (count: number | undefined, unit: string) => `${count ?? NOTHING}${unit}`;

/** A house as take-looks show it. */
export const TakeLookHouseCard = ({ house, isForSale, right }: Props) => (
  <View style={styles.card}>
    <HousePicture uri={photoAddress(house.houseImgId || house.houseImgUrl)} style={styles.picture} />
    <View style={styles.lines}>
      <Text style={styles.name} numberOfLines={2}>
        {house.houseName || NOTHING}
      </Text>
      <Facts
        facts={[
          counted(house.rooms, '室') +
            counted(house.parlor, '厅') +
            counted(house.bathroom, '卫') +
            counted(house.kitchen, '厨'),
          counted(house.houseArea, 'm²'),
        ]}
      />
      <Text style={styles.price}>
        {house.housePrice ?? NOTHING}
        <Text style={styles.unit}>{isForSale ? '万元' : '元/月'}</Text>
      </Text>
      <View style={styles.person}>
        <CircleUserRound size={scaleSize(32)} color={TEXT_COLOR.TEXT_X_COLOR} strokeWidth={1.5} />
        <Text style={styles.maintainer} numberOfLines={1}>
          {house.coreinfoMaintainerName || NOTHING}
        </Text>
        {right}
      </View>
    </View>
  </View>
);

/**
 * The lines are at least as high as the picture, so space-between spreads them over its full
 * height.
 */
const styles = StyleSheet.create({
  card: { flex: 1, flexDirection: 'row', gap: scaleSize(20) },
  picture: { width: scaleSize(200), height: scaleSize(164) },
  lines: { flex: 1, minHeight: scaleSize(164), justifyContent: 'space-between' },
  name: { fontSize: setSpText(28), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  price: { fontSize: setSpText(30), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_ORANGE_COLOR },
  unit: { fontSize: setSpText(22), fontWeight: '400' },
  person: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  maintainer: { flex: 1, fontSize: setSpText(24), color: TEXT_COLOR.T_666 },
});

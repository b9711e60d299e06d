import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { ReviewStamp } from '@/component/shared/details/ReviewStamp';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { photoAddress } from '@/core/watermark';
import type { TipOffRow } from '@/services/tipOffExamineService';
import { REJECTED, tipOffStates } from '../parts/auditStates';

/** Layout units. */
export const TIP_OFF_ROW = scaleSize(226);

/** A reported house; a rejected report is struck out. */
export function TipOffCard({ row, tabIndex }: { row: TipOffRow; tabIndex: number }) {
  const { id, businessType, status } = row;
  const { text, color, isStamped } = tipOffStates[status] ?? {};
  const struck = status === REJECTED && styles.struck;
  const open = () => NavigationService.goPage({ id, businessType, tabIndex }, 'HouseTipOffExamineDetail');

  return (
    <PressableCard style={styles.row} onPress={open}>
      <HousePicture uri={photoAddress(row.imgUrl, config.IMAGE_XSMALL)} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.top}>
          <Text style={[styles.name, struck]} numberOfLines={1}>
            {row.name}
          </Text>
          <Text style={[styles.status, { color }]}>{text}</Text>
        </View>
        <Text style={styles.price}>
          {row.salePrice}
          <Text style={styles.unit}>{businessType === 0 ? '万' : '元/月'}</Text>
        </Text>
        <Text style={[styles.time, struck]}>{row.createTime}</Text>
      </View>
      {isStamped && <ReviewStamp style={styles.stamp} />}
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    height: TIP_OFF_ROW,
    paddingHorizontal: scaleSize(32),
    borderTopWidth: scaleSize(16),
    borderColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    backgroundColor: '#FFFFFF',
  },
  picture: { width: scaleSize(208), height: scaleSize(156) },
  texts: { flex: 1, height: scaleSize(156), justifyContent: 'space-between' },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: scaleSize(16) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  status: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE },
  price: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_E64340_COLOR },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  struck: { color: TEXT_COLOR.T_CCC, textDecorationLine: 'line-through' },
  stamp: { position: 'absolute', right: scaleSize(24), bottom: scaleSize(8) },
});

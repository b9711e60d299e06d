import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { returnsaleStatus } from '@/core/utils/newHomeDictionaries';
import { watermark } from '@/core/watermark';
import type { HouseTypeItem } from '@/services/newHomeRecords';
import { hasVrTour, priceRange, roomLayout, saleStatusColor, titlePicture } from '../houseTypeTexts';
import { GalleryPicture } from './GalleryPicture';
import { HouseTypeVideoButton, videoActionOf } from './HouseTypeVideoButton';

interface Props {
  item: HouseTypeItem;
  place: number;
  houseId: string;
  onPress: () => void;
}

/** A house type in the strip of its project. */
export function HouseTypeCard({ item, place, houseId, onPress }: Props) {
  const { doorModelImgUrl, area, orientation, saleStatus } = item;
  const plan = doorModelImgUrl && doorModelImgUrl + watermark.default.s;
  const price = priceRange(item);
  const hasVr = hasVrTour(item);
  return (
    <PressableCard
      style={styles.card}
      onPress={onPress}
      holdsButton={Boolean(videoActionOf(item))}
      accessibilityLabel={item.newModelName}
    >
      <GalleryPicture
        uri={titlePicture(item) || plan}
        place={place}
        hasVr={hasVr}
        hasVideo={item.houseDetailVideoInfoVO?.hasUpload}
        style={styles.picture}
      />
      {hasVr && <Text style={styles.vr}>VR房</Text>}
      <View style={styles.nameRow}>
        <Text style={[styles.status, { backgroundColor: saleStatusColor(saleStatus) }]}>
          {returnsaleStatus(saleStatus)}
        </Text>
        <Text style={styles.name} numberOfLines={1}>
          {item.newModelName}
        </Text>
      </View>
      <Text style={styles.fact}>{roomLayout(item)}</Text>
      <Text style={styles.fact} numberOfLines={1}>{`${orientation || '暂无数据'}  ${area ?? '- '}m²`}</Text>
      <Text style={styles.price}>{price ? `约${price}` : '价格待定'}</Text>
      <HouseTypeVideoButton item={item} houseId={houseId} />
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  card: { width: scaleSize(300), gap: scaleSize(10) },
  picture: { width: scaleSize(300), height: scaleSize(210), borderRadius: scaleSize(8) },
  vr: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(4),
    borderTopRightRadius: scaleSize(8),
    borderBottomLeftRadius: scaleSize(8),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: '#FFFFFF',
    backgroundColor: TEXT_COLOR.THEME,
  },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10) },
  status: {
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(2),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: '#FFFFFF',
  },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
  price: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
});

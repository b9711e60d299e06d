/*
 * Shows a house type as a card with picture, sale status, name, layout, orientation, area and
 * price, plus a button for its video. The picture and the facts are exported as parts of their
 * own, so another layout can combine them and put its own content beside the price. Texts, colours
 * and the choice of the title picture come from `houseTypeTexts`, and the question whether a video
 * button will appear is answered by `videoActionOf`.
 */
import type { ReactNode } from 'react';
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
  /** In its strip or list. */
  place: number;
  /**
   * Used only by the video button, which passes it on to the upload page.
   */
  houseId: string;
  /**
   * For a tap on the card itself; the video button has its own handler.
   */
  onPress: () => void;
}

/** A house type in the strip of its project. */
export const HouseTypeCard = ({ item, place, houseId, onPress }: Props) => (
  <PressableCard
    style={styles.card}
    onPress={onPress}
    holdsButton={Boolean(videoActionOf(item))}
    accessibilityLabel={item.newModelName}
  >
    <HouseTypePicture item={item} place={place} />
    <HouseTypeFacts item={item} />
    <HouseTypeVideoButton item={item} houseId={houseId} />
  </PressableCard>
);

/** The picture of the VR tour, else the floor plan. */
export function HouseTypePicture({ item, place }: Pick<Props, 'item' | 'place'>) {
  // The suffix is added only to an address that exists; otherwise a missing plan would become the
  // text undefined plus the suffix and count as a picture.
  const plan = item.doorModelImgUrl && item.doorModelImgUrl + watermark.default.s;
  // Used twice: for the mark inside the picture and for the VR房 tag over its corner.
  const hasVr = hasVrTour(item);
  return (
    <View>
      <GalleryPicture
        uri={titlePicture(item) || plan}
        place={place}
        hasVr={hasVr}
        hasVideo={item.houseDetailVideoInfoVO?.hasUpload}
        style={styles.picture}
      />
      {hasVr && <Text style={styles.vr}>VR房</Text>}
    </View>
  );
}

/** Its children stand beside the price. */
export function HouseTypeFacts({ item, children }: { item: HouseTypeItem; children?: ReactNode }) {
  // An empty orientation reads 暂无数据, but the area uses `??`, so a 0 is shown as 0m² and only a
  // missing one as a dash.
  const { newModelName, saleStatus, orientation, area } = item;
  // An empty result means that there is no price to show: the text is then 价格待定, without the 约
  // that goes before a real one.
  const price = priceRange(item);
  return (
    <>
      <View style={styles.nameRow}>
        <SaleStatus saleStatus={saleStatus} />
        <Text style={styles.name} numberOfLines={1}>
          {newModelName}
        </Text>
      </View>
      <Text style={styles.fact}>{roomLayout(item)}</Text>
      <Text style={styles.fact} numberOfLines={1}>{`${orientation || '暂无数据'}  ${area ?? '- '}m²`}</Text>
      <View style={styles.priceRow}>
        <Text style={styles.price}>{price ? `约${price}` : '价格待定'}</Text>
        {children}
      </View>
    </>
  );
}

/**
 * Takes the status type from the record, so the two cannot drift apart.
 */
interface SaleStatusProps extends Pick<HouseTypeItem, 'saleStatus'> {
  /** Of a status that nobody knows. */
  unknownColor?: string;
}

/**
 * Without an `unknownColor`, undefined is passed on and `saleStatusColor` settles the colour by
 * itself.
 */
export const SaleStatus = ({ saleStatus, unknownColor }: SaleStatusProps) => (
  <Text style={[styles.status, { backgroundColor: saleStatusColor(saleStatus, unknownColor) }]}>
    {returnsaleStatus(saleStatus)}
  </Text>
);

/**
 * The tag is as round as the picture at the top right, 8 on both, so that it covers the corner
 * exactly.
 */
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
  priceRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  price: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
});

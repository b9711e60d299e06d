/*
 * Lays out the poster as a plain view that its parent can turn into a picture through the ref.
 * Project data fills the photo and the text block, and the agent block at the bottom receives the
 * code image. It loads no data itself, so the parent decides when a code is available.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PosterAgent } from '@/component/shared/sharing/PosterAgent';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { NewHouseDetailRecord } from '@/services/newHomeRecords';
import { areaRange } from '../rules';

interface Props {
  cardData: NewHouseDetailRecord;
  /** Of the mini-program; projects that customers do not see have none. */
  appletCodeImage?: string;
  /**
   * Must reach the outermost view, since everything inside it belongs on the poster. That view is
   * marked as not collapsable because Android may otherwise flatten a layout-only view away,
   * leaving the ref without a native view.
   */
  ref: Ref<View>;
}

/** What a customer gets as a picture: the project, its agent, and the code that leads to both. */
export function ProjectPoster({ cardData, appletCodeImage, ref }: Props) {
  // The default covers only an absent list; an empty one is handled by the optional access that
  // follows.
  const { newHouseName, newHouseAddress, salePrice, imageList = [] } = cardData;
  // Only the first picture counts. The watermark suffix is added where the address is used, so
  // this value stays the bare address and its absence selects the icon.
  const picture = imageList[0]?.imgUrl;
  return (
    <View ref={ref} collapsable={false} style={styles.poster}>
      {picture ? (
        <NetworkPicture uri={picture + watermark.default.m} style={styles.picture} />
      ) : (
        <View style={[styles.picture, styles.missing]}>
          <Building2 size={scaleSize(120)} color="#FFFFFF" strokeWidth={1} />
        </View>
      )}
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {newHouseName}
        </Text>
        <Text style={styles.address} numberOfLines={1}>
          {newHouseAddress}
        </Text>
        <Text style={styles.price}>
          {salePrice ? `${salePrice}元/m²` : '价格待定'}
          <Text style={styles.area}>{`   ${areaRange(cardData, '')}`}</Text>
        </Text>
      </View>
      <PosterAgent code={appletCodeImage} />
    </View>
  );
}

/**
 * Photo and icon share the same height, so the poster keeps its proportions without a picture. The
 * area text is nested in the price and would inherit its bold weight, hence the explicit normal
 * weight.
 */
const styles = StyleSheet.create({
  poster: { width: scaleSize(540), overflow: 'hidden', borderRadius: scaleSize(16), backgroundColor: '#FFFFFF' },
  picture: { width: '100%', height: scaleSize(360) },
  missing: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#A9C4E6' },
  texts: { gap: scaleSize(8), padding: scaleSize(28) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  address: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
  price: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  area: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, fontWeight: 'normal', color: TEXT_COLOR.T_666 },
});

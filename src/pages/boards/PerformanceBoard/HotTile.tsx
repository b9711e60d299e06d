/*
 * Draws one of the leading places as a tile: photo, rank tag in the corner, number of deals over
 * the photo's lower edge, and name below. The rank picks both the text and the colours of the tag.
 * Sizes are worked out once from the device width when the module loads, so three tiles fit side
 * by side.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, Text } from 'react-native';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { getHouseImgWatermark } from '@/core/watermark';
import type { HotPlace } from '@/services/performanceBoardService';

interface Props {
  place: HotPlace;
  /**
   * Must be 1, 2 or 3, as it indexes TOPS and tints after taking 1 off; 4 would find neither text
   * nor colours.
   */
  rank: number;
  /**
   * Passed on to getHouseImgWatermark, also when undefined.
   */
  photoKind?: 1 | 2;
  onPress: () => void;
}

const TOPS = ['TOP1', 'TOP2', 'TOP3'];
/**
 * Background of the tag by rank, in the same order as TOPS. The tuple type promises the two
 * colours that a gradient needs at least.
 */
const tints: [string, string][] = [
  ['#F9B24E', '#F08A24'],
  ['#A9B4C4', '#7D8A9E'],
  ['#D9A27A', '#B9743F'],
];

/** One of the first three, with its photo. */
export const HotTile = ({ place: { name, photoId = '', dealCount }, rank, photoKind, onPress }: Props) => (
  <Pressable style={styles.tile} onPress={onPress} accessibilityRole="button" accessibilityLabel={name}>
    <HousePicture uri={getHouseImgWatermark(photoId, photoKind)} isBeingTaken style={styles.picture} />
    <LinearGradient colors={tints[rank - 1]} style={styles.tag}>
      <Text style={styles.rank}>{TOPS[rank - 1]}</Text>
    </LinearGradient>
    <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.7)']} style={styles.band}>
      {dealCount !== undefined && <Text style={styles.count}>{`成交${dealCount}套`}</Text>}
    </LinearGradient>
    <Text style={styles.name} numberOfLines={1}>
      {name}
    </Text>
  </Pressable>
);

/**
 * A third of the device width after 128 design units are taken off. HotCard's two side paddings
 * and two gaps use 2 × 24 + 2 × 16 = 80 of these, so wider spacing there needs a larger number
 * here.
 */
const WIDTH = (deviceWidth - scaleSize(128)) / 3;
/**
 * Fixed, because the band is placed by it.
 */
const HEIGHT = scaleSize(240);
/**
 * The band starts at 240 - 64 = 176 design units and so ends with the photo. It is measured from
 * the top, since the bottom of the tile lies below the name.
 */
const BAND = scaleSize(64);

/**
 * Tag and band lie beside the photo in the tree and are not clipped by it, so they repeat its
 * radius of 12 at the corners they cover.
 */
const styles = StyleSheet.create({
  tile: { width: WIDTH, gap: scaleSize(12) },
  picture: { width: WIDTH, height: HEIGHT, borderRadius: scaleSize(12) },
  tag: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(4),
    borderTopLeftRadius: scaleSize(12),
    borderBottomRightRadius: scaleSize(12),
  },
  rank: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  band: {
    position: 'absolute',
    top: HEIGHT - BAND,
    left: 0,
    right: 0,
    height: BAND,
    justifyContent: 'flex-end',
    padding: scaleSize(12),
    borderBottomLeftRadius: scaleSize(12),
    borderBottomRightRadius: scaleSize(12),
  },
  count: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: '#FFFFFF' },
  name: { textAlign: 'center', fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
});

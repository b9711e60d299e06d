/*
 * Draws one poster that shows several houses over a background picture, with the agent and a code
 * underneath. The sheet computes the height of its upper area from the number of houses, while
 * each row has a fixed height, so both rest on the same three constants. Loading and sharing are
 * left to the caller, which hands in the data and a ref to the view.
 */
import Medal from 'lucide-react-native/icons/medal';
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Facts, PriceLine } from '@/component/shared/houseCards/cardParts';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { PosterAgent } from '@/component/shared/sharing/PosterAgent';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { floorLevelShow, orientationShow } from '@/core/utils/houseDictionaries';
import { codesOf } from '@/core/utils/labels';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { HouseListItem } from '@/services/houseRows';
import { pictureOf } from '../parts/pictureOf';

interface Props {
  /** Address of the picture. */
  ground: string;
  /**
   * The ids serve as React keys, so they have to differ within the list.
   */
  houses: readonly HouseListItem[];
  appletCodeImage?: string;
  /**
   * Set on the outermost View; collapsable={false} there keeps Android from flattening it away, as
   * capturing needs a native view.
   */
  ref?: Ref<View>;
}

/** The houses one below the other, then the agent and the code. */
export const RecommendationSheet = ({ ground, houses, appletCodeImage, ref }: Props) => (
  <View ref={ref} collapsable={false} style={styles.poster}>
    <View style={[styles.area, { height: scaleSize(HEAD + BLOCK * Math.max(houses.length, 1)) }]}>
      <NetworkPicture uri={ground + config.IMAGE_LARGE} style={styles.ground} />
      {houses.map((house) => (
        <HouseBlock key={house.id} house={house} />
      ))}
    </View>
    <PosterAgent code={appletCodeImage} />
  </View>
);

function HouseBlock({ house }: { house: HouseListItem }) {
  // The zeros stand in for undefined fields: with roomNum 3 and no parlorNum the first fact reads
  // 3室0厅. Of the orientation codes the first one is shown. The line for houseCharacteristicCore
  // keeps its height when empty, so the texts sit alike in each row.
  const { name, roomNum = 0, parlorNum = 0, area = 0, orientation, houseCharacteristicCore, salePrice = 0 } = house;
  return (
    <View style={styles.house}>
      <HousePicture uri={pictureOf(house, watermark.pqzf.m)} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <Facts
          style={styles.facts}
          facts={[
            `${roomNum}室${parlorNum}厅`,
            `${area}m²`,
            orientationShow(codesOf(orientation)[0]),
            `${floorLevelShow(house.floorAttributes)}楼层`,
          ]}
        />
        <View style={styles.core}>
          {Boolean(houseCharacteristicCore) && (
            <>
              <Medal size={scaleSize(22)} color={TEXT_COLOR.TEXT_ORANGE_COLOR} strokeWidth={2} />
              <Text style={styles.coreText} numberOfLines={1}>
                {houseCharacteristicCore}
              </Text>
            </>
          )}
        </View>
        <PriceLine amount={salePrice} unit="万" />
      </View>
    </View>
  );
}

/** Design units: above the first house with what is left below the last one, and a house with its gap. */
const HEAD = 228;
/**
 * Three houses make the area 228 + 3 × 188 = 792 high. Its content takes 212 of padding, 3 × 172
 * of rows and 2 × 16 of gaps, 760 in all, which leaves 32 at the bottom. An empty list is measured
 * as one house, 416.
 */
const BLOCK = 188;
/**
 * Taken off both the row height and the top padding, so changing it leaves the distance from one
 * row to the next at 188.
 */
const GAP = 16;

const styles = StyleSheet.create({
  poster: { width: scaleSize(750), backgroundColor: '#FFFFFF' },
  area: {
    paddingTop: scaleSize(HEAD - GAP),
    paddingHorizontal: scaleSize(32),
    gap: scaleSize(GAP),
    overflow: 'hidden',
  },
  ground: { position: 'absolute', top: 0, left: 0, width: scaleSize(750), height: scaleSize(1248) },
  house: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    height: scaleSize(BLOCK - GAP),
    paddingHorizontal: scaleSize(14),
    borderRadius: scaleSize(14),
    backgroundColor: '#FFFFFF',
  },
  picture: { width: scaleSize(192), height: scaleSize(144) },
  texts: { flex: 1 },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  facts: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, lineHeight: scaleSize(32) },
  core: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(6),
    height: scaleSize(27),
    marginTop: scaleSize(4),
  },
  coreText: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: TEXT_COLOR.TEXT_ORANGE_COLOR },
});

/*
 * Lays out a house poster as one view that can be captured: background, logos, a white card with
 * photos, facts and agent, then the brand line and disclaimer. It holds no state, and the choices
 * come in ready made as props. The card is pulled up over the background picture by a negative
 * margin, so its place follows from the poster width.
 */
import House from 'lucide-react-native/icons/house';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PosterAgent } from '@/component/shared/sharing/PosterAgent';
import { config } from '@/core/config';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { PosterBackground } from '@/services/postersService';
import { photoAt } from './PhotoChooser';

/**
 * Drawn inside the captured view, so it goes along with the picture wherever that is sent.
 */
const DISCLAIMER =
  '本网呈现的户型图为根据已拍摄的VR内容/数据，通过系统/技术手段生成的非标准的参考户型图， 不应作为您交易的决策依据，房屋面积的准确信息请您与房源业主核实， 并请以产权证明或您委托的专业机构测量结果为准。';

interface Props {
  /**
   * Its posterBgColor fills the poster where the picture ends, with white standing in for a
   * missing colour.
   */
  ground: PosterBackground;
  logos: ReactNode;
  /** Addresses of the chosen photos. */
  photos: readonly string[];
  appletCodeImage?: string;
  /** What the house is. */
  children: ReactNode;
  /**
   * Reaches the root View, which collapsable={false} keeps as a native view on Android so that it
   * can be captured.
   */
  ref?: Ref<View>;
}

/** A house as a poster: its photos and facts, the agent with the code, and what the network has to add. */
export const HousePosterSheet = ({ ground, logos, photos, appletCodeImage, children, ref }: Props) => (
  <View ref={ref} collapsable={false} style={[styles.poster, { backgroundColor: ground.posterBgColor ?? '#FFFFFF' }]}>
    <NetworkPicture uri={ground.imageUrl + config.IMAGE_LARGE} style={styles.ground} />
    {logos}
    <View style={styles.card}>
      <View style={styles.photos}>
        {photos.map((photo, place) => (
          <NetworkPicture
            key={photo}
            uri={photoAt(photo)}
            style={[styles.photo, place === 0 && photos.length % 2 === 1 && styles.wide]}
          />
        ))}
        {!photos.length && (
          <View style={[styles.photo, styles.wide, styles.missing]}>
            <House size={scaleSize(110)} color="#FFFFFF" strokeWidth={1} />
          </View>
        )}
      </View>
      {children}
      <PosterAgent code={appletCodeImage} style={styles.agent} />
    </View>
    <View style={styles.brand}>
      <View style={styles.rule} />
      <Text style={styles.brandName}>Pelqo找房</Text>
      <View style={styles.rule} />
    </View>
    <Text style={styles.disclaimer}>{DISCLAIMER}</Text>
  </View>
);

/**
 * Picture and card are derived from it: at a scale of 1 the picture is 480 high and the card moves
 * up by 236.8, covering about its lower half when no logos stand between them.
 */
const WIDTH = scaleSize(640);
const FAINT = 'rgba(255,255,255,0.6)';

/**
 * Two photos of 49% share a row, and space-between leaves 2% between them. With an odd number the
 * first takes a full row: three give one wide and a pair below, four give two pairs. The agent's
 * negative margins cancel the card's padding of 20, and it repeats the radius of 16 because the
 * card does not clip its corners.
 */
const styles = StyleSheet.create({
  poster: { width: WIDTH, paddingBottom: scaleSize(32), overflow: 'hidden' },
  ground: { width: WIDTH, height: WIDTH * 0.75 },
  card: {
    gap: scaleSize(20),
    marginTop: -WIDTH * 0.37,
    marginHorizontal: scaleSize(28),
    padding: scaleSize(20),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
    boxShadow: '0 4px 16px rgba(0,0,0,0.12)',
  },
  photos: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: scaleSize(12) },
  photo: { width: '49%', aspectRatio: 4 / 3, borderRadius: scaleSize(8), overflow: 'hidden' },
  wide: { width: '100%' },
  missing: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#D5DCE6' },
  agent: { marginHorizontal: -scaleSize(20), marginBottom: -scaleSize(20), borderRadius: scaleSize(16) },
  brand: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(16),
    marginVertical: scaleSize(20),
  },
  rule: { width: scaleSize(120), height: pixelRatio(1), backgroundColor: FAINT },
  brandName: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: FAINT },
  disclaimer: {
    marginHorizontal: scaleSize(28),
    fontSize: TEXT_FONTSIZE.TEXT_9_SIZE,
    lineHeight: TEXT_FONTSIZE.TEXT_9_SIZE * 1.5,
    color: FAINT,
  },
});

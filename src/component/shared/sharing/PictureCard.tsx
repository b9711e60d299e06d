/*
 * Lays out one card of fixed width: a picture or a drawn placeholder, a coloured band with the
 * texts, and PosterAgent at the foot. It loads nothing itself; ShareSheet hands in the texts, the
 * colour and the address of the code. The caller's ref lands on the outermost view, which
 * `collapsable={false}` keeps as a native view, so that a snapshot taken through it holds the
 * whole card.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import { PosterAgent } from './PosterAgent';

export interface CardTexts {
  name?: string;
  /** With its unit. */
  price: string;
  /** Beside the price. */
  facts: string;
}

interface Props extends CardTexts {
  /** Address without a size. */
  picture?: string;
  /**
   * Colour of the band behind the texts; these are white, so a pale one would hide them.
   */
  ground: string;
  /** Of the mini-program; what customers do not see has none. */
  appletCodeImage?: string;
  ref: Ref<View>;
}

/** What a customer gets as a picture: a house or a project, its agent, and the code that leads to both. */
export const PictureCard = ({ name, price, facts, picture, ground, appletCodeImage, ref }: Props) => (
  <View ref={ref} collapsable={false} style={styles.card}>
    {picture ? (
      <NetworkPicture uri={picture + watermark.default.m} style={styles.picture} />
    ) : (
      <View style={[styles.picture, styles.missing]}>
        <Building2 size={scaleSize(120)} color="#FFFFFF" strokeWidth={1} />
      </View>
    )}
    <View style={[styles.texts, { backgroundColor: ground }]}>
      <Text style={styles.name} numberOfLines={1}>
        {name}
      </Text>
      <View style={styles.line}>
        <Text style={styles.price}>{price}</Text>
        <Text style={styles.facts} numberOfLines={1}>
          {facts}
        </Text>
      </View>
    </View>
    <PosterAgent code={appletCodeImage} />
  </View>
);

/**
 * `missing` is laid over `picture` and keeps its size, so the card is as high without a picture as
 * with one. `facts` may shrink, so long facts are cut off before the price is.
 */
const styles = StyleSheet.create({
  card: { width: scaleSize(540), overflow: 'hidden', borderRadius: scaleSize(16), backgroundColor: '#FFFFFF' },
  picture: { width: '100%', height: scaleSize(360) },
  missing: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#A9C4E6' },
  texts: { gap: scaleSize(6), paddingHorizontal: scaleSize(28), paddingVertical: scaleSize(20) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: scaleSize(16) },
  price: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  facts: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: '#FFFFFF' },
});

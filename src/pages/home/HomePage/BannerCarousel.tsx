/*
 * Shows the banners as a looping carousel across the full width of the screen. Each page is a
 * button with a remote picture, and over its upper part lies a gradient that sets off the header.
 * A tap hands the whole banner to onPressBanner, which decides what follows.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Carousel } from '@/component/shared/photos/Carousel';
import { RemoteImageBackground } from '@/component/shared/photos/RemoteImageBackground';
import { config } from '@/core/config';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { BannerItem } from '@/services/homeService';
import { HEADER_HEIGHT } from './HomeHeader';
import { onPressBanner } from './onPressBanner';

/**
 * Sixteen to nine, rounded to whole units: a width of 360 gives 202.5 and so 203.
 */
export const BANNER_HEIGHT = Math.round((deviceWidth * 9) / 16);

interface Props {
  banners: BannerItem[];
  /** The header over it is dark. */
  isShadeLight: boolean;
}

/**
 * With memo it is drawn again only when a prop changes by identity, so the parent should keep the
 * same array while the banners are the same.
 */
export const BannerCarousel = memo(function BannerCarousel({ banners, isShadeLight }: Props) {
  // Outside prod no interval is given. Pages are keyed by place, so two banners may share a
  // picture.
  return (
    <Carousel
      height={BANNER_HEIGHT}
      loop
      interval={config.APP_ENV === 'prod' ? 3500 : undefined}
      showsDots
      style={styles.carousel}
      pages={banners.map((banner, index) => (
        <Pressable
          key={index}
          style={styles.page}
          accessibilityRole="button"
          accessibilityLabel={`活动${index + 1}`}
          onPress={() => onPressBanner(banner)}
        >
          <RemoteImageBackground url={banner.path} drawn={<NoPicture />} imageStyle={styles.page} />
          <LinearGradient colors={isShadeLight ? LIGHT : DARK} style={styles.shade} />
        </Pressable>
      ))}
    />
  );
});

/**
 * Each gradient fades to a transparent form of its own colour, so no other tint appears on the
 * way.
 */
const DARK = ['rgba(0,0,0,0.4)', 'rgba(0,0,0,0)'] as const;
const LIGHT = ['rgba(255,255,255,0.8)', 'rgba(255,255,255,0)'] as const;

const NoPicture = () => (
  <LinearGradient colors={['#5B97E6', '#337DE0']} style={[styles.page, styles.noPicture]}>
    <Text style={styles.words}>安家有我</Text>
  </LinearGradient>
);

/**
 * The page has the same height as the carousel, and both come from BANNER_HEIGHT. The shade takes
 * no touches, so a tap on it still reaches the banner.
 */
const styles = StyleSheet.create({
  carousel: { backgroundColor: '#D4D7DD' },
  page: { width: deviceWidth, height: BANNER_HEIGHT },
  // Keeps the header legible on any picture.
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: HEADER_HEIGHT * 1.4, pointerEvents: 'none' },
  noPicture: { alignItems: 'center', justifyContent: 'center' },
  words: {
    color: '#FFFFFF',
    fontSize: TEXT_FONTSIZE.TEXT_24_SIZE,
    fontWeight: FONT_WEIGHT,
    letterSpacing: scaleSize(8),
  },
});

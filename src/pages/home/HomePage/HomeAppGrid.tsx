/*
 * Lays out the secondary applications as a swipeable grid, five tiles to a row. appPages splits
 * the list, the last page gets an extra tile leading to all applications, and a small thumb below
 * shows the position. The carousel reports its movement, which goes straight into an animated
 * value, so the thumb follows the finger without a new render.
 */
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import { memo, type ReactNode, useRef } from 'react';
import { Animated, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { Carousel } from '@/component/shared/photos/Carousel';
import { AppLinkRouter, type LinkItem } from '@/core/AppLinkRouter';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { AppIcon } from '../AppIcon';
import { AppName, isLongName } from '../AppName';
import { appPages } from './appPages';

/**
 * Shared by the track's width and the thumb's arithmetic; both must use the same value.
 */
const TRACK = scaleSize(80);

/** The applications below the primary ones, ten to a page, and at their end the way to all of them. */
export const HomeAppGrid = memo(function HomeAppGrid({ secondaryButton }: { secondaryButton: LinkItem[] }) {
  // Kept in a ref so that a new render does not put the thumb back to the start.
  const place = useRef(new Animated.Value(0)).current;
  const pages = appPages(secondaryButton);
  const count = pages.length;
  // Has to stay below useRef, since hooks must run on every render. Without pages the tile for all
  // applications is missing too.
  if (!count) return null;
  // One long name makes all tiles tall, so that the rows stay even.
  const tile = { height: secondaryButton.some(({ appName }) => isLongName(appName)) ? TALL_TILE : TILE };
  // Four applications and the extra tile fill one row; a fifth makes six tiles and needs two. With
  // two pages the thumb is half the track wide, and one page turned moves it by the other half, to
  // the end.
  return (
    <View>
      <Carousel
        height={tile.height * (secondaryButton.length < 5 ? 1 : 2)}
        onMove={(turned) => place.setValue((TRACK * turned) / count)}
        pages={pages.map((page, index) => (
          <View key={index} style={styles.page}>
            {page.map((item, position) => (
              <Tile
                key={`${item.appName}${position}`}
                name={item.appName}
                style={tile}
                onPress={() => AppLinkRouter.goPage(item)}
              >
                <AppIcon icon={item.twoLevelIcon} />
              </Tile>
            ))}
            {index === count - 1 && (
              <Tile name="全部应用" style={tile} onPress={() => NavigationService.goPage({}, 'MoreButton')}>
                <SoftIcon icon={LayoutGrid} tone="blue" />
              </Tile>
            )}
          </View>
        ))}
      />
      {count > 1 ? (
        <View style={styles.track}>
          <Animated.View style={[styles.thumb, { width: TRACK / count, transform: [{ translateX: place }] }]} />
        </View>
      ) : (
        <View style={styles.gap} />
      )}
    </View>
  );
});

interface TileProps {
  name: string;
  /**
   * Carries the common height, which the tile's own style lacks.
   */
  style: ViewStyle;
  onPress: () => void;
  children: ReactNode;
}

function Tile({ name, style, onPress, children }: TileProps) {
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      style={({ pressed }) => [styles.tile, style, pressed && styles.pressed]}
    >
      {children}
      <AppName name={name} />
    </Pressable>
  );
}

const TILE = scaleSize(135);
/** Where a name has two lines. */
const TALL_TILE = scaleSize(168);

/**
 * Rounded down so that five tiles fit: a width of 393 gives 78, or 390 in all, whereas 79 would
 * make 395 and push the fifth tile to the next row.
 */
const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: {
    width: Math.floor(deviceWidth / 5),
    paddingTop: scaleSize(8),
    alignItems: 'center',
  },
  pressed: { opacity: 0.6 },
  track: {
    alignSelf: 'center',
    width: TRACK,
    height: scaleSize(4),
    marginTop: scaleSize(12),
    marginBottom: scaleSize(20),
    borderRadius: scaleSize(2),
    backgroundColor: '#E4E6EA',
    overflow: 'hidden',
  },
  thumb: { height: '100%', borderRadius: scaleSize(2), backgroundColor: TEXT_COLOR.THEME },
  gap: { height: scaleSize(16) },
});

/*
 * Draws the grid of application tiles at the top of the home page, in one of two layouts chosen by
 * `isCare`. The normal layout shows the primary applications five to a row, and a skin may replace
 * their icons. The large one joins primary and secondary applications, ignores the skin and ends
 * with a tile that opens the page with more. Both go through `Tile`, which knows nothing of links
 * and is handed its icon as children.
 */
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { AppLinkRouter, type LinkItem } from '@/core/AppLinkRouter';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SkinResource } from '@/store/slices/appReducer';
import { AppIcon } from '../AppIcon';

/**
 * The place here is the place of the tile: the third application takes `iconThree`. From the sixth
 * on there is no name, so the application's own icon is used.
 */
const skinIcons = ['iconOne', 'iconTwo', 'iconThree', 'iconFour', 'iconFive'];

interface Props {
  primaryButton: LinkItem[];
  secondaryButton: LinkItem[];
  skin: SkinResource;
  isCare: boolean;
}

/** The applications at the top; with large type the first of all, three to a row. */
export const PrimaryButtons = memo(function PrimaryButtons({ primaryButton, secondaryButton, skin, isCare }: Props) {
  // Eight applications and the tile for more make nine, which is three full rows of three. With 6
  // primary and 5 secondary ones, the last three secondary ones are left out.
  const buttons = isCare ? [...primaryButton, ...secondaryButton].slice(0, 8) : primaryButton;
  return (
    <View style={styles.buttons}>
      {buttons.map((item, index) => {
        const ofSkin = isCare ? undefined : skin[skinIcons[index]];
        return (
          <Tile
            key={`${item.appName}${index}`}
            name={item.appName}
            isCare={isCare}
            onPress={() => AppLinkRouter.goPage(item)}
          >
            <AppIcon
              icon={typeof ofSkin === 'string' && ofSkin ? ofSkin : item.oneLevelIcon}
              size={isCare ? 104 : 88}
            />
          </Tile>
        );
      })}
      {isCare && (
        <Tile name="更多" isCare onPress={() => NavigationService.goPage({}, 'MoreButton')}>
          <SoftIcon icon={LayoutGrid} tone="blue" size={104} />
        </Tile>
      )}
    </View>
  );
});

interface TileProps {
  name: string;
  isCare: boolean;
  onPress: () => void;
  children: ReactNode;
}

function Tile({ name, isCare, onPress, children }: TileProps) {
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      style={({ pressed }) => [styles.tile, isCare && styles.wideTile, pressed && styles.pressed]}
    >
      {children}
      <Text style={[styles.name, isCare && styles.largeName]} numberOfLines={1}>
        {name}
      </Text>
    </Pressable>
  );
}

/**
 * Widths are rounded down so that a full row never exceeds the screen and wraps early: at 393
 * wide, five tiles of 78 take 390.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: scaleSize(32) },
  tile: {
    width: Math.floor(deviceWidth / 5),
    alignItems: 'center',
    gap: scaleSize(12),
    paddingBottom: scaleSize(20),
  },
  wideTile: { width: Math.floor(deviceWidth / 3), paddingBottom: scaleSize(36) },
  pressed: { opacity: 0.6 },
  name: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_333 },
  largeName: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE },
});

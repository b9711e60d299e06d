/*
 * Lays out the shortcut buttons that the user's rights allow for one kind of house, five to a
 * line, with a divider below. The builder for the kind makes the buttons, icons and press handlers
 * included, and this component only cuts and draws them. Themes other than the default one get the
 * divider alone.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { Authenticate } from '@/core/api/Authenticate';
import { deviceWidth, scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { newHouseGridButtons, preOwnedGridButtons, rentGridButtons } from './gridButtons';

/**
 * Indexed by houseType, so the order must follow its numbers.
 */
const BUILDERS = [preOwnedGridButtons, rentGridButtons, newHouseGridButtons];
/**
 * Ten buttons at five to a line make two lines at most.
 */
const SHOWN = 10;

interface Props {
  /** 0 second-hand, 1 rental, 2 new homes. */
  houseType: number;
  Authenticate: Authenticate;
  appTheme: string;
}

/** The shortcuts at the head of a house list. */
export const HouseButtonGrid = memo(function HouseButtonGrid({ houseType, Authenticate, appTheme }: Props) {
  // The names serve as React keys below, so they must differ within one grid.
  const buttons = BUILDERS[houseType](Authenticate).slice(0, SHOWN);
  // Without buttons the divider is left out as well.
  if (!buttons.length) return null;
  return (
    <View>
      {appTheme === 'default' && (
        <View style={styles.grid}>
          {buttons.map(({ name, icon: { Icon, color, background }, onPress }) => (
            <Pressable key={name} style={styles.button} onPress={onPress} accessibilityRole="button">
              <View style={[styles.icon, { backgroundColor: background }]}>
                <Icon size={scaleSize(36)} color={color} strokeWidth={1.75} />
              </View>
              <Text style={styles.name} numberOfLines={1}>
                {name}
              </Text>
            </Pressable>
          ))}
        </View>
      )}
      <View style={styles.divider} />
    </View>
  );
});

/**
 * Used both as the grid's padding and in the button width, which must agree for five to fit. On a
 * screen 390 wide with margins of 8, a button is (390 - 16) / 5 = 74.8 wide.
 */
const MARGINS = scaleSize(16);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: MARGINS, paddingTop: scaleSize(12) },
  button: {
    width: (deviceWidth - 2 * MARGINS) / 5,
    height: scaleSize(140),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(12),
  },
  icon: {
    width: scaleSize(72),
    height: scaleSize(72),
    borderRadius: scaleSize(20),
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { fontSize: setSpText(24), color: TEXT_COLOR.T_333 },
  divider: { height: scaleSize(16), backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
});

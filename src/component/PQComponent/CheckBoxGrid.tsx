import Check from 'lucide-react-native/icons/check';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import type { OptionsProps } from './checkBoxOptions';
import {
  BORDER_COLOR,
  FONT_FAMILY,
  FONT_SIZE,
  FONT_WEIGHT,
  RADIOS,
  SPACE,
  TEXT_COLOR,
  VIEW_COLOR,
} from './KitThemeConstants';
import { Picture } from './Picture';

export function CheckBoxGrid({ options, role, onPress, column = 4, numberOfLines = 1, ...look }: OptionsProps) {
  // Rounded down: a row whose parts add up to more than the whole would wrap.
  const width = `${Math.floor(10_000 / column) / 100}%` as const;
  return (
    <View style={[styles.grid, look.listStyle]}>
      {options.map(({ text, isPicked }, position) => (
        <View key={position} style={[styles.place, { width }]}>
          <Pressable
            style={[styles.tile, look.itemStyle, isPicked && styles.pickedTile, isPicked && look.itemActiveStyle]}
            onPress={() => onPress(position)}
            accessibilityRole={role}
            aria-checked={isPicked}
          >
            <Text
              style={[
                styles.text,
                text.length > 5 && styles.longText,
                look.itemTextStyle,
                isPicked && styles.pickedText,
                isPicked && look.itemActiveTextStyle,
              ]}
              numberOfLines={numberOfLines}
            >
              {text}
            </Text>
            {isPicked && (look.itemActiveComponent ?? <Mark source={look.itemActiveIcon} style={look.itemIconStyle} />)}
          </Pressable>
        </View>
      ))}
    </View>
  );
}

/** A blue corner with a check. */
function Mark({ source, style }: { source: OptionsProps['itemActiveIcon']; style: OptionsProps['itemIconStyle'] }) {
  if (source) return <Picture source={source} style={[styles.mark, style]} color={TEXT_COLOR.THEME} />;
  return (
    <View style={[styles.mark, styles.corner, style]}>
      <View style={styles.check}>
        <Check size={scaleSize(16)} color={VIEW_COLOR.WHITE} strokeWidth={4} />
      </View>
    </View>
  );
}

const GAP = scaleSize(24);
const MARK = scaleSize(32);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', marginHorizontal: -GAP / 2 },
  place: { marginTop: SPACE[24], paddingHorizontal: GAP / 2 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: scaleSize(72),
    paddingHorizontal: scaleSize(4),
    paddingVertical: scaleSize(8),
    borderRadius: RADIOS[4],
    borderWidth: pixelRatio(1),
    borderColor: VIEW_COLOR.V_FA,
    backgroundColor: VIEW_COLOR.V_FA,
    overflow: 'hidden',
  },
  pickedTile: { backgroundColor: VIEW_COLOR.WHITE, borderColor: BORDER_COLOR.THEME },
  text: {
    fontFamily: FONT_FAMILY.REGULAR,
    fontWeight: '400',
    fontSize: FONT_SIZE.PX_24,
    color: TEXT_COLOR.SUBTITLE,
    textAlign: 'center',
  },
  longText: { fontSize: setSpText(22) },
  pickedText: { fontFamily: FONT_FAMILY.SEMIBOLD, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
  mark: { position: 'absolute', right: 0, bottom: 0, width: MARK, height: MARK },
  corner: {
    width: 0,
    height: 0,
    borderLeftWidth: MARK,
    borderBottomWidth: MARK,
    borderLeftColor: 'transparent',
    borderBottomColor: BORDER_COLOR.THEME,
  },
  check: { position: 'absolute', right: 0, top: MARK - scaleSize(18) },
});

import Check from 'lucide-react-native/icons/check';
import { Fragment } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { scaleSize } from '@/core/metrics';
import type { OptionsProps } from './checkBoxOptions';
import { FONT_FAMILY, FONT_SIZE, FONT_WEIGHT, SPACE, TEXT_COLOR } from './KitThemeConstants';
import { Line } from './Line';
import { Picture } from './Picture';

export function CheckBoxList({ options, role, onPress, numberOfLines = 1, isBorder = true, ...look }: OptionsProps) {
  return (
    <ScrollView style={[styles.list, look.listStyle]} bounces={false} nestedScrollEnabled>
      {options.map(({ text, isPicked }, position) => (
        <Fragment key={position}>
          <Pressable
            style={[styles.row, look.itemStyle, isPicked && look.itemActiveStyle]}
            onPress={() => onPress(position)}
            accessibilityRole={role}
            aria-checked={isPicked}
          >
            <Text
              style={[
                styles.text,
                look.itemTextStyle,
                isPicked && styles.pickedText,
                isPicked && look.itemActiveTextStyle,
              ]}
              numberOfLines={numberOfLines}
            >
              {text}
            </Text>
            {isPicked &&
              (look.itemActiveComponent ?? (
                <Picture
                  source={look.itemActiveIcon ?? Check}
                  style={[styles.mark, look.itemIconStyle]}
                  color={TEXT_COLOR.THEME}
                />
              ))}
          </Pressable>
          {isBorder && <Line />}
        </Fragment>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: SPACE[24] },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: scaleSize(86) },
  text: {
    flexShrink: 1,
    fontFamily: FONT_FAMILY.REGULAR,
    fontWeight: '400',
    fontSize: FONT_SIZE.PX_28,
    color: TEXT_COLOR.TITLE,
  },
  pickedText: { color: TEXT_COLOR.THEME, fontWeight: FONT_WEIGHT },
  mark: { width: scaleSize(48), height: scaleSize(48) },
});

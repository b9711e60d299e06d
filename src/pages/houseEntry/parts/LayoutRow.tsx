/*
 * Draws four small inputs for the layout of a home, held as one tuple of strings in the order 室,
 * 厅, 卫, 厨. The value belongs to the caller; the row keeps only references to its inputs, so that
 * it can move the focus. An accepted edit hands back the whole tuple, not the single count.
 */
import { useRef } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { FormTitle } from '@/component/PQComponent/FormTitle';
import { rowStyles } from '@/component/shared/forms/entryRows';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { Huxing } from './homeForm';

interface Props {
  value: Huxing;
  onChange: (value: Huxing) => void;
}

const UNITS = ['室', '厅', '卫', '厨'];

/** Four counts of one digit; a digit typed leads on to the next count. */
export function LayoutRow({ value, onChange }: Props) {
  const inputs = useRef<(TextInput | null)[]>([]);
  const type = (place: number, text: string) => {
    // One digit or nothing passes: "3" and "" are taken, "12" and "a" are dropped without a
    // change.
    if (!/^\d?$/.test(text)) return;
    // Typing "2" at place 1 of 3, 1, 1, 1 gives 3, 2, 1, 1. The result of map is a plain array to
    // the type checker, so it is taken apart and put together again as a tuple of four.
    const [rooms, parlors, bathrooms, kitchens] = value.map((count, index) => (index === place ? text : count));
    onChange([rooms, parlors, bathrooms, kitchens]);
    // Clearing a count leaves the focus where it is, and after the last count there is no input to
    // go to.
    if (text) inputs.current[place + 1]?.focus();
  };

  return (
    <View style={styles.row}>
      <FormTitle title="户型" required titleStyle={rowStyles.column} titleTextStyle={rowStyles.title} />
      {UNITS.map((unit, place) => (
        <View key={unit} style={styles.count}>
          <TextInput
            ref={(input) => {
              inputs.current[place] = input;
            }}
            style={styles.input}
            value={value[place]}
            onChangeText={(text) => type(place, text)}
            keyboardType="number-pad"
            selectTextOnFocus
            accessibilityLabel={`${unit}数`}
          />
          <Text style={styles.unit}>{unit}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(95),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  count: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10) },
  input: {
    width: scaleSize(72),
    height: scaleSize(60),
    padding: 0,
    borderRadius: scaleSize(8),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TITLE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
    outlineWidth: 0,
  },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
});

/*
 * Edits four counts side by side, held by the parent as one tuple of texts. Each change goes
 * through `type`, which checks the text, sends a whole new tuple to `onChange` and then may move
 * the focus on. The position in `UNITS` ties everything together: it picks the count in `value`,
 * the slot in `inputs` and the next field.
 */
import { useRef } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { FormTitle } from '@/component/PQComponent/FormTitle';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { rowStyles } from './entryRows';

/** Rooms, parlours, bathrooms, kitchens. */
export type Layout = readonly [string, string, string, string];

interface Props {
  value: Layout;
  onChange: (value: Layout) => void;
  required?: boolean;
  /** Counts may have more digits than one. */
  isLong?: boolean;
}

const UNITS = ['室', '厅', '卫', '厨'];

/** Four counts of one digit; a digit typed leads on to the next count. */
export function LayoutRow({ value, onChange, required = false, isLong = false }: Props) {
  // The fields by place, filled in by their refs, so that `type` can focus the next one.
  const inputs = useRef<(TextInput | null)[]>([]);
  const type = (place: number, text: string) => {
    // Empty text passes, so a count can be deleted. A second digit such as "12" is refused unless
    // `isLong`; `selectTextOnFocus` lets a new digit replace the old one instead of joining it.
    if (!(isLong ? /^\d*$/ : /^\d?$/).test(text)) return;
    // `map` yields a plain array, so the four counts are taken out and put together again to fit
    // the `Layout` tuple.
    const [rooms, parlors, bathrooms, kitchens] = value.map((count, index) => (index === place ? text : count));
    onChange([rooms, parlors, bathrooms, kitchens]);
    // Clearing a count keeps the focus where it is. After the last count, place 3, there is no
    // field 4 and the optional call does nothing. With `isLong` more digits may follow, so the
    // focus stays.
    if (text && !isLong) inputs.current[place + 1]?.focus();
  };

  return (
    <View style={styles.row}>
      <FormTitle title="户型" required={required} titleStyle={rowStyles.column} titleTextStyle={rowStyles.title} />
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

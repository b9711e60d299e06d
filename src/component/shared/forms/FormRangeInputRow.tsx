/*
 * Keeps two number texts exactly as typed and reports them cleaned and in ascending order. Each
 * change passes through `take`, which rejects a pair with an invalid number, stores the raw texts
 * and calls `onChange` with the sorted ones. The fields themselves swap later, through a timer
 * that `settle` starts on blur and a focus in either field cancels. Thus the caller may already
 * hold "3", "300" while the screen still shows 300 on the left and 3 on the right.
 */
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text, TextInput } from '@/component/PQComponent/Text';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { Validators } from '@/core/Validators';
import { FormRowTitle, type FormRowTitleProps } from './FormRowTitle';
import { useRowEdge } from './rowEdge';

interface Props extends FormRowTitleProps {
  TitleStyle?: StyleProp<TextStyle>;
  defaultValueLeft?: string;
  defaultValueRight?: string;
  placeholderLeft?: string;
  placeholderRight?: string;
  unit?: string;
  /** Gets the smaller number first; either may be empty. */
  onChange: (left: string, right: string) => void;
}

type Range = [left: string, right: string];

/** On the way to its decimals a number ends in a point. */
const withoutPoints = ([left, right]: Range): Range => [left.replace(/(\d)\.$/, '$1'), right.replace(/(\d)\.$/, '$1')];

/**
 * Compares as numbers, since as text "1000" would come before "300". With one side empty the order
 * stays, so a lone upper limit is not moved to the left.
 */
const sorted = ([left, right]: Range): Range =>
  left && right && Number(left) > Number(right) ? [right, left] : [left, right];

/** Two numbers, from and to. The larger one moves to the right once neither is being typed. */
export function FormRangeInputRow({
  TitleStyle,
  defaultValueLeft = '',
  defaultValueRight = '',
  placeholderLeft = '请输入提示文字',
  placeholderRight = '请输入提示文字',
  unit = '',
  onChange,
  ...title
}: Props) {
  const marginRight = useRowEdge();
  // The raw texts, possibly with a trailing point or the wrong way round; the caller never gets
  // them in that state.
  const [range, setRange] = useState<Range>([defaultValueLeft, defaultValueRight]);

  const take = (next: Range) => {
    const numbers = withoutPoints(next);
    // An empty side passes. A rejected text changes no state, so the controlled field keeps its
    // former text.
    if (numbers.some((text) => text && !Validators.NumberRegular(text))) return;
    // Stores `next`, not `numbers`: with the point cut off, "350." would turn back into "350" and
    // no decimal could be typed.
    setRange(next);
    onChange(...sorted(numbers));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a stored range may stand the wrong way round
  useEffect(() => take(sorted(range)), []);

  /** One field loses the focus before the other gets it. */
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);
  const settle = () => {
    // The delay lets the other field's focus cancel the swap, and the updater reads the range as
    // it is when the timer fires. `onChange` is not called again, because `take` has already
    // reported these numbers in order.
    leaving.current = setTimeout(() => setRange((typed) => sorted(withoutPoints(typed))));
  };

  const input = {
    keyboardType: 'numeric',
    placeholderTextColor: '#999999',
    underlineColorAndroid: 'transparent',
    onFocus: () => clearTimeout(leaving.current),
    onBlur: settle,
    style: styles.input,
  } as const;
  return (
    <View style={styles.row}>
      <FormRowTitle {...title} textStyle={TitleStyle} />
      <TextInput
        {...input}
        value={range[0]}
        placeholder={placeholderLeft}
        onChangeText={(left) => take([left, range[1]])}
      />
      <Text style={[styles.text, styles.dash]}>—</Text>
      <TextInput
        {...input}
        value={range[1]}
        placeholder={placeholderRight}
        onChangeText={(right) => take([range[0], right])}
      />
      <Text style={[styles.text, styles.unit, { marginRight }]}>{unit}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: scaleSize(48),
    padding: 0,
    marginLeft: scaleSize(12),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: '#333333',
    outlineWidth: 0,
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: '#333333' },
  dash: { marginRight: scaleSize(12) },
  unit: { minWidth: scaleSize(90), marginLeft: scaleSize(12), textAlign: 'right' },
});

/*
 * Shows a lower and an upper value in a pressable row and leaves the picking to `useRowWheel`. The
 * hook gets the row's props together with the texts for an empty choice, and gives back the two
 * values to show and the function that opens the wheel. A press anywhere on the card calls that
 * function, unless `editable` is false.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Text } from '@/component/PQComponent/Text';
import type { WheelValue } from '@/component/PQComponent/wheel/wheelData';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { FormRowIcon } from './FormRowIcon';
import { FormRowTitle, type FormRowTitleProps } from './FormRowTitle';
import { type RowWheelProps, useRowWheel } from './useRowWheel';

interface Props extends FormRowTitleProps, RowWheelProps {
  TitleStyle?: StyleProp<TextStyle>;
  showRightIcon?: boolean;
  /**
   * Drawn only with `showRightIcon`. It gets no action of its own, so it is a plain picture within
   * the pressable card.
   */
  icon?: PictureSource;
  editable?: boolean;
}

/**
 * One text for each column. `End` recognises an empty choice by this same text, so the two must
 * change together.
 */
const NOTHING_CHOSEN = ['请选择', '请选择'];

/** `FormPickerRow` for a lower and an upper value, picked on two columns. */
export function FormRangePickerRow({ TitleStyle, showRightIcon, icon = ChevronRight, editable = true, ...row }: Props) {
  const { shown, open } = useRowWheel(row, NOTHING_CHOSEN);
  return (
    <PressableCard style={styles.row} onPress={open} disabled={!editable} holdsButton={row.showWarningIcon}>
      <FormRowTitle {...row} textStyle={TitleStyle} />
      <View style={styles.range}>
        <End value={shown[0]} />
        <Text style={styles.text}>—</Text>
        <End value={shown[1]} />
      </View>
      {showRightIcon && <FormRowIcon icon={icon} />}
    </PressableCard>
  );
}

/**
 * Greys the value when it equals the prompt. Each end is judged by itself, so one can be grey
 * while the other is dark.
 */
const End = ({ value }: { value: WheelValue }) => (
  <Text style={[styles.text, value === '请选择' && styles.hint]}>{value}</Text>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: scaleSize(36),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  range: { flex: 1, flexDirection: 'row', gap: scaleSize(24), marginLeft: scaleSize(12) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: '#333333' },
  hint: { color: '#999999' },
});

/*
 * Renders a titled row that shows the values picked on a wheel and opens that wheel when pressed.
 * useRowWheel gets all the props and gives back the values to show and the function that opens the
 * wheel; textOf then turns the values into one text and isHint decides whether it is greyed. Both
 * helpers also depend on the layout, since a title on its own line changes how missing values are
 * treated.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Text } from '@/component/PQComponent/Text';
import type { WheelValue } from '@/component/PQComponent/wheel/wheelData';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { FormRowIcon } from './FormRowIcon';
import { FormRowTitle, type FormRowTitleProps } from './FormRowTitle';
import { type RowWheelProps, useRowWheel } from './useRowWheel';

interface Props extends FormRowTitleProps, RowWheelProps {
  TitleStyle?: StyleProp<TextStyle>;
  /** The title on a line of its own. */
  ShowTwoType?: boolean;
  showRightIcon?: boolean;
  icon?: PictureSource;
  /** Adds "之后" to the value. */
  special?: boolean;
  /**
   * False disables the press that opens the wheel; the value is still shown.
   */
  editable?: boolean;
}

/**
 * isHint compares with the same text, so both must change together, or the prompt loses its grey.
 */
const NOTHING_CHOSEN = ['请选择'];

/** A form row that opens the wheel itself. */
export function FormPickerRow(props: Props) {
  const { Type, editable = true, ShowTwoType = false } = props;
  const { shown, open } = useRowWheel(props, NOTHING_CHOSEN);

  return (
    <PressableCard
      style={[styles.row, ShowTwoType && styles.twoLines]}
      onPress={open}
      disabled={!editable}
      holdsButton={props.showWarningIcon}
    >
      <FormRowTitle {...props} isAbove={ShowTwoType} textStyle={props.TitleStyle} />
      <View style={[styles.entry, ShowTwoType ? styles.below : styles.beside]}>
        <Text style={[styles.text, isHint(shown, ShowTwoType) && styles.hint]}>{textOf(shown, Type, ShowTwoType)}</Text>
        {props.special && (
          <>
            <Text style={styles.separator}>|</Text>
            <Text style={styles.after}>之后</Text>
          </>
        )}
        <View style={styles.space} />
        {props.showRightIcon && <FormRowIcon icon={props.icon ?? ChevronRight} />}
      </View>
    </PressableCard>
  );
}

function textOf(values: readonly WheelValue[], type: string | undefined, isTwoLines: boolean) {
  const [first, second] = values;
  // Dates take the first three values: [2024, 5, 9] becomes '2024-5-9', while the lone prompt has
  // no second value and shows as it is.
  if (type === 'Date') return second ? values.slice(0, 3).join('-') : String(first ?? '');
  // On one line, a second value that is '无', empty or absent hides all but the first: ['A', '无']
  // shows 'A', and ['A', 'B'] shows 'A,B'. With the title above, ['A', '无'] shows 'A,无'.
  const isAlone = !isTwoLines && (second === '无' || second === '' || second === undefined);
  return isAlone ? String(first ?? '') : values.join(',');
}

/**
 * Looks at the first value only; '暂无数据' is grey just where the title stands beside the value.
 */
const isHint = ([first]: readonly WheelValue[], isTwoLines: boolean) =>
  first === '请选择' || (!isTwoLines && first === '暂无数据');

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: scaleSize(36),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  twoLines: { flexDirection: 'column', alignItems: 'stretch', gap: scaleSize(20) },
  entry: { flexDirection: 'row', alignItems: 'center' },
  beside: { flex: 1, paddingLeft: scaleSize(12) },
  below: { paddingLeft: scaleSize(24) },
  text: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: '#333333' },
  hint: { color: '#999999' },
  separator: { marginHorizontal: scaleSize(16), fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, color: '#CCCCCC' },
  after: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  space: { flex: 1 },
});

import dayjs from 'dayjs';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useEffect, useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { useShownValue } from '@/component/PQComponent/useShownValue';
import type { WheelData, WheelValue } from '@/component/PQComponent/wheel/wheelData';
import { scaleSize } from '@/core/metrics';
import { SELECTLIST } from '@/core/pickerDictionaries';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { dateColumns } from '../pickers/dateColumns';
import { PickerHelpers } from '../pickers/PickerHelpers';
import { FormRowIcon } from './FormRowIcon';
import { FormRowTitle, type FormRowTitleProps } from './FormRowTitle';

interface Props extends FormRowTitleProps {
  /** "Date" for the wheel of the next ten years; else the field's key, also in the dictionary of choices. */
  Type?: string;
  pickerData?: WheelData;
  /** First day of the date wheel, else today. */
  startDate?: string;
  defaultValues?: readonly WheelValue[];
  value?: readonly WheelValue[];
  TitleStyle?: StyleProp<TextStyle>;
  /** The title on a line of its own. */
  ShowTwoType?: boolean;
  showRightIcon?: boolean;
  icon?: PictureSource;
  /** Adds "之后" to the value. */
  special?: boolean;
  editable?: boolean;
  /** Called before the wheel opens: the screen raises its flag here. */
  click?: () => void;
  /** Called after the wheel's answer: the screen lowers its flag here. */
  closeBGView?: () => void;
  /** The screen's flag. The wheel stays while it is raised and goes when it is lowered. */
  hide?: boolean;
  PickerConfirmCallBack?: (type: string | undefined, values: WheelValue[], indexes: number[]) => void;
  PickerCancelCallBack?: (type: string | undefined, data: WheelData) => void;
  PickerSelectCallBack?: (type: string | undefined, values: WheelValue[]) => void;
}

const NOTHING_CHOSEN = ['请选择'];

/** A form row that opens the wheel itself. */
export function FormPickerRow(props: Props) {
  const { Type, value, defaultValues = NOTHING_CHOSEN, hide, editable = true, ShowTwoType = false } = props;
  const [shown, show] = useShownValue(value !== undefined, value ?? defaultValues);
  const latest = useRef(props);
  latest.current = props;
  const wheel = useOwnWheel(hide);

  const press = () => {
    const numbers = (values: WheelValue[]) => (Type === 'Date' ? values.map(Number) : values);
    props.click?.();
    wheel.open();
    PickerHelpers.PickerShow(
      choicesOf(props),
      Type,
      shown,
      (type, values, indexes) => {
        wheel.closed();
        show(numbers(values));
        latest.current.PickerConfirmCallBack?.(type, numbers(values), indexes);
        latest.current.closeBGView?.();
      },
      (type, data) => {
        wheel.closed();
        latest.current.PickerCancelCallBack?.(type, data);
        latest.current.closeBGView?.();
      },
      (type, values) => latest.current.PickerSelectCallBack?.(type, numbers(values)),
    );
  };

  return (
    <Pressable
      style={[styles.row, ShowTwoType && styles.twoLines]}
      onPress={press}
      disabled={!editable}
      accessibilityRole={props.showWarningIcon ? undefined : 'button'}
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
    </Pressable>
  );
}

/** The wheel is the app's one wheel: a row puts away only the one it opened, with its screen or by the flag. */
function useOwnWheel(hide: boolean | undefined) {
  const isOpen = useRef(false);
  const wheel = useRef({
    open: () => {
      isOpen.current = true;
    },
    closed: () => {
      isOpen.current = false;
    },
    close: () => {
      if (isOpen.current) PickerHelpers.PickerHide();
      isOpen.current = false;
    },
  }).current;

  useEffect(() => {
    if (!hide) wheel.close();
  }, [hide, wheel]);
  useEffect(() => wheel.close, [wheel]);
  return wheel;
}

function choicesOf({ Type, pickerData = [], startDate }: Props): WheelData {
  if (Type === 'Date') return nextTenYears(startDate);
  const isEmpty = typeof pickerData !== 'function' && pickerData.length === 0;
  const dictionary: Record<string, WheelData | undefined> = SELECTLIST;
  return (isEmpty && Type && dictionary[Type]) || pickerData;
}

function nextTenYears(startDate?: string) {
  const given = dayjs(startDate || undefined);
  const first = given.isValid() ? given : dayjs();
  return dateColumns(first.format('YYYY-MM-DD'), String(first.year() + 9), 'day');
}

function textOf(values: readonly WheelValue[], type: string | undefined, isTwoLines: boolean) {
  const [first, second] = values;
  if (type === 'Date') return second ? values.slice(0, 3).join('-') : String(first ?? '');
  const isAlone = !isTwoLines && (second === '无' || second === '' || second === undefined);
  return isAlone ? String(first ?? '') : values.join(',');
}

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

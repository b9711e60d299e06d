import dayjs from 'dayjs';
import { useEffect, useRef } from 'react';
import { useShownValue } from '@/component/PQComponent/useShownValue';
import type { WheelData, WheelValue } from '@/component/PQComponent/wheel/wheelData';
import { SELECTLIST } from '@/core/pickerDictionaries';
import { dateColumns } from '../pickers/dateColumns';
import { PickerHelpers } from '../pickers/PickerHelpers';

export interface RowWheelProps {
  /** "Date" for the wheel of the next ten years; else the field's key, also in the dictionary of choices. */
  Type?: string;
  pickerData?: WheelData;
  /** First day of the date wheel, else today. */
  startDate?: string;
  defaultValues?: readonly WheelValue[];
  value?: readonly WheelValue[];
  PickerConfirmCallBack?: (type: string | undefined, values: WheelValue[], indexes: number[]) => void;
  PickerCancelCallBack?: (type: string | undefined, data: WheelData) => void;
  PickerSelectCallBack?: (type: string | undefined, values: WheelValue[]) => void;
  /** Called before the wheel opens: a screen with a flag raises it here. */
  click?: () => void;
  /** Called after the wheel's answer: the screen lowers its flag here. */
  closeBGView?: () => void;
  /** The flag of a screen that draws a `Backdrop` itself; lowered, it puts the wheel away. Absent: the wheel dims it. */
  hide?: boolean;
}

/** The wheel that a form row opens itself, and the values that the row shows. */
export function useRowWheel(props: RowWheelProps, nothingChosen: readonly WheelValue[]) {
  const { Type, value, defaultValues = nothingChosen, hide } = props;
  const [shown, show] = useShownValue(value !== undefined, value ?? defaultValues);
  const latest = useRef(props);
  latest.current = props;
  const wheel = useOwnWheel(hide);
  const numbers = (values: WheelValue[]) => (Type === 'Date' ? values.map(Number) : values);

  const open = () => {
    props.click?.();
    wheel.open();
    PickerHelpers.PickerShows<string>({
      data: choicesOf(props),
      type: Type,
      defaultValues: shown,
      backdrop: hide === undefined,
      PickerConfirmCallBack(type, values, indexes) {
        wheel.closed();
        show(numbers(values));
        latest.current.PickerConfirmCallBack?.(type, numbers(values), indexes);
        latest.current.closeBGView?.();
      },
      PickerCancelCallBack(type, data) {
        wheel.closed();
        latest.current.PickerCancelCallBack?.(type, data);
        latest.current.closeBGView?.();
      },
      PickerSelectCallBack: (type, values) => latest.current.PickerSelectCallBack?.(type, numbers(values)),
    });
  };
  return { shown, open };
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

function choicesOf({ Type, pickerData = [], startDate }: RowWheelProps): WheelData {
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

/*
 * Opens the shared wheel and translates between its options and the callbacks used here, which get
 * the caller's key as their first argument. `PickerShows` does the translation; `shower` puts
 * fixed texts and a positional argument list in front of it. Closing the wheel also clears the
 * caller's mask.
 */
import { Modal } from '@/component/PQComponent/Modal';
import type { WheelData, WheelValue } from '@/component/PQComponent/wheel/wheelData';
import { wheelPicker } from '@/component/PQComponent/wheel/wheelPicker';

type Values = readonly WheelValue[];
type OnConfirm<Key> = (key: Key, values: WheelValue[], indexes: number[]) => void;
/** Gets what the wheel was opened with, not where it stands. */
type OnCancel<Key> = (key: Key, data: WheelData, selected: Values | undefined) => void;
type OnSelect<Key> = (key: Key, values: WheelValue[]) => void;

interface PickerOptions<Key> {
  data?: WheelData;
  defaultValues?: Values;
  pickerTitle?: string;
  confirmBtnText?: string;
  cancelBtnText?: string;
  type?: Key;
  /** Dims the screen, in place of a mask of the caller's own. */
  backdrop?: boolean;
  PickerConfirmCallBack?: OnConfirm<Key | undefined>;
  PickerCancelCallBack?: OnCancel<Key | undefined>;
  PickerSelectCallBack?: OnSelect<Key | undefined>;
}

/**
 * Compared with the cancel button's text on dismissal, so the text itself decides how closing
 * counts.
 */
const RESET = '重置';

function PickerShows<Key>(options: PickerOptions<Key> = {}) {
  const { data = [], defaultValues, pickerTitle, confirmBtnText, cancelBtnText, type, backdrop } = options;
  // Hands back the data and values from opening, so a caller can restore what it had before the
  // wheel turned.
  const cancel = () => options.PickerCancelCallBack?.(type, data, defaultValues);
  wheelPicker.show({
    data,
    selected: defaultValues,
    title: pickerTitle,
    confirmText: confirmBtnText,
    cancelText: cancelBtnText,
    backdrop,
    onConfirm: (values, indexes) => options.PickerConfirmCallBack?.(type, values, indexes),
    onCancel: cancel,
    onSelect: (values) => options.PickerSelectCallBack?.(type, values),
    onDismiss() {
      Modal.clear();
      // Under "重置" a cancel means a reset, so merely dismissing the wheel must not report one.
      // With another text, or none, dismissal counts as a cancel. The mask is cleared first, so
      // that one opened by the callback is not cleared along with it.
      if (cancelBtnText !== RESET) cancel();
    },
  });
}

type Texts = Pick<PickerOptions<unknown>, 'pickerTitle' | 'confirmBtnText' | 'cancelBtnText'>;

/**
 * Takes the texts first and the call's arguments second, so that `Key` is inferred anew for each
 * call.
 */
const shower =
  (texts?: Texts) =>
  <Key>(
    data: WheelData,
    key: Key,
    selected?: Values,
    onConfirm?: OnConfirm<Key>,
    onCancel?: OnCancel<Key>,
    onSelect?: OnSelect<Key>,
  ) =>
    PickerShows<Key>({
      ...texts,
      data,
      type: key,
      defaultValues: selected,
      // Uses the `key` of this call, since the one handed back is typed as possibly undefined.
      PickerConfirmCallBack: (_key, values, indexes) => onConfirm?.(key, values, indexes),
      PickerCancelCallBack: (_key, ...opened) => onCancel?.(key, ...opened),
      PickerSelectCallBack: (_key, values) => onSelect?.(key, values),
    });

/**
 * The wheel over a mask of the caller's own (`Modal.show`), whose callbacks get the field's key back. `usePickers`
 * brings its mask and goes with its screen.
 */
export const PickerHelpers = {
  PickerShow: shower(),
  StartPickerShow: shower({ pickerTitle: '选择开始日期', confirmBtnText: '下一步', cancelBtnText: RESET }),
  EndPickerShow: shower({ pickerTitle: '选择结束日期', cancelBtnText: RESET }),

  TypePickerShow: <Key>(
    data: WheelData,
    key: Key,
    title: string,
    ...rest: [selected?: Values, onConfirm?: OnConfirm<Key>, onCancel?: OnCancel<Key>, onSelect?: OnSelect<Key>]
  ) => shower({ pickerTitle: title })(data, key, ...rest),

  PickerShows,
  PickerHide: wheelPicker.hide,
};

import type { SELECTLIST } from '@/core/pickerDictionaries';
import { FormPickerRow } from './FormPickerRow';
import type { FormRowTitleProps } from './FormRowTitle';

interface Props extends Pick<FormRowTitleProps, 'Title' | 'Require'> {
  Type: keyof typeof SELECTLIST;
  /** Empty while nothing is chosen. */
  text: string;
  onPick: (text: string) => void;
}

const NOTHING = '请选择';

/** `FormPickerRow` for a form that holds the chosen text. */
export const TextPickerRow = ({ text, onPick, ...row }: Props) => (
  <FormPickerRow
    {...row}
    showRightIcon
    value={[text || NOTHING]}
    PickerConfirmCallBack={(_type, [picked = NOTHING]) => onPick(picked === NOTHING ? '' : String(picked))}
  />
);

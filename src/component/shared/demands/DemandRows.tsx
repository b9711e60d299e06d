/*
 * Adapts the general form rows to the values that demand forms hold: pairs of texts for ranges and
 * lists of numeric keys for multiple choices. Each row shows the value it is given and passes a
 * complete new value to onChange, never half a range or a single added key.
 */
import type { ChoiceList } from '@/core/customerFilters/choices';
import { labelsOfKeys } from '@/core/customerFilters/choices';
import { NavigationService } from '@/core/NavigationService';
import { MULSELECTLIST } from '@/core/pickerDictionaries';
import { FormRangeInputRow } from '../forms/FormRangeInputRow';
import { FormRangePickerRow } from '../forms/FormRangePickerRow';
import { FormSelectRow } from '../forms/FormSelectRow';
import type { Range } from './demandForms';

interface RangeProps {
  title: string;
  range: Range;
  unit: string;
  required?: boolean;
  onChange: (range: Range) => void;
}

export const RangeRow = ({ title, range, unit, required, onChange }: RangeProps) => (
  <FormRangeInputRow
    Title={title}
    Require={required}
    unit={unit}
    placeholderLeft="最低"
    placeholderRight="最高"
    defaultValueLeft={range[0]}
    defaultValueRight={range[1]}
    onChange={(from, to) => onChange([from, to])}
  />
);

interface RoomsProps {
  rooms: Range;
  required?: boolean;
  onChange: (rooms: Range) => void;
}

/**
 * An empty end is shown as 请选择, so ['2室', ''] reads 2室 and 请选择. A confirmed pick is turned into
 * texts, as Range requires.
 */
export const RoomsRow = ({ rooms, required, onChange }: RoomsProps) => (
  <FormRangePickerRow
    Title="居室"
    Require={required}
    Type="rooms"
    showRightIcon
    value={rooms.map((text) => text || '请选择')}
    PickerConfirmCallBack={(_type, [from, to]) => onChange([String(from), String(to)])}
  />
);

interface ChoicesProps {
  title: string;
  /**
   * Names the dictionary for the options, the type given to the selection screen and the labels in
   * the row, so the three stay in step.
   */
  list: ChoiceList;
  chosen: number[];
  onChange: (keys: number[]) => void;
}

/** Several answers, chosen on a screen of their own. */
export function ChoicesRow({ title, list, chosen, onChange }: ChoicesProps) {
  const choose = () =>
    NavigationService.goPage(
      {
        title,
        Type: list,
        data: MULSELECTLIST[list],
        defaultValue: chosen,
        // Replaces the earlier choice as a whole; the keys become numbers because the form stores
        // them so.
        morecallBack: (options) => onChange(options.map(({ key }) => Number(key))),
      },
      'SelectMoreView',
    );
  return <FormSelectRow Title={title} defultValue={labelsOfKeys(list, chosen)} Click={choose} showRightIcon />;
}

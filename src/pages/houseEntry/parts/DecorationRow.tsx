/*
 * Shows a form row with the name of the chosen decoration and opens the SelectMoreView screen to
 * change it; the choice comes back through a callback as a numeric code.
 */
import { ChoiceRow } from '@/component/shared/forms/entryRows';
import { NavigationService } from '@/core/NavigationService';
import { MULSELECTLIST } from '@/core/pickerDictionaries';

interface Props {
  code?: number;
  onChoose: (code: number) => void;
}

export function DecorationRow({ code, onChoose }: Props) {
  const choose = () =>
    NavigationService.goPage(
      {
        title: '装修情况',
        data: MULSELECTLIST.decorations,
        defaultValue: code === undefined ? [] : [code],
        Type: 'decoration',
        selectLimit: 1,
        morecallBack: ([chosen]) => onChoose(Number(chosen.key)),
      },
      'SelectMoreView',
    );
  // A code that the list lacks leaves the name undefined.
  const name = MULSELECTLIST.decorations.find(({ key }) => key === code)?.value;
  return <ChoiceRow title="装修情况" required value={name} onPress={choose} />;
}

import { ChoiceRow } from '@/component/shared/forms/entryRows';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { SELECTLIST } from '@/core/pickerDictionaries';
import { labelCodes } from '@/core/utils/labelCodes';

type Field = keyof typeof labelCodes & keyof typeof SELECTLIST;
type CodeOf<F extends Field> = ReturnType<(typeof labelCodes)[F]>;

interface Props<F extends Field> {
  title: string;
  required?: boolean;
  /** Names the choices and how they are kept. */
  field: F;
  code: CodeOf<F> | null | undefined;
  onPick: (code: CodeOf<F>) => void;
}

const isNone = (code: unknown) => code === undefined || code === null;

/** A row that picks one of the maintenance forms' choices on the wheel; its form holds the code. */
export function CodeRow<F extends Field>({ title, required = true, field, code, onPick }: Props<F>) {
  const { pick } = usePickers();
  const choices: readonly string[] = SELECTLIST[field];
  const codeOf = labelCodes[field] as (label: string) => CodeOf<F>;
  const chosen = isNone(code) ? '' : choices.find((label) => codeOf(label) === code);

  const choose = async () => {
    const choice = await pick({ title, data: choices, selected: [chosen ?? ''] });
    if (choice) onPick(codeOf(String(choice.values[0])));
  };
  return <ChoiceRow title={title} required={required} value={chosen} onPress={choose} />;
}

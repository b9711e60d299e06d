import dayjs from 'dayjs';
import { ChoiceRow } from '@/component/shared/forms/entryRows';
import { usePickers } from '@/component/shared/pickers/usePickers';

interface Props {
  title: string;
  /** "YYYY-MM-DD HH:mm" */
  value: string;
  /** It can't have been before that. */
  from?: string;
  onChange: (time: string) => void;
}

/** When something was that a form tells of. */
export function PastTimeRow({ title, value, from, onChange }: Props) {
  const { pickDate } = usePickers();
  const choose = async () => {
    const picked = await pickDate({ title, unit: 'minute', from, to: dayjs().format('YYYY-MM-DD HH:mm'), value });
    if (picked) onChange(picked);
  };
  return <ChoiceRow title={title} required isDate value={value} onPress={choose} onClear={() => onChange('')} />;
}

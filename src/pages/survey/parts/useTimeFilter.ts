import type { Filter } from '@/component/shared/filters/FilterBar';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { DateUtils } from '@/core/DateUtils';

const FIRST = '9:00-9:30';

/** The button for a time of the day, which is chosen on the wheel. */
export function useTimeFilter(time: string, onChange: (time: string) => void): Filter {
  const { pick } = usePickers();
  return {
    label: '拍摄时间',
    text: time,
    async onPress() {
      const choice = await pick({ data: DateUtils.getDayTimeList(), selected: [time || FIRST], canReset: true });
      if (choice) onChange(String(choice.values[0] ?? ''));
    },
  };
}

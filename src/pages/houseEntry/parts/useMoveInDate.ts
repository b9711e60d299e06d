import dayjs from 'dayjs';
import { usePickers } from '@/component/shared/pickers/usePickers';

const YEARS = 9;

/** Asks from when on a tenant can move in; the platform keeps such days as "2026-3-1". */
export function useMoveInDate() {
  const { pickDate } = usePickers();
  return async (value?: string) => {
    const now = dayjs();
    const [from, to] = [now.format('YYYY-MM-DD'), String(now.year() + YEARS)];
    return (await pickDate({ title: '选择入住日期', value, from, to }))?.replace(/-0/g, '-');
  };
}

import { DateUtils } from '@/core/DateUtils';

/** Entries of one day stand together; the days keep the order in which they came. */
export function byDays<Entry extends { createTime?: string }>(entries: Entry[]) {
  const days = new Map<string, Entry[]>();
  for (const entry of entries) {
    const day = DateUtils._format(entry.createTime);
    days.set(day, [...(days.get(day) ?? []), entry]);
  }
  return [...days.values()].flat();
}

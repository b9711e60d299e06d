import dayjs from 'dayjs';
import type { WheelValue } from '@/component/PQComponent/wheel/wheelData';

export type DateUnit = 'year' | 'month' | 'day' | 'minute';

const FORMATS = { year: 'YYYY', month: 'YYYY-MM', day: 'YYYY-MM-DD', minute: 'YYYY-MM-DD HH:mm' };
const COLUMNS = { year: 1, month: 2, day: 3, minute: 5 };

/** The parts of a date text as the wheel's values. */
export const partsOf = (date: string): WheelValue[] => date.split(/\D+/).filter(Boolean);

export function dateOf(parts: readonly WheelValue[], unit: DateUnit) {
  const [year, month = 1, day = 1, hour = 0, minute = 0] = parts.map(Number);
  return dayjs(new Date(year, month - 1, day, hour, minute)).format(FORMATS[unit]);
}

/** Where a wheel opens for a date: at its own beginning when that is later. */
export function openingParts(date: string, from: string) {
  const [wanted, first] = [date, from].map((text) => dateOf(partsOf(text), 'minute'));
  return partsOf(wanted < first ? from : date);
}

/** Every part a date text leaves out stands at its lowest or its highest value. */
function bound(date: string, end: 'first' | 'last') {
  const [year, month, day, hour, minute] = partsOf(date).map(Number);
  if (end === 'first') return [year, month ?? 1, day ?? 1, hour ?? 0, minute ?? 0];
  const lastMonth = month ?? 12;
  return [year, lastMonth, day ?? new Date(year, lastMonth, 0).getDate(), hour ?? 23, minute ?? 59];
}

const numbers = (from: number, to: number) =>
  Array.from({ length: Math.max(to - from + 1, 0) }, (_, i) => String(from + i).padStart(2, '0'));

/** The columns of a date wheel from one date to another, both included. */
export function dateColumns(from: string, to: string, unit: DateUnit) {
  const first = bound(from, 'first');
  const last = bound(to, 'last');

  return (chosen: readonly WheelValue[]) => {
    const columns: string[][] = [];
    let atFirst = true;
    let atLast = true;
    const parts: number[] = [];
    for (let i = 0; i < COLUMNS[unit]; i++) {
      const [lowest, highest] = [
        [first[0], last[0]],
        [1, 12],
        [1, new Date(parts[0], parts[1], 0).getDate()],
        [0, 23],
        [0, 59],
      ][i];
      const low = atFirst ? first[i] : lowest;
      const high = atLast ? last[i] : highest;
      columns.push(numbers(low, high));
      parts[i] = Math.min(Math.max(Number(chosen[i] ?? low), low), high);
      atFirst &&= parts[i] === first[i];
      atLast &&= parts[i] === last[i];
    }
    return columns;
  };
}

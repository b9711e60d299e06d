import dayjs from 'dayjs';
import { useEffect, useMemo } from 'react';
import type { WheelData, WheelValue } from '@/component/PQComponent/wheel/wheelData';
import { wheelPicker } from '@/component/PQComponent/wheel/wheelPicker';
import { type DateUnit, dateColumns, dateOf, openingParts } from './dateColumns';

interface PickOptions {
  title?: string;
  data: WheelData;
  selected?: readonly WheelValue[];
  confirmText?: string;
  /** "重置" in place of "取消": it answers with an empty choice. */
  canReset?: boolean;
}

export interface Choice {
  values: WheelValue[];
  indexes: number[];
}

interface DateRange {
  /** "1950", "2026-03" or "2026-03-01"; else the beginning of the year five years ago. */
  from?: string;
  /** Included; else the end of this year. */
  to?: string;
}

interface PickDateOptions extends DateRange, Omit<PickOptions, 'data' | 'selected'> {
  /** The date the wheel opens on, else today; if that cannot be chosen yet, the first one that can. */
  value?: string;
  unit?: DateUnit;
}

interface PickTermOptions extends DateRange {
  startTitle?: string;
  endTitle?: string;
  start?: string;
  end?: string;
}

const NOTHING: Choice = { values: [], indexes: [] };

const pick = ({ canReset = false, ...wheel }: PickOptions) =>
  new Promise<Choice | undefined>((answer) =>
    wheelPicker.show({
      ...wheel,
      backdrop: true,
      cancelText: canReset ? '重置' : '取消',
      onConfirm: (values, indexes) => answer({ values, indexes }),
      onCancel: () => answer(canReset ? NOTHING : undefined),
      onDismiss: () => answer(undefined),
    }),
  );

async function pickDate({ value, from, to, unit = 'day', ...wheel }: PickDateOptions) {
  const now = dayjs();
  const first = from ?? String(now.year() - 5);
  const data = dateColumns(first, to ?? String(now.year()), unit);
  const selected = openingParts(value || now.format('YYYY-MM-DD HH:mm'), first);
  const choice = await pick({ ...wheel, data, selected });
  return choice && (choice.values.length > 0 ? dateOf(choice.values, unit) : '');
}

async function pickTerm({ startTitle = '选择开始日期', endTitle = '选择结束日期', ...term }: PickTermOptions) {
  const { from, to } = term;
  const start = await pickDate({ title: startTitle, confirmText: '下一步', value: term.start, from, to });
  if (!start) return;
  const end = await pickDate({ title: endTitle, value: term.end, from: start, to });
  return end ? { start, end } : undefined;
}

/**
 * The wheel for forms: each function shows it over a mask and answers with the choice, with undefined when nothing is
 * to change. It goes with the screen.
 *
 * `const birthday = await pickDate({ title: '选择出生日期', value, from: '1950' });`
 */
export function usePickers() {
  useEffect(() => wheelPicker.hide, []);
  return useMemo(() => ({ pick, pickDate, pickTerm }), []);
}

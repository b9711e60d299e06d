import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsShown } from '@/core/hooks/useIsShown';
import { DropButton } from '../filters/DropButton';
import type { Filter } from '../filters/FilterBar';
import { DateRangePanel } from './DateRangePanel';
import { PeriodBar } from './PeriodBar';
import { type Period, presetUnits } from './period';
import type { DayRange, TapRule } from './range';

interface Props {
  period: Period;
  /** How the chosen days read on the bar. */
  rangeText: string;
  tapRule?: TapRule;
  /** The last day that can be chosen. */
  maxDate?: string;
  /** Of `presetUnits`; the one in force can be tapped too. */
  onPreset: (preset: number) => void;
  /** From "确定" on; empty after "重置". */
  onRange: (range: DayRange) => void;
  /** Adds a cross to the chosen days. */
  onClear?: () => void;
  /** A tap on "自定义" does not close the open calendar. */
  staysOpen?: boolean;
  /** The calendar has opened. */
  onOpened?: () => void;
  /** It has closed, confirmed or not. */
  onClosed?: () => void;
  /** At the right end of the bar. */
  filter?: Filter;
  /** Of the figures below or of a search over them; another one closes the panels. */
  page?: number;
  /** What the panels drop over. */
  children: ReactNode;
}

/** `PeriodBar` with its calendar, over the figures or the list of the period. */
export function PeriodFilter({
  period: { preset, range },
  rangeText,
  tapRule,
  maxDate,
  onPreset,
  onRange,
  onClear,
  staysOpen = false,
  onOpened,
  onClosed,
  filter,
  page,
  children,
}: Props) {
  const [open, setOpen] = useState<'days' | 'filter'>();
  const [openedOn, setOpenedOn] = useState(page);
  if (!useIsShown() && open) setOpen(undefined);
  if (openedOn !== page) {
    setOpenedOn(page);
    setOpen(undefined);
  }

  const openDays = () => {
    setOpen('days');
    onOpened?.();
  };
  const closeDays = () => {
    if (open !== 'days') return;
    setOpen(undefined);
    onClosed?.();
  };
  const toggleFilter = () => {
    closeDays();
    setOpen(open === 'filter' ? undefined : 'filter');
  };
  const select = (index: number) => {
    if (index === presetUnits.length) {
      if (open !== 'days') openDays();
      else if (!staysOpen) closeDays();
      return;
    }
    setOpen(undefined);
    onPreset(index);
  };

  const clear = () => {
    setOpen(undefined);
    onClear?.();
  };

  return (
    <>
      <PeriodBar
        selected={range.length ? presetUnits.length : preset}
        customText={rangeText}
        isCalendarOpen={open === 'days'}
        onSelect={select}
        onClear={onClear && clear}
        right={
          filter && (
            <DropButton
              style={styles.filter}
              idle={filter.label}
              applied={filter.text}
              icon={filter.icon}
              isOpen={open === 'filter'}
              onPress={toggleFilter}
            />
          )
        }
      />
      <View style={styles.area}>
        {children}
        <DateRangePanel
          position="top"
          entry="top"
          animationDuration={200}
          swipeToClose={false}
          isOpen={open === 'days'}
          onClose={closeDays}
          tapRule={tapRule}
          maxDate={maxDate}
          value={range}
          onConfirm={onRange}
        />
        {filter?.panel?.({ isOpen: open === 'filter', onClose: () => open === 'filter' && setOpen(undefined) })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  filter: { marginLeft: 'auto', alignSelf: 'stretch' },
  area: { flex: 1, overflow: 'hidden' },
});

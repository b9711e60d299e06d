import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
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
  /** Of `presetUnits`; the one in force can be tapped too. */
  onPreset: (preset: number) => void;
  /** From "确定" on; empty after "重置". */
  onRange: (range: DayRange) => void;
  /** The calendar has closed, confirmed or not. */
  onClosed?: () => void;
  /** At the right end of the bar. */
  filter?: Filter;
  /** What the panels drop over. */
  children: ReactNode;
}

/** `PeriodBar` with its calendar, over the figures or the list of the period. */
export function PeriodFilter({
  period: { preset, range },
  rangeText,
  tapRule,
  onPreset,
  onRange,
  onClosed,
  filter,
  children,
}: Props) {
  const [open, setOpen] = useState<'days' | 'filter'>();
  const toggle = (panel: typeof open) => setOpen(open === panel ? undefined : panel);

  const closeDays = () => {
    if (open !== 'days') return;
    setOpen(undefined);
    onClosed?.();
  };
  const select = (index: number) => {
    if (index === presetUnits.length) return open === 'days' ? closeDays() : setOpen('days');
    setOpen(undefined);
    onPreset(index);
  };

  return (
    <>
      <PeriodBar
        selected={range.length ? presetUnits.length : preset}
        customText={rangeText}
        isCalendarOpen={open === 'days'}
        onSelect={select}
        right={
          filter && (
            <DropButton
              style={styles.filter}
              idle={filter.label}
              applied={filter.text}
              icon={filter.icon}
              isOpen={open === 'filter'}
              onPress={() => toggle('filter')}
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

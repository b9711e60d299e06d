import { type Dispatch, type ReactNode, type SetStateAction, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropButton } from '@/component/shared/filters/DropButton';
import type { Filter } from '@/component/shared/filters/FilterBar';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import { PeriodBar } from '@/component/shared/pickers/PeriodBar';
import { stretchRange } from '@/component/shared/pickers/range';
import { type Period, presetUnits, thisDay } from './period';

interface Props {
  period: Period;
  /** A new record asks for a new load, also when it says the same. */
  setPeriod: Dispatch<SetStateAction<Period>>;
  /** Between the first and the last day. */
  joint: string;
  /** At the right end of the bar. */
  filter?: Filter;
  /** What the panels drop over. */
  children: ReactNode;
}

/** Which days the orders below are of. */
export function SurveyRangeBar({ period, setPeriod, joint, filter, children }: Props) {
  const [open, setOpen] = useState<'days' | 'filter'>();
  const toggle = (panel: typeof open) => setOpen(open === panel ? undefined : panel);
  const { preset, range } = period;
  const isChosen = range.length > 0;

  /** Without days of its own, the calendar leaves the preset in force. */
  const closeDays = () => {
    if (open !== 'days') return;
    setOpen(undefined);
    setPeriod((present) => (present.range.length ? present : { ...present }));
  };
  const select = (index: number) => {
    if (index === presetUnits.length) return open === 'days' ? closeDays() : setOpen('days');
    setOpen(undefined);
    setPeriod({ preset: index, range: [] });
  };

  return (
    <>
      <PeriodBar
        selected={isChosen ? presetUnits.length : preset}
        customText={[...new Set(range)].join(joint)}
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
          tapRule={stretchRange}
          value={range}
          onConfirm={(days) => setPeriod(days.length ? { preset, range: days } : thisDay)}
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

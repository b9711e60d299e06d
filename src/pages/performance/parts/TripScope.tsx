/*
 * Places level chips, optional kind tabs and the period filter with its calendar above the
 * content, and writes each choice into the parent's scope. The ref isPicking is set when the
 * calendar opens and cleared by whatever ends the picking, so that a calendar left without days
 * falls back to today just once. Each handler therefore has to clear it.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { Filter } from '@/component/shared/filters/FilterBar';
import { useNewDay } from '@/component/shared/page/useNewDay';
import { PeriodFilter } from '@/component/shared/pickers/PeriodFilter';
import { type Period, thisDay } from '@/component/shared/pickers/period';
import { type DayRange, stretchRange } from '@/component/shared/pickers/range';
import { useIsShown } from '@/core/hooks/useIsShown';
import type { RoleLevelEntry } from '@/services/performanceRecords';
import { type KindChoice, KindTabs } from './KindTabs';
import { LevelChips } from './LevelChips';
import type { Scope } from './scope';

interface Props {
  roleLevel: RoleLevelEntry[];
  scope: Scope;
  setScope: (scope: Scope) => void;
  /** Between the levels and the days; another kind begins with today in place of chosen days. */
  kind?: KindChoice;
  /** At the right end of the days. */
  filter?: Filter;
  children: ReactNode;
}

/** Levels and days above trips and tables. A calendar that closes without days leaves today. */
export function TripScope({ roleLevel, scope, setScope, kind, filter, children }: Props) {
  const { preset, range } = scope.period;
  // A ref, because handlers read it and nothing drawn depends on it, so changing it needs no
  // render.
  const isPicking = useRef(false);
  const [taps, setTaps] = useState(0);
  const isShown = useIsShown();
  useEffect(() => {
    // The calendar closes with its page.
    if (!isShown) isPicking.current = false;
  }, [isShown]);
  const setPeriod = (period: Period) => setScope({ ...scope, period });
  useNewDay(() => setScope({ ...scope }));

  const selectLevel = (level: number) => {
    setTaps(taps + 1);
    // Level and period go into one setScope. A second call through setPeriod would spread the
    // scope of this render and undo the new level.
    setScope({ level, period: isPicking.current && !range.length ? thisDay : scope.period });
    isPicking.current = false;
  };
  const selectKind = (next: number) => {
    setTaps(taps + 1);
    kind?.onChange(next);
    // Chosen days and an open calendar both give way to today, while a plain preset outlives the
    // change of kind.
    if (isPicking.current || range.length) setPeriod(thisDay);
    isPicking.current = false;
  };
  const selectPreset = (next: number) => {
    // Cleared first, so that if the calendar closes as a result, endPicking finds nothing to do
    // and the preset stands.
    isPicking.current = false;
    if (range.length || next !== preset) setPeriod({ preset: next, range: [] });
  };
  const confirmRange = (days: DayRange) => {
    isPicking.current = false;
    // Confirmed days are stored beside the preset, which they override; an empty confirmation
    // means today.
    setPeriod(days.length ? { preset, range: days } : thisDay);
  };
  const endPicking = () => {
    // Days chosen earlier survive a calendar that is opened and closed again. With just a preset,
    // say 1 and an empty range, closing without a choice gives today.
    if (isPicking.current && !range.length) setPeriod(thisDay);
    isPicking.current = false;
  };

  return (
    <>
      <LevelChips roleLevel={roleLevel} selected={scope.level} onSelect={selectLevel} />
      {kind && <KindTabs {...kind} onChange={selectKind} />}
      <PeriodFilter
        page={taps}
        period={scope.period}
        rangeText={[...new Set(range)].join('至')}
        tapRule={stretchRange}
        staysOpen
        onPreset={selectPreset}
        onRange={confirmRange}
        onOpened={() => {
          isPicking.current = true;
        }}
        onClosed={endPicking}
        filter={filter}
      >
        {children}
      </PeriodFilter>
    </>
  );
}

import { type Dispatch, type ReactNode, type SetStateAction, useEffect, useRef, useState } from 'react';
import type { Filter } from '@/component/shared/filters/FilterBar';
import { PeriodFilter } from '@/component/shared/pickers/PeriodFilter';
import { type Period, thisDay } from '@/component/shared/pickers/period';
import { stretchRange } from '@/component/shared/pickers/range';
import { useIsShown } from '@/core/hooks/useIsShown';
import type { RoleLevelEntry } from '@/services/performanceRecords';
import { LevelChips } from './LevelChips';
import type { Scope } from './scope';

interface Props {
  roleLevel: RoleLevelEntry[];
  scope: Scope;
  setScope: Dispatch<SetStateAction<Scope>>;
  /** Between the first and the last day. */
  joint: string;
  /** Between the levels and the days. */
  tabs?: ReactNode;
  /** At the right end of the days. */
  filter?: Filter;
  children: ReactNode;
}

/** Levels and days above trips and tables. A calendar that closes without days leaves today. */
export function TripScope({ roleLevel, scope, setScope, joint, tabs, filter, children }: Props) {
  const { preset, range } = scope.period;
  const isPicking = useRef(false);
  const [taps, setTaps] = useState(0);
  const isShown = useIsShown();
  useEffect(() => {
    // The calendar closes with its page.
    if (!isShown) isPicking.current = false;
  }, [isShown]);
  const setPeriod = (period: Period) => setScope((present) => ({ ...present, period }));

  const selectLevel = (level: number) => {
    setTaps(taps + 1);
    setScope({ level, period: isPicking.current && !range.length ? thisDay : scope.period });
    isPicking.current = false;
  };
  const selectPreset = (next: number) => {
    isPicking.current = false;
    if (range.length || next !== preset) setPeriod({ preset: next, range: [] });
  };
  const endPicking = () => {
    isPicking.current = false;
    setScope((present) => (present.period.range.length ? present : { ...present, period: thisDay }));
  };

  return (
    <>
      <LevelChips roleLevel={roleLevel} selected={scope.level} onSelect={selectLevel} />
      {tabs}
      <PeriodFilter
        page={taps}
        period={scope.period}
        rangeText={[...new Set(range)].join(joint)}
        tapRule={stretchRange}
        onPreset={selectPreset}
        onRange={(days) => setPeriod({ preset, range: days })}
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

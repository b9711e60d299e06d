/*
 * Places the level chips, the optional kind tabs and the period filter above the content, and
 * turns what is tapped there into a new scope. The scope belongs to the parent; the one state here
 * is a count of taps. Setting a copy of the scope with equal contents is deliberate in effect:
 * pages that key their list on the object load again.
 */
import { type ReactNode, useState } from 'react';
import { useNewDay } from '@/component/shared/page/useNewDay';
import { PeriodFilter } from '@/component/shared/pickers/PeriodFilter';
import { type Period, thisDay } from '@/component/shared/pickers/period';
import type { DayRange, TapRule } from '@/component/shared/pickers/range';
import type { RoleLevelEntry } from '@/services/performanceRecords';
import { type KindChoice, KindTabs } from './KindTabs';
import { LevelChips } from './LevelChips';
import type { Scope } from './scope';

interface Props {
  roleLevel: RoleLevelEntry[];
  scope: Scope;
  setScope: (scope: Scope) => void;
  /** How the chosen days read. */
  rangeText: string;
  tapRule?: TapRule;
  /** Between the levels and the days. */
  kind?: KindChoice;
  children: ReactNode;
}

/** Levels and days above earnings. A calendar that is closed without "确定" changes nothing. */
export function PerformanceScope({ roleLevel, scope, setScope, rangeText, tapRule, kind, children }: Props) {
  // Goes up with a tap on a level or a change of kind, and reaches PeriodFilter as its page.
  const [taps, setTaps] = useState(0);
  const { preset, range } = scope.period;
  const setPeriod = (period: Period) => setScope({ ...scope, period });
  // The contents stay the same, but the new object makes lists keyed on the scope ask again.
  useNewDay(() => setScope({ ...scope }));

  const selectLevel = (level: number) => {
    setTaps(taps + 1);
    setScope({ ...scope, level });
  };
  const selectKind = (next: number) => {
    setTaps(taps + 1);
    kind?.onChange(next);
  };
  const selectPreset = (next: number) => {
    // Tapping the current preset does nothing unless chosen days cover it: with preset 1 and a
    // range set, tapping 1 clears the range and returns to the preset.
    if (range.length || next !== preset) setPeriod({ preset: next, range: [] });
  };
  const confirmRange = (days: DayRange) => {
    // The preset is kept beside the range, though the range wins while it has days.
    if (days.length) setPeriod({ preset, range: days });
    else setPeriod(range.length ? thisDay : { ...scope.period });
  };

  return (
    <>
      <LevelChips roleLevel={roleLevel} selected={scope.level} onSelect={selectLevel} />
      {kind && <KindTabs {...kind} onChange={selectKind} />}
      <PeriodFilter
        page={taps}
        period={scope.period}
        rangeText={rangeText}
        tapRule={tapRule}
        onPreset={selectPreset}
        onRange={confirmRange}
      >
        {children}
      </PeriodFilter>
    </>
  );
}

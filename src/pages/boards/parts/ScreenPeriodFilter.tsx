/*
 * Wraps the figures of a screen in a bar of periods and two panels that cover them, one for years
 * and month, one for days. The caller owns the filter in force; kept here are only the open panel
 * and a draft of the choice. A preset goes out at once, while a period of the user's own passes
 * from years to a month to days and can be confirmed at each step, by way of applied(). Each
 * change reaches the caller as a new record through setFilter.
 */
import dayjs from 'dayjs';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox, Toast } from '@/component/PQComponent';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { DropButton } from '@/component/shared/filters/DropButton';
import { useNewDay } from '@/component/shared/page/useNewDay';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import { PeriodBar } from '@/component/shared/pickers/PeriodBar';
import { useIsShown } from '@/core/hooks/useIsShown';
import { usePending } from '@/core/hooks/usePending';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { Utils } from '@/core/Utils';
import type { ScreenCity } from '@/services/dataScreenService';
import {
  applied,
  CUSTOM,
  chosenCity,
  customText,
  inCity,
  type PeriodDraft,
  presetPeriod,
  type ScreenFilter,
  tapYear,
} from './screenPeriod';

interface Props {
  filter: ScreenFilter;
  /** A new record asks for a new load, also when it says the same. */
  setFilter: (filter: ScreenFilter) => void;
  hasCity?: boolean;
  /** The figures of the period. */
  children: ReactNode;
}

/**
 * The positions are the DateIndex values 0, 1 and 2 that presetPeriod works with, and CUSTOM is 3,
 * so another order here would apply the wrong period.
 */
const PERIODS = ['本年', '本月', '本周'];

/** City and period of the data screen and its tables: years, a month or days, chosen one after the other. */
export function ScreenPeriodFilter({ filter, setFilter, hasCity = false, children }: Props) {
  // One value for both panels, so they can't be open together. Each onClose clears it only if it
  // still names its own panel; otherwise the months, closing, would shut the days that have just
  // opened.
  const [open, setOpen] = useState<'months' | 'days'>();
  // Both panels work on this draft. The step from 'months' to 'days' leaves the first argument
  // true, so the chosen month is still there when the calendar opens.
  const [draft, setDraft] = usePending<PeriodDraft>(open !== undefined, filter);
  // Set during render, so that React renders again at once with the panel closed; the check on
  // open keeps this from looping.
  if (!useIsShown() && open) setOpen(undefined);
  // A preset is worked out anew, as its year, month and week hang on today. A custom period keeps
  // its values but still goes out as a new record, which asks for a load. The city stays in both
  // cases.
  useNewDay(() => setFilter({ ...filter, ...(filter.DateIndex === CUSTOM ? {} : presetPeriod(filter.DateIndex)) }));

  const select = (index: number) => {
    // Only toggles the panel; the filter stays as it is until a choice is confirmed. With the days
    // open, a tap leads back to the years.
    if (index === CUSTOM) return setOpen(open === 'months' ? undefined : 'months');
    setOpen(undefined);
    setFilter({ ...filter, ...presetPeriod(index) });
  };
  const apply = (next: ScreenFilter) => {
    setOpen(undefined);
    setFilter(next);
  };
  const city = chosenCity(filter);
  const switchSortCity = (chosen: ScreenCity) => setFilter(inCity(filter, chosen));
  // Applied days are offered again only while the draft names their month: with 2026-05-08 in
  // force and the draft moved to "06", the calendar starts without a value.
  const isSameMonth = draft.DateMonth === filter.DateMonth && draft.DateYear[0] === filter.DateYear[0];

  return (
    <>
      <PeriodBar
        presets={PERIODS}
        selected={filter.DateIndex}
        customText={customText(filter)}
        isCalendarOpen={open !== undefined}
        onSelect={select}
        right={
          hasCity && (
            <DropButton
              style={styles.city}
              idle="城市"
              applied={city ?? undefined}
              isOpen={false}
              onPress={() => NavigationService.goPage({ switchSortCity }, 'SearchCityList')}
            />
          )
        }
      />
      <View style={styles.area}>
        {children}
        <YearsAndMonth
          isOpen={open === 'months'}
          onClose={() => setOpen((now) => (now === 'months' ? undefined : now))}
          draft={draft}
          setDraft={setDraft}
          onConfirm={(chosen) => apply(applied(filter, chosen))}
          onDays={() => setOpen('days')}
        />
        <DateRangePanel
          position="top"
          entry="top"
          isOpen={open === 'days'}
          onClose={() => setOpen((now) => (now === 'days' ? undefined : now))}
          month={`${draft.DateYear[0]}-${draft.DateMonth}`}
          maxDate={Utils.dateFormat1(Date.now())}
          value={isSameMonth ? filter.DateTime : []}
          onConfirm={(days) => apply(applied(filter, draft, days))}
        />
      </View>
    </>
  );
}

interface PanelProps {
  isOpen: boolean;
  onClose: () => void;
  draft: PeriodDraft;
  setDraft: (draft: PeriodDraft) => void;
  onConfirm: (chosen: PeriodDraft) => void;
  /** Leads on to the days of the chosen month. */
  onDays: () => void;
}

const YEARS = 5;

/**
 * Ends with the current year: in 2026 the first value is 2026 - 5 + 1 = 2022. Being a function, it
 * follows the clock.
 */
const years = () =>
  Array.from({ length: YEARS }, (_, index) => dayjs().year() - YEARS + 1 + index).map((value) => ({
    label: `${value}年`,
    value,
  }));

/** Those that have begun. */
const monthsOf = (year: number) =>
  Array.from({ length: year === dayjs().year() ? dayjs().month() + 1 : 12 }, (_, index) => ({
    label: `${index + 1}月`,
    value: String(index + 1).padStart(2, '0'),
  }));

function YearsAndMonth({ isOpen, onClose, draft, setDraft, onConfirm, onDays }: PanelProps) {
  const [timeType, setTimeType] = useState<'year' | 'month'>('year');
  // Remembers the last isOpen so that each opening starts at the years, even if the one before
  // ended at the month. Adjusting it during render avoids showing the old step first.
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (wasOpen !== isOpen) {
    setWasOpen(isOpen);
    if (isOpen) setTimeType('year');
  }
  const { DateYear, DateMonth } = draft;
  const isYear = timeType === 'year';

  // Lets nobody go on without a choice, because monthsOf and the month handed to the calendar both
  // read DateYear[0].
  const goOn = () => {
    if (!isYear) return DateMonth ? onDays() : Toast.show('请选择月份');
    if (!DateYear.length) return Toast.show('请选择年份');
    setTimeType('month');
  };
  // Confirming at the years drops a month left in the draft, whereas resetting at the month keeps
  // the years. Several years give no text for the next step, as a month belongs to a single year.
  return (
    <PQModalBox
      position="top"
      entry="top"
      isOpen={isOpen}
      onClosed={onClose}
      hasFooter
      onReset={() => setDraft(isYear ? { DateYear: [], DateMonth: null } : { DateYear, DateMonth: null })}
      nextText={DateYear.length > 1 ? undefined : isYear ? '选择月份' : '选择周'}
      onNext={goOn}
      onConfirm={() => onConfirm(isYear ? { DateYear, DateMonth: null } : draft)}
      contentView={
        isYear ? (
          <CheckBox
            key="year"
            multiple
            title="请选择年份"
            listData={years()}
            value={DateYear}
            hasControlled
            handleChange={(_chosen, { value }) => setDraft({ DateYear: tapYear(DateYear, value), DateMonth: null })}
            style={styles.options}
          />
        ) : (
          <CheckBox
            key="month"
            title="请选择月份"
            listData={monthsOf(DateYear[0])}
            value={DateMonth}
            hasControlled
            handleChange={(month) => setDraft({ DateYear, DateMonth: month ?? null })}
            style={styles.options}
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  city: { marginLeft: 'auto', alignSelf: 'stretch', paddingHorizontal: scaleSize(8) },
  area: { flex: 1, overflow: 'hidden' },
  options: { paddingHorizontal: scaleSize(32), paddingTop: scaleSize(36), paddingBottom: scaleSize(32) },
});

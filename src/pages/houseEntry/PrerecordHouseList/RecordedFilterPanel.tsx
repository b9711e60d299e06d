/*
 * Lets filters be picked in a panel without applying them until they are confirmed. `picksOf`
 * turns the applied fields into picks on the way in and `appliedOf` turns them back on the way
 * out, both driven by the same `sections` and `lists`; in between, `PendingPanel` passes the
 * pending picks to `Sections`.
 */
import { useRef } from 'react';
import { ScrollView } from 'react-native';
import type { FilterPanelProps } from '@/component/shared/filters/FilterBar';
import { PendingPanel } from '@/component/shared/filters/PendingPanel';
import { FilterSections } from '@/component/shared/houseFilters/FilterSections';
import { appliedOf, nothingPicked, picksOf } from '@/core/houseFilters/picks';
import type { FilterFields, FilterLists, FilterSection } from '@/core/houseFilters/sections';
import { scaleSize, windowSize } from '@/core/metrics';

interface Props extends FilterPanelProps {
  sections: FilterSection[];
  lists: FilterLists;
  /** What applies. */
  fields: FilterFields;
  onApply: (applied: FilterFields) => void;
}

export const RecordedFilterPanel = ({ sections, lists, fields, onApply, ...panel }: Props) => (
  <PendingPanel<FilterFields>
    {...panel}
    value={picksOf(sections, fields, lists)}
    empty={nothingPicked(sections)}
    onConfirm={(picks) => onApply(appliedOf(sections, picks, lists))}
    style={{ height: 0.7 * windowSize().height - scaleSize(56) }}
  >
    {(picks, change) => <Sections sections={sections} lists={lists} picks={picks} onChange={change} />}
  </PendingPanel>
);

interface SectionsProps extends Pick<Props, 'sections' | 'lists'> {
  picks: FilterFields;
  onChange: (picks: FilterFields) => void;
}

function Sections({ sections, lists, picks, onChange }: SectionsProps) {
  /** A preset fills in both ends of its range at once. */
  const newest = useRef(picks);
  // Each render brings the ref back to the picks handed in, so a reset from outside is not undone
  // by an older value.
  newest.current = picks;
  const pick = (field: string, value: unknown) => {
    // The ref is updated before `onChange`, so two calls within one event build on each other. If
    // a preset sets a start and then an end before React renders again, the second call spreads an
    // object that already holds the start; spreading `picks` instead would lose it.
    newest.current = { ...newest.current, [field]: value };
    onChange(newest.current);
  };
  return (
    <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
      <FilterSections sections={sections} lists={lists} picks={picks} onPick={pick} />
    </ScrollView>
  );
}

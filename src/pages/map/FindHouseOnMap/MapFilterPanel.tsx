/*
 * Offers the filters of the current house kind in a sliding panel. A pick goes into the houseMap
 * slice at once, and the sections show it by reading that slice again, so no draft is kept here.
 * Reset is dispatched from here, while confirming is left to the parent, which applies the picks
 * and searches again.
 */
import { ScrollView } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { FilterSections } from '@/component/shared/houseFilters/FilterSections';
import { mapFilters } from '@/core/houseFilters/sections';
import { fieldsUnder, paraAt } from '@/core/houseKinds';
import { windowSize } from '@/core/metrics';
import { houseMapActions, mapLists } from '@/store/actions/houseMapActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import type { MapKind } from './mapKinds';

interface Props {
  selectedHouseType: MapKind;
  isOpen: boolean;
  onClosed: () => void;
  /** Applies what the panel holds. */
  onConfirm: () => void;
}

export function MapFilterPanel({ selectedHouseType, isOpen, onClosed, onConfirm }: Props) {
  const dispatch = useAppDispatch();
  return (
    <PQModalBox
      isOpen={isOpen}
      onClosed={onClosed}
      hasFooter
      onReset={() => dispatch(houseMapActions.houseMapResetFilter(selectedHouseType))}
      onConfirm={onConfirm}
      style={{ height: 0.7 * windowSize().height }}
      contentView={<Sections selectedHouseType={selectedHouseType} />}
    />
  );
}

/**
 * Reads the store in a component of its own, so that a pick renders the sections again but not the
 * box round them. The kind selects both the sections and, through its prefix, the fields that
 * count as picks.
 */
function Sections({ selectedHouseType }: Pick<Props, 'selectedHouseType'>) {
  const dispatch = useAppDispatch();
  const app = useAppSelector((state) => state.app);
  const houseList = useAppSelector((state) => state.houseList);
  const houseMap = useAppSelector((state) => state.houseMap);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
      <FilterSections
        sections={mapFilters[selectedHouseType]}
        lists={mapLists({ app, houseList })}
        picks={fieldsUnder(paraAt(selectedHouseType), houseMap)}
        onPick={(field, value) => dispatch(houseMapActions.houseMapChangeFilter(field, value, selectedHouseType))}
      />
    </ScrollView>
  );
}

/*
 * Shows the filter sections of one tab in a modal box with reset and confirm. Picks go straight to
 * the store and come back through the selectors, so the panel keeps no copy of them. Confirming
 * closes the box, applies the picks and reloads the list, while pulling down reloads the words the
 * sections offer.
 */
import { useState } from 'react';
import { RefreshControl, ScrollView } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { FilterSections } from '@/component/shared/houseFilters/FilterSections';
import { houseTabFilters } from '@/core/houseFilters/sections';
import { fieldsUnder, paraAt, resAt } from '@/core/houseKinds';
import { scaleSize, windowSize } from '@/core/metrics';
import { houseListActions, houseTabLists } from '@/store/actions/houseListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { scrollToTopOf } from './useHouseSearch';

interface Props {
  tabIndex: 0 | 1 | 2;
  isOpen: boolean;
  onClose: () => void;
  reloadWords: (tabIndex: number) => Promise<void>;
}

/** Every filter but place and sort. It edits pending choices; only "确定" applies them. */
export function FilterPanel({ tabIndex, isOpen, onClose, reloadWords }: Props) {
  const dispatch = useAppDispatch();
  // The picks are applied before the reload is dispatched; the other way round, the reload would
  // start from the filters applied earlier.
  const filterConfirm = () => {
    onClose();
    dispatch(houseListActions.applyHouseListFilter(tabIndex));
    dispatch(houseListActions.refreshHouseList(resAt(tabIndex)));
    scrollToTopOf(tabIndex);
  };

  // The height is 70% of the window less a net 56 design units. For a window of 1000 and a scale
  // of one half that is 700 - 88 + 60 = 672.
  return (
    <PQModalBox
      isOpen={isOpen}
      onClosed={onClose}
      hasFooter
      onReset={() => dispatch(houseListActions.houseListResetFilter(tabIndex))}
      onConfirm={filterConfirm}
      style={{ height: 0.7 * windowSize().height - scaleSize(176) + scaleSize(120) }}
      contentView={<Sections tabIndex={tabIndex} reloadWords={reloadWords} />}
    />
  );
}

/**
 * Kept apart from the modal so that the store subscriptions and the refreshing flag re-render the
 * sections and not, by themselves, the box around them.
 */
function Sections({ tabIndex, reloadWords }: Pick<Props, 'tabIndex' | 'reloadWords'>) {
  const dispatch = useAppDispatch();
  const [refreshing, setRefreshing] = useState(false);
  const app = useAppSelector((state) => state.app);
  const houseList = useAppSelector((state) => state.houseList);

  const refresh = async () => {
    // RefreshControl is controlled: unless the flag turns true as the pull begins, the spinner
    // goes away at once. It is lowered after the awaited reload.
    setRefreshing(true);
    await reloadWords(tabIndex);
    setRefreshing(false);
  };

  return (
    <ScrollView
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      <FilterSections
        sections={houseTabFilters[tabIndex]}
        lists={houseTabLists({ app, houseList })}
        picks={fieldsUnder(paraAt(tabIndex), houseList)}
        onPick={(field, value) => dispatch(houseListActions.houseListChangeFilter(field, value, tabIndex))}
      />
    </ScrollView>
  );
}

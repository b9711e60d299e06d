/*
 * A modal with the filter sections of one customer list, usable for several lists because the
 * caller names the list and may replace its filters. The sections write each pick to the store
 * under the list's prefix; the footer then empties those picks or applies them and reloads the
 * list.
 */
import { ScrollView } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import type { FilterPanelProps } from '@/component/shared/filters/FilterBar';
import { FilterSections } from '@/component/shared/houseFilters/FilterSections';
import { fieldsUnder } from '@/core/houseKinds';
import { customerListActions, customerTabLists } from '@/store/actions/customerListActions';
import { appStore, useAppDispatch, useAppSelector } from '@/store/appStore';
import type { CustomerListState } from '@/store/slices/customerListReducer';
import { type CustomerListName, customerLists, type ListFilters } from './customerLists';

interface Props extends FilterPanelProps {
  list: CustomerListName;
  /** By default those of the list. */
  filters?: (state: CustomerListState) => ListFilters;
  /**
   * Goes into the style as it is, so the caller has to scale it.
   */
  height: number;
}

/** Filters of a list. It edits pending choices; only "确定" applies them. */
export function SectionsPanel({ isOpen, onClose, list, filters = customerLists[list].filters, height }: Props) {
  const dispatch = useAppDispatch();
  const { applyCustomerFilter, emptyCustomerPanel } = customerListActions;
  // Prefix and sections are worked out from the store's state at the time of the press.
  const filtersNow = () => filters(appStore.getState().customerList);

  const reset = () => {
    const { prefix, sections } = filtersNow();
    dispatch(emptyCustomerPanel(prefix, sections));
  };
  // The filter is applied before refresh is called, so that the reload comes after the new
  // choices.
  const confirm = () => {
    const { prefix, sections } = filtersNow();
    onClose();
    dispatch(applyCustomerFilter(prefix, sections));
    customerLists[list].refresh(dispatch);
  };

  return (
    <PQModalBox
      isOpen={isOpen}
      onClosed={onClose}
      hasFooter
      onReset={reset}
      onConfirm={confirm}
      style={{ height }}
      contentView={<Sections filters={filters} />}
    />
  );
}

function Sections({ filters }: Required<Pick<Props, 'filters'>>) {
  const dispatch = useAppDispatch();
  const app = useAppSelector((state) => state.app);
  const customerList = useAppSelector((state) => state.customerList);
  // The prefix keeps the lists apart in one flat state: with prefix 'a' and field 'Grade', a pick
  // is stored as 'aGrade', and fieldsUnder reads the picks by the same prefix.
  const { prefix, sections } = filters(customerList);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
      <FilterSections
        sections={sections}
        lists={customerTabLists({ app })}
        picks={fieldsUnder(prefix, customerList)}
        onPick={(field, value) => dispatch(customerListActions.customerListChangeFilter(prefix + field, value))}
      />
    </ScrollView>
  );
}

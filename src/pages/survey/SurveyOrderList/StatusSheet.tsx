/*
 * Lets the user tick several order states on a bottom sheet and hands them over only on
 * confirmation. PendingStatuses works on its own copy of the chosen states: resetting empties that
 * copy and leaves the caller's filter untouched until the choice is confirmed. Confirming passes
 * the copy up and then closes the sheet.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { SheetToolbar } from '@/component/PQComponent/SheetToolbar';
import type { FilterPanelProps } from '@/component/shared/filters/FilterBar';
import { BottomSheet } from '@/component/shared/overlays/BottomSheet';
import { scaleSize } from '@/core/metrics';
import { statusOptions } from '../parts/surveyTypes';

interface Choice {
  value: readonly number[];
  onConfirm: (statuses: readonly number[]) => void;
}

/** The states of an order, several at a time, on a sheet at the bottom. */
export const StatusSheet = ({ isOpen, onClose, value, onConfirm }: Choice & FilterPanelProps) => (
  <BottomSheet isOpen={isOpen} onClosed={onClose} style={styles.sheet}>
    <PendingStatuses
      value={value}
      onConfirm={(statuses) => {
        onConfirm(statuses);
        onClose();
      }}
    />
  </BottomSheet>
);

/** Lives as long as the sheet is open: what was not confirmed is forgotten with it. */
function PendingStatuses({ value, onConfirm }: Choice) {
  // `value` is read only when this component mounts, so a later change of it does not overwrite
  // what the user is ticking.
  const [pending, setPending] = useState(value);
  // statusOptions gets no survey type here, because the list behind the sheet mixes photos and
  // tours.
  return (
    <>
      <SheetToolbar
        left={{ text: '重置', onPress: () => setPending([]) }}
        right={{ text: '完成', onPress: () => onConfirm(pending) }}
      />
      <CheckBox<{ label: string; value: number }, number>
        multiple
        type="list"
        listData={statusOptions()}
        value={pending}
        hasControlled
        handleChange={setPending}
        style={styles.options}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { height: scaleSize(560) },
  options: { flex: 1, paddingHorizontal: scaleSize(32) },
});

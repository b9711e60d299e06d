/*
 * Lets the user choose an approval type and a range of days before either affects the list.
 * `PendingPanel` hands its children a pending value and a `change` function, and both the type
 * boxes and the calendar write to that value. The calendar is drawn through `over`, on top of the
 * panel, and has its own open state here. The confirmed filter goes out through the panel's
 * inherited props.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { PendingPanel, type PendingPanelProps } from '@/component/shared/filters/PendingPanel';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import type { DayRange } from '@/component/shared/pickers/range';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ApprovalTypeOption } from '@/services/approvalService';

/**
 * Replaced as a whole, never changed in place: each edit spreads the pending value into a new
 * object, which is also what lets the list notice a new filter.
 */
export interface ApprovalFilter {
  /**
   * Undefined means all types; the check boxes get null for it.
   */
  type?: number;
  /** On which a task was submitted. */
  days: DayRange;
}

/**
 * Serves as the list's first filter and as the panel's empty value, so both agree on what "no
 * filter" is. It is shared, so it must not be mutated.
 */
export const NO_FILTER: ApprovalFilter = { days: [] };

/**
 * The range 2024-05-01 to 2024-05-31 reads "2024/05/01 — 2024/05/31". No days join to an empty
 * text, which makes the row show its hint instead.
 */
const textOf = (days: DayRange) => days.map((day) => day.replaceAll('-', '/')).join(' — ');

interface Props extends PendingPanelProps<ApprovalFilter> {
  types: ApprovalTypeOption[];
}

/** Type and days; the days come from a calendar that drops over the open panel and leaves it open. */
export function ApprovalFilterPanel({ types, onClose, ...panel }: Props) {
  // Kept apart from the panel's own `isOpen`; the calendar shows only while both are true.
  const [isPickingDays, setPickingDays] = useState(false);
  // The calendar's state is reset along with the panel, otherwise the calendar would be there at
  // once when the panel is opened again.
  const close = () => {
    setPickingDays(false);
    onClose();
  };

  return (
    <PendingPanel
      {...panel}
      onClose={close}
      empty={NO_FILTER}
      over={(pending, change) => (
        <DateRangePanel
          isOpen={panel.isOpen && isPickingDays}
          onClose={() => setPickingDays(false)}
          value={pending.days}
          onConfirm={(days) => {
            // Spreading `pending` keeps a type that was picked but not yet confirmed.
            change({ ...pending, days });
            // The days are only pending at this point, so the panel has to stay open for the user
            // to confirm them together with the type.
            return false;
          }}
        />
      )}
    >
      {(pending, change) => (
        <>
          <ScrollView style={styles.types} contentContainerStyle={styles.section} keyboardShouldPersistTaps="handled">
            <CheckBox<ApprovalTypeOption, number>
              title="类型"
              listData={types}
              fieldNames={{ text: 'desc', valueName: 'type' }}
              column={3}
              numberOfLines={1}
              value={pending.type ?? null}
              hasControlled
              handleChange={(type) => change({ ...pending, type })}
            />
          </ScrollView>
          <View style={styles.section}>
            <Text style={styles.title}>提交时间</Text>
            <Pressable style={styles.days} onPress={() => setPickingDays(!isPickingDays)} accessibilityRole="button">
              <Text style={[styles.text, !pending.days.length && styles.hint]}>
                {textOf(pending.days) || '开始时间 — 结束时间'}
              </Text>
              <CalendarDays size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
            </Pressable>
          </View>
        </>
      )}
    </PendingPanel>
  );
}

const styles = StyleSheet.create({
  types: { flexGrow: 0, flexShrink: 1 },
  section: { paddingHorizontal: scaleSize(32), paddingVertical: scaleSize(24) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  days: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(72),
    marginTop: scaleSize(20),
    paddingHorizontal: scaleSize(24),
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  hint: { color: TEXT_COLOR.T_999 },
});

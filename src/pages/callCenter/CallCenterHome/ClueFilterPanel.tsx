/*
 * Lets the user pick clue states from checkbox groups inside a PendingPanel. A choice is merged
 * into the pending filter through `change`, while the caller's value and onConfirm go straight to
 * the panel.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { PendingPanel, type PendingPanelProps } from '@/component/shared/filters/PendingPanel';
import { scaleSize } from '@/core/metrics';
import type { ClueFilter, clueKinds } from '@/services/clueKinds';

interface Props extends PendingPanelProps<ClueFilter> {
  /**
   * Typed after the house filters, but the customer ones are passed too, so both must keep the
   * same shape.
   */
  kinds: (typeof clueKinds)['house']['filters'];
}

/**
 * Sets the order on screen. Each key must exist in `kinds` and in ClueFilter alike.
 */
const order = ['contact', 'myContact', 'state'] as const;

/** The three states that clues are chosen by. */
export const ClueFilterPanel = ({ kinds, ...panel }: Props) => (
  <PendingPanel {...panel} empty={{}} style={styles.panel}>
    {(pending, change) => (
      <ScrollView bounces={false} contentContainerStyle={styles.choices}>
        {order.map((key) => (
          <CheckBox<(typeof kinds)[typeof key]['data'][number], number>
            key={key}
            title={kinds[key].title}
            listData={kinds[key].data}
            fieldNames={{ text: 'name', valueName: 'value' }}
            numberOfLines={2}
            value={pending[key] ?? null}
            hasControlled
            handleChange={(next) => change({ ...pending, [key]: next })}
          />
        ))}
      </ScrollView>
    )}
  </PendingPanel>
);

const styles = StyleSheet.create({
  panel: { height: scaleSize(720) },
  choices: { gap: scaleSize(24), padding: scaleSize(32) },
});

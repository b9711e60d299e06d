import { StyleSheet } from 'react-native';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { scaleSize } from '@/core/metrics';
import { PendingPanel, type PendingPanelProps } from './PendingPanel';

type Key = string | number | boolean;

interface Choices<K> {
  title: string;
  options: readonly { label: string; value: K }[];
  /** Options in a row; four when absent. */
  column?: number;
}

interface OneProps<K extends Key> extends Choices<K>, PendingPanelProps<K | undefined> {
  /** The option that stands for no choice, such as "全部"; without one a second tap frees the chosen option. */
  all?: K;
}

/** The panel of a filter that takes one of several options. */
export const ChoicePanel = <K extends Key>({ title, options, column, all, ...panel }: OneProps<K>) => (
  <PendingPanel {...panel} empty={all}>
    {(pending, change) => (
      <CheckBox<Choices<K>['options'][number], K>
        title={title}
        listData={options}
        column={column}
        value={pending ?? null}
        hasControlled
        handleChange={(next) => change(next ?? all)}
        style={styles.options}
      />
    )}
  </PendingPanel>
);

/** The same for a filter that takes any number of them. */
export const ChoicesPanel = <K extends Key>({
  title,
  options,
  column,
  ...panel
}: Choices<K> & PendingPanelProps<readonly K[]>) => (
  <PendingPanel {...panel} empty={[]}>
    {(pending, change) => (
      <CheckBox<Choices<K>['options'][number], K>
        multiple
        title={title}
        listData={options}
        column={column}
        value={pending}
        hasControlled
        handleChange={change}
        style={styles.options}
      />
    )}
  </PendingPanel>
);

const styles = StyleSheet.create({
  options: { paddingHorizontal: scaleSize(32), paddingTop: scaleSize(36), paddingBottom: scaleSize(32) },
});

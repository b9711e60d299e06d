/*
 * Shows two groups of choices, state and type, inside a panel that holds a pending filter. A
 * choice changes only the pending copy, with the other field carried over by the spread; the
 * panel's props decide what happens on confirming. A field that is not set is shown as null, and
 * the empty filter is an object without fields.
 */
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { PendingPanel, type PendingPanelProps } from '@/component/shared/filters/PendingPanel';
import { scaleSize } from '@/core/metrics';
import type { ContractFilter } from './ContractList';
import type { Option } from './contractLists';

/**
 * The values are the codes that ContractFilter.type holds and that the list sends as
 * appContractType.
 */
const types: Option[] = [
  { label: '全部', value: 1 },
  { label: '变更合同', value: 2 },
];

/** State and type of the contracts to be listed. */
export const ContractFilterPanel = ({
  statuses,
  ...panel
}: PendingPanelProps<ContractFilter> & { statuses: Option[] }) => (
  <PendingPanel {...panel} empty={{}}>
    {(pending, change) => (
      <View style={styles.panel}>
        <CheckBox<Option, number>
          title="合同状态"
          listData={statuses}
          numberOfLines={2}
          value={pending.status ?? null}
          hasControlled
          handleChange={(status) => change({ ...pending, status })}
        />
        <CheckBox<Option, number>
          title="合同类型"
          listData={types}
          value={pending.type ?? null}
          hasControlled
          handleChange={(type) => change({ ...pending, type })}
        />
      </View>
    )}
  </PendingPanel>
);

const styles = StyleSheet.create({ panel: { gap: scaleSize(32), padding: scaleSize(32) } });

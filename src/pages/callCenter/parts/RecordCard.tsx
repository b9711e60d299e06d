/*
 * Lists labelled facts under a title, with room for one more row from the caller, and puts a dash
 * where a text or value is empty.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FactList, FactRow } from '@/component/shared/details/FactRow';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { scaleSize } from '@/core/metrics';

interface Props {
  title?: string;
  /**
   * Labels are used as keys, so they must differ. A numeric 0 is a real amount and is shown as
   * '0', while undefined, null and an empty string become a dash.
   */
  facts: readonly (readonly [label: string, value: ReactNode])[];
  /** A last row that holds more than text. */
  children?: ReactNode;
}

/** What has happened to quotas or money. */
export const RecordCard = ({ title, facts, children }: Props) => (
  <TitledCard title={title || '-'} style={styles.card}>
    <View style={styles.facts}>
      <FactList>
        {facts.map(([label, value]) => (
          <FactRow key={label} label={label} value={value === 0 ? '0' : value || '-'} />
        ))}
        {children}
      </FactList>
    </View>
  </TitledCard>
);

const styles = StyleSheet.create({ card: { marginBottom: scaleSize(16) }, facts: { gap: scaleSize(4) } });

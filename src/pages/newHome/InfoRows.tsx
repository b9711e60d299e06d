import { StyleSheet, View } from 'react-native';
import { InfoRow } from '@/component/shared/details/InfoRow';
import { scaleSize } from '@/core/metrics';

type Row = readonly [label: string, value: string | number | null | undefined, lines?: number];

/** Labels with their values in a card, one below the other; what is false is left out. */
export const InfoRows = ({ rows }: { rows: readonly (Row | false)[] }) => (
  <View style={styles.rows}>
    {rows.map(
      (row, index) =>
        row && <InfoRow key={index} title={[row[0]]} content={[row[1]]} numberofLine={row[2]} style={styles.row} />,
    )}
  </View>
);

const styles = StyleSheet.create({ rows: { marginTop: -scaleSize(24) }, row: { marginLeft: 0 } });

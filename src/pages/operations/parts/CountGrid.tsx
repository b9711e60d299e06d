/*
 * Lays out the five counts of orderKinds and one cell for the children as a table of two rows with
 * three cells each. A count that is null or undefined shows as two dashes, while 0 shows as 0.
 * Without children the sixth cell stays empty but keeps its lines.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { OperationCounts } from '@/services/operationsRecords';
import { orderKinds } from './orderKinds';

interface Props {
  counts: OperationCounts;
  color?: string;
  /** In the cell that is left. */
  children?: ReactNode;
}

/** The five figures of a store or an agent. */
export const CountGrid = ({ counts, color = TEXT_COLOR.TITLE, children }: Props) => (
  <View style={styles.grid}>
    {orderKinds.map(({ name, count }) => (
      <View key={name} style={styles.cell}>
        <Text style={styles.name}>{name}</Text>
        <Text style={[styles.count, { color }]}>{counts[count] ?? '--'}</Text>
      </View>
    ))}
    <View style={styles.cell}>{children}</View>
  </View>
);

/**
 * Shared by the grid and its cells, so that their lines match.
 */
const LINE = { borderColor: LINE_COLOR.LINE_EEEEEE };

/**
 * The grid draws the top and left edges and each cell its right and bottom ones, so no line is
 * drawn twice. A sixth order kind would push the children into a third row and make the grid 84
 * units higher, which rows of fixed height do not allow for.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderTopWidth: pixelRatio(1),
    borderLeftWidth: pixelRatio(1),
    ...LINE,
  },
  cell: {
    width: `${100 / 3}%`,
    height: scaleSize(84),
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: pixelRatio(1),
    borderBottomWidth: pixelRatio(1),
    ...LINE,
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, lineHeight: scaleSize(32), color: TEXT_COLOR.T_999 },
  count: {
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    lineHeight: scaleSize(40),
    fontWeight: FONT_WEIGHT,
    fontVariant: ['tabular-nums'],
  },
});

import type { ReactNode } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  /** Of the first cell and of each other one. */
  widths: readonly number[];
  /** How far the columns have been moved. */
  offset: Animated.Value;
  cells: ReactNode[];
  style?: StyleProp<ViewStyle>;
}

/** The first cell stays, the others move behind it. */
export const TableRow = ({ widths: [first, ...widths], offset, cells: [firstCell, ...cells], style }: Props) => (
  <View style={[styles.row, style]}>
    <View style={[styles.cell, { width: first }]}>{firstCell}</View>
    <View style={styles.window}>
      <Animated.View style={[styles.cells, { transform: [{ translateX: offset }] }]}>
        {cells.map((cell, index) => (
          <View key={index} style={[styles.cell, { width: widths[index] }]}>
            {cell}
          </View>
        ))}
      </Animated.View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    // The browser scrolls up and down, the table sideways.
    ...Platform.select({ web: { touchAction: 'pan-y', userSelect: 'none' } as object, default: {} }),
  },
  window: { flex: 1, overflow: 'hidden' },
  cells: { flex: 1, flexDirection: 'row' },
  cell: { alignItems: 'stretch', justifyContent: 'center' },
});

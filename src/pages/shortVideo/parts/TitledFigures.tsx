/*
 * Shows figures in cells of equal width, each with a title, a value and, where it has moved, a
 * coloured arrow. The trend picks the arrow from a table, and the same entry supplies the word
 * that a screen reader adds after the value.
 */
import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

export interface TitledFigure {
  /**
   * Also the React key of the cell, so titles within one row must differ.
   */
  title: string;
  /** Not yet known, it reads "-". */
  value?: string | number;
  /** How it has moved: 1 up, -1 down. */
  trend?: string | number;
}

interface Props {
  figures: readonly TitledFigure[];
  /** For cells in a row of a list. */
  isSmall?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Keyed by text, so the number 1 and the string "1" find the same arrow. Any other trend, such as
 * 0 or a missing one, finds no entry and draws no arrow.
 */
const marks: Record<string, { icon: typeof ArrowUp; color: string; label: string } | undefined> = {
  1: { icon: ArrowUp, color: '#E64340', label: '上升' },
  '-1': { icon: ArrowDown, color: '#3CB298', label: '下降' },
};

/** Figures side by side, each under its title. */
export const TitledFigures = ({ figures, isSmall = false, style }: Props) => (
  <View style={[styles.row, style]}>
    {figures.map(({ title, value = '-', trend }) => {
      const mark = marks[String(trend)];
      // The label joins title, value and trend word; without a trend the join leaves a space at
      // the end, which trim removes. In a small cell the type of the value picks the font: the
      // number 12 gets size 14, but the string "12" or the "-" gets size 10.
      return (
        <View
          key={title}
          style={styles.cell}
          accessible
          accessibilityLabel={[title, value, mark?.label].join(' ').trim()}
        >
          <Text style={[styles.title, isSmall && styles.smallTitle]} numberOfLines={1}>
            {title}
          </Text>
          <View style={styles.line}>
            <Text
              style={[styles.value, isSmall && (typeof value === 'string' ? styles.word : styles.smallValue)]}
              numberOfLines={1}
              adjustsFontSizeToFit
            >
              {value}
            </Text>
            {mark && <mark.icon size={scaleSize(24)} color={mark.color} strokeWidth={2.5} />}
          </View>
        </View>
      );
    })}
  </View>
);

/**
 * The line height of word is reckoned from size 14 and not from its own 10, which gives the
 * smaller letters a taller line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', gap: scaleSize(10) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  smallTitle: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(2), maxWidth: '100%' },
  value: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  smallValue: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  word: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, lineHeight: TEXT_FONTSIZE.TEXT_14_SIZE * 1.4 },
});

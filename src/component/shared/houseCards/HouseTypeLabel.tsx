/*
 * Shows a list of labels in one of two looks. The strip is a single bordered box whose first label
 * acts as a filled heading, while the chips are separate and coloured by their text. Both keep the
 * given order and leave duplicates in, and labelStyle reaches the strip alone.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  labelList?: readonly string[];
  /** 0: one strip; any other number: separate chips. */
  type?: number;
  /** Of the strip. */
  labelStyle?: StyleProp<ViewStyle>;
}

/** The kinds of business of a customer or a record. */
export function HouseTypeLabel({ labelList = [], type = 0, labelStyle }: Props) {
  return type === 0 ? <Strip labels={labelList} style={labelStyle} /> : <Chips labels={labelList} />;
}

/**
 * Keys are positions because labels may repeat. An empty list still draws the box with its border.
 */
function Strip({ labels, style }: { labels: readonly string[]; style: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.strip, style]}>
      {labels.map((label, index) => {
        // The first label is the heading and the last ends the list, so neither is followed by the
        // mark 、. With four labels it stands after the second and the third; with two labels it
        // does not appear.
        const isBetween = index > 0 && index < labels.length - 1;
        return (
          <View key={index} style={[styles.cell, index === 0 && styles.heading]}>
            <Text style={[styles.text, index === 0 && styles.headingText]}>{`${label} ${isBetween ? '、' : ''}`}</Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Looked up by the exact label text, so a label with other wording takes the colours below. The
 * undefined in the type makes the compiler ask for that fallback.
 */
const chipColors: Record<string, { fill: string; text: string } | undefined> = {
  二手: { fill: BACKGROUND_COLOR.BACKGROUND_E4F1FF, text: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
  租赁: { fill: BACKGROUND_COLOR.BACKGROUND_D5FEF0, text: TEXT_COLOR.TEXT_VVII_COLOR },
};
const otherColors = { fill: BACKGROUND_COLOR.BACKGROUND_FFECE3, text: TEXT_COLOR.TEXT_RED_W_COLOR };

/**
 * Here the first label has no special role, and a label's colour doesn't depend on its position.
 */
function Chips({ labels }: { labels: readonly string[] }) {
  return (
    <View style={styles.chips}>
      {labels.map((label, index) => {
        const { fill, text } = chipColors[label] ?? otherColors;
        return (
          <View key={index} style={[styles.chip, { backgroundColor: fill }]}>
            <Text style={[styles.chipText, { color: text }]}>{label}</Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The hidden overflow clips the heading's square red fill to the rounded corners of the strip.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    borderWidth: 1,
    borderRadius: scaleSize(4),
    borderColor: BACKGROUND_COLOR.BACKGROUND_FF3B30,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    overflow: 'hidden',
  },
  cell: { padding: scaleSize(2), paddingLeft: scaleSize(8) },
  heading: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_FF3B30 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_RED_VI_COLOR },
  headingText: { color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
  chips: { flexDirection: 'row', gap: scaleSize(8) },
  chip: { paddingHorizontal: scaleSize(6), paddingVertical: scaleSize(1), borderRadius: scaleSize(4) },
  chipText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, lineHeight: scaleSize(34) },
});

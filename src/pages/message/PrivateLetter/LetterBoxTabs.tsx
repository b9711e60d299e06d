/*
 * Draws the tabs for the letter boxes, taking names and order from the letterBoxes table. The
 * index counts positions in that table, which the list page uses in the same way to find the box
 * and its filters.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { letterBoxes } from './letterBoxes';

interface Props {
  index: number;
  onChange: (index: number) => void;
}

export const LetterBoxTabs = ({ index, onChange }: Props) => (
  <View style={styles.tabs} accessibilityRole="tablist">
    {letterBoxes.map(({ key, title }, position) => {
      // The shown tab gets no press handler, so tapping it again neither calls onChange nor closes
      // an open filter panel.
      const isShown = position === index;
      return (
        <Pressable
          key={key}
          style={styles.tab}
          onPress={isShown ? undefined : () => onChange(position)}
          accessibilityRole="tab"
          aria-selected={isShown}
        >
          <Text style={[styles.title, isShown && styles.shownTitle]}>{title}</Text>
          {isShown && <View style={styles.mark} />}
        </Pressable>
      );
    })}
  </View>
);

/**
 * The mark sets no left or right, so the tab's alignItems centres it under the title. Its radius
 * is half its height, 3 of 6, which rounds the ends.
 */
const styles = StyleSheet.create({
  tabs: { flex: 1, flexDirection: 'row' },
  tab: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: scaleSize(24) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  shownTitle: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
  mark: {
    position: 'absolute',
    bottom: 0,
    width: scaleSize(64),
    height: scaleSize(6),
    borderRadius: scaleSize(3),
    backgroundColor: TEXT_COLOR.THEME,
  },
});

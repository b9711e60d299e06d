/*
 * Draws a row of tabs that scrolls sideways and marks the current one. It keeps no state: a tap
 * only reports the index, and the mark moves once the parent passes a new `current`.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  /**
   * Finished texts, shown as they are; their order gives the indexes.
   */
  labels: readonly string[];
  /**
   * An index outside `labels` marks no tab.
   */
  current: number;
  /**
   * Also called for a tap on the current tab.
   */
  onChange: (index: number) => void;
}

/** The groups of a gallery, each with how much it holds. */
export function GroupTabs({ labels, current, onChange }: Props) {
  return (
    <SideScroller style={styles.row} contentContainerStyle={styles.tabs}>
      {labels.map((label, index) => (
        <Pressable
          key={index}
          style={[styles.tab, index === current && styles.currentTab]}
          onPress={() => onChange(index)}
          accessibilityRole="tab"
          aria-selected={index === current}
        >
          <Text style={[styles.text, index === current && styles.currentText]}>{label}</Text>
        </Pressable>
      ))}
    </SideScroller>
  );
}

/**
 * The negative margin and the padding are both 32 and cancel out: the row scrolls past its
 * parent's padding, yet the first tab starts in line with the content.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, marginHorizontal: -scaleSize(32) },
  tabs: { gap: scaleSize(16), paddingHorizontal: scaleSize(32) },
  tab: {
    paddingHorizontal: scaleSize(20),
    paddingVertical: scaleSize(10),
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(8),
    borderColor: '#DDDDDD',
    backgroundColor: '#FFFFFF',
  },
  currentTab: { borderColor: TEXT_COLOR.THEME, backgroundColor: '#E4F1FF' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  currentText: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
});

/*
 * Draws a row of equally wide tabs and marks the chosen one with colour and a bar. It keeps no
 * state: a press reports the position, and the mark moves only when the caller passes a new index.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  /**
   * Each text is also the key of its tab, so no two may be the same.
   */
  texts: string[];
  index: number;
  /**
   * Called for a press on the chosen tab as well.
   */
  onChange: (index: number) => void;
}

/** The boards by name, at the bottom of the screen. */
export const BoardTabs = ({ texts, index, onChange }: Props) => (
  <View style={styles.tabs} accessibilityRole="tablist">
    {texts.map((text, position) => {
      const isShown = position === index;
      return (
        <Pressable
          key={text}
          style={styles.tab}
          onPress={() => onChange(position)}
          accessibilityRole="tab"
          aria-selected={isShown}
        >
          <View>
            <Text style={[styles.text, isShown && styles.shown]}>{text}</Text>
            {isShown && <View style={styles.bar} />}
          </View>
        </Pressable>
      );
    })}
  </View>
);

/**
 * The bar lies outside the layout, so marking a tab does not shift its text. It is drawn after the
 * text and thus over it, which is why its colour is mostly transparent.
 */
const styles = StyleSheet.create({
  tabs: { flex: 1, flexDirection: 'row', height: scaleSize(72) },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.T_999 },
  shown: { color: TEXT_COLOR.THEME },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: scaleSize(14),
    borderRadius: scaleSize(7),
    backgroundColor: 'rgba(51,125,224,0.25)',
  },
});

import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  captions: string[];
  index: number;
  onChange: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  captionStyle?: StyleProp<TextStyle>;
  /** Each is as wide as its caption needs, for a narrow place. */
  isFitted?: boolean;
  /** The shown one is dark, where blue would compete with the figures below. */
  isDark?: boolean;
}

/** The captions above a pager, the shown one underlined. */
export const CaptionTabs = ({
  captions,
  index,
  onChange,
  style,
  captionStyle,
  isFitted = false,
  isDark = false,
}: Props) => (
  <View style={[styles.tabs, style]} accessibilityRole="tablist">
    {captions.map((caption, position) => {
      const isShown = position === index;
      return (
        <Pressable
          key={caption}
          style={[styles.tab, isFitted && styles.fitted]}
          onPress={() => onChange(position)}
          accessibilityRole="tab"
          aria-selected={isShown}
        >
          <Text
            style={[
              styles.caption,
              captionStyle,
              isShown && styles.shownCaption,
              isShown && isDark && styles.darkCaption,
            ]}
          >
            {caption}
          </Text>
          <View style={[styles.mark, isShown && styles.shownMark, isShown && isDark && styles.darkMark]} />
        </Pressable>
      );
    })}
  </View>
);

const GAP = scaleSize(8);
const MARK = scaleSize(6);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', height: scaleSize(84) },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: GAP, paddingTop: GAP + MARK },
  fitted: { flexBasis: 'auto' },
  caption: { fontSize: setSpText(28), color: TEXT_COLOR.T_666 },
  shownCaption: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
  darkCaption: { color: TEXT_COLOR.TITLE },
  mark: { width: scaleSize(36), height: MARK, borderRadius: scaleSize(3) },
  shownMark: { backgroundColor: TEXT_COLOR.THEME },
  darkMark: { backgroundColor: '#333333' },
});

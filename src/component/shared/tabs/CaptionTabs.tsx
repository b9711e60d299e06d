/*
 * Draws a row of captions and marks the one at `index`. No state is held here: a press hands its
 * position to `onChange`, and the mark moves once the parent passes that position back as `index`.
 * CaptionedPager does so with one state shared with its pager, so that a tap and a swipe end in
 * the same place.
 */
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  /**
   * They serve as React keys and as the names under which `icons` are looked up, so no two may be
   * alike.
   */
  captions: string[];
  /**
   * Counts from zero; a number outside the captions leaves them all unmarked.
   */
  index: number;
  /**
   * Called for a press on the shown caption, too.
   */
  onChange: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Comes before the styles of the shown caption, so a colour or weight set here holds for the
   * others but not for the shown one.
   */
  captionStyle?: StyleProp<TextStyle>;
  /** Each is as wide as its caption needs, for a narrow place. */
  isFitted?: boolean;
  /** Stand before their captions. */
  icons?: Partial<Record<string, PictureSource>>;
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
  icons = {},
  isDark = false,
}: Props) => (
  <View style={[styles.tabs, style]} accessibilityRole="tablist">
    {captions.map((caption, position) => {
      const isShown = position === index;
      // Undefined where the caption has no icon; then the text stands alone.
      const icon = icons[caption];
      return (
        <Pressable
          key={caption}
          style={[styles.tab, isFitted && styles.fitted]}
          onPress={() => onChange(position)}
          accessibilityRole="tab"
          aria-selected={isShown}
        >
          <View style={styles.head}>
            {icon && (
              <Picture source={icon} style={styles.icon} color={isShown ? TEXT_COLOR.THEME : TEXT_COLOR.T_999} />
            )}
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
          </View>
          <View style={[styles.mark, isShown && styles.shownMark, isShown && isDark && styles.darkMark]} />
        </Pressable>
      );
    })}
  </View>
);

/**
 * GAP and MARK also make up the tab's top padding: 8 + 6 = 14 units above balance the gap and the
 * mark below, which keeps the caption in the middle of the row's height. Change them together with
 * that padding.
 */
const GAP = scaleSize(8);
const MARK = scaleSize(6);

/**
 * The mark takes up its height in all tabs and merely gets its colour in the shown one, so
 * captions don't move when another is chosen. The dark styles are applied last, because they
 * override the blue ones.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', height: scaleSize(84) },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: GAP, paddingTop: GAP + MARK },
  fitted: { flexBasis: 'auto' },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(6) },
  icon: { width: scaleSize(32), height: scaleSize(32) },
  caption: { fontSize: setSpText(28), color: TEXT_COLOR.T_666 },
  shownCaption: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
  darkCaption: { color: TEXT_COLOR.TITLE },
  mark: { width: scaleSize(36), height: MARK, borderRadius: scaleSize(3) },
  shownMark: { backgroundColor: TEXT_COLOR.THEME },
  darkMark: { backgroundColor: '#333333' },
});

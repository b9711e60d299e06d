/*
 * Draws a row of page names as tabs, each with a badge for what is new there. It holds no state:
 * the owner gives the index of the shown page and is told the position of the tapped one.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { UnreadBadge } from '@/component/shared/details/UnreadBadge';
import { Device, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * Needs just these two fields, so richer page entries can be passed as they are.
 */
interface Props {
  pages: { title: string; count: number }[];
  index: number;
  onChange: (index: number) => void;
}

/** Stands in the header: the pages by name, each with what is new there. */
export const PageSwitch = ({ pages, index, onChange }: Props) => (
  <View style={styles.pages} accessibilityRole="tablist">
    {pages.map(({ title, count }, position) => (
      <Pressable
        key={title}
        style={styles.page}
        onPress={() => onChange(position)}
        accessibilityRole="tab"
        accessibilityLabel={count ? `${title}，${count}条待处理` : title}
        aria-selected={position === index}
      >
        <Text style={[styles.title, position === index && styles.shown]}>{title}</Text>
        {count > 0 && <UnreadBadge value={count} containerStyle={styles.badge} />}
      </Pressable>
    ))}
  </View>
);

/**
 * Width of a title of two full-width characters, each about as wide as the font size. A longer
 * title would run under the badge.
 */
const TITLE = TEXT_FONTSIZE.TEXT_18_SIZE * 2;

/**
 * The badge starts at the title's right end, less 8: side padding 32, plus the title's width,
 * minus 8.
 */
const styles = StyleSheet.create({
  pages: { flexDirection: 'row' },
  page: { height: scaleSize(88), justifyContent: 'center', paddingHorizontal: scaleSize(32) },
  title: {
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: Device.isiOS ? '500' : 'bold',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  shown: { color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
  badge: { position: 'absolute', top: scaleSize(6), left: scaleSize(32) + TITLE - scaleSize(8) },
});

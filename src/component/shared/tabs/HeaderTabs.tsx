/*
 * Shows a screen's page names in its header, in one of two layouts. HeaderTabs estimates from the
 * titles' lengths whether they fit: if so, or if `isLarge` is set, LargeTabs draws them, else they
 * go to CaptionTabs in smaller type. Which tab is shown is up to the parent, which gets the
 * pressed position through `onChange` and has to pass it back as `index`. Badges with counts are
 * drawn by LargeTabs.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { UnreadBadge } from '@/component/shared/details/UnreadBadge';
import { Device, scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { CaptionTabs } from './CaptionTabs';

interface HeaderTab {
  /**
   * Also the React key of its tab, so it must differ from the other titles.
   */
  title: string;
  /** What is new there. */
  count?: number;
}

interface Props {
  tabs: readonly HeaderTab[];
  index: number;
  onChange: (index: number) => void;
  /** The shown one grows and is underlined, as on the main page's tabs. */
  isLarge?: boolean;
}

/** Between the header's icons, in layout units. */
const ROOM = 462;
/**
 * Reckoned for one character, whichever it is; a digit or a narrow letter counts as much as a
 * Chinese character.
 */
const LETTER = 36;
/**
 * Room on either side of a title. The tab's padding uses it as well, so the estimate follows when
 * it is changed.
 */
const EDGE = 24;

/**
 * Three titles of two characters need 3 × (72 + 48) = 360 and fit; four need 480 and don't. A sum
 * of exactly 462 still fits. All of this is in layout units, before scaling, and badges add
 * nothing, since they are laid over the title's corner.
 */
const fits = (tabs: readonly HeaderTab[]) =>
  tabs.reduce((width, { title }) => width + title.length * LETTER + 2 * EDGE, 0) <= ROOM;

/**
 * The pages of a screen by name, in its header: `<Page midView={<HeaderTabs … />}>`. Names that would run into the header's
 * icons are set smaller.
 */
export function HeaderTabs(props: Props) {
  const { tabs, index, onChange, isLarge } = props;
  // With `isLarge` the estimate is skipped, so long names stay large.
  if (isLarge || fits(tabs)) return <LargeTabs {...props} />;
  const captions = tabs.map(({ title }) => title);
  return <CaptionTabs captions={captions} index={index} onChange={onChange} isFitted style={styles.spread} />;
}

/**
 * Serves two looks: with `isLarge` the shown title grows and gets a mark, without it just the
 * colour changes.
 */
const LargeTabs = ({ tabs, index, onChange, isLarge = false }: Props) => (
  <View style={styles.tabs} accessibilityRole="tablist">
    {tabs.map(({ title, count = 0 }, position) => {
      const isShown = position === index;
      // The label replaces the texts within for a screen reader, so it has to name the count
      // itself. The badge is tested with `count > 0` because a bare 0 would be rendered as text
      // outside a Text.
      return (
        <Pressable
          key={title}
          style={styles.tab}
          onPress={() => onChange(position)}
          accessibilityRole="tab"
          accessibilityLabel={count ? `${title}，${count}条待处理` : title}
          aria-selected={isShown}
        >
          <View>
            <Text
              style={
                isLarge
                  ? [styles.largeTitle, isShown && styles.shownLargeTitle]
                  : [styles.title, isShown && styles.shown]
              }
            >
              {title}
            </Text>
            {count > 0 && <UnreadBadge value={count} containerStyle={styles.badge} />}
          </View>
          {isLarge && <View style={[styles.mark, isShown && styles.shownMark]} />}
        </Pressable>
      );
    })}
  </View>
);

/**
 * Both large sizes share a line height of 52, so the row keeps its height when a title grows from
 * 32 to 38. The badge starts at the title's right end and is pulled back by 8 to overlap it.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  spread: { alignSelf: 'stretch' },
  tab: { height: scaleSize(88), justifyContent: 'center', alignItems: 'center', paddingHorizontal: scaleSize(EDGE) },
  title: {
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: Device.isiOS ? '500' : 'bold',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  shown: { color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
  largeTitle: { fontSize: setSpText(32), lineHeight: scaleSize(52), color: TEXT_COLOR.T_666 },
  shownLargeTitle: { fontSize: setSpText(38), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  mark: { width: scaleSize(36), height: scaleSize(6), borderRadius: scaleSize(3) },
  shownMark: { backgroundColor: TEXT_COLOR.THEME },
  badge: { position: 'absolute', left: '100%', marginLeft: -scaleSize(8), top: -scaleSize(8) },
});

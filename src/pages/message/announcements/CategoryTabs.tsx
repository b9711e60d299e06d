/*
 * Draws the categories as a strip that scrolls sideways, with a fixed button at its right end that
 * opens or closes the panel of all categories. The selection lives with the owner; this code only
 * keeps track of how far the strip is scrolled. When the selection changes, from a tab or from the
 * panel, the strip moves just enough to have the chosen tab in view.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useEffect, useRef } from 'react';
import { Pressable, type ScrollView, StyleSheet, Text, View } from 'react-native';
import { UnreadBadge } from '@/component/shared/details/UnreadBadge';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { scaleSize, setSpText, windowSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { categoryEnum } from './categories';

interface Props {
  /** Position of the shown category. */
  selected: number;
  /**
   * Asked by category key, whereas `selected` and `onPress` deal in positions; the two differ from
   * the fifth tab on, and even the first has key 1 at position 0.
   */
  unreadCount: (key: number) => number;
  onPress: (position: number) => void;
  isPanelOpen: boolean;
  /** The button at the right end, which shows all categories at once. */
  onMore: () => void;
}

export function CategoryTabs({ selected, unreadCount, onPress, isPanelOpen, onMore }: Props) {
  const scroller = useRef<ScrollView>(null);
  // A ref, because it changes many times during a scroll and nothing drawn depends on it; state
  // would render the strip anew each time.
  const offset = useRef(0);

  // Runs on a change of `selected` alone, so a strip the user has scrolled by hand is not pulled
  // back by other renders.
  useEffect(() => {
    const left = TAB * selected;
    // A tab counts as in sight only when it is whole. In unscaled units, with a window 750 wide
    // and no scrolling, 750 - 88 = 662 are visible: position 3 ends at 656 and stays put, while
    // position 4 ends at 820 and makes the strip scroll to 656.
    const isInSight = left >= offset.current && left + TAB <= offset.current + windowSize().width - MORE;
    if (!isInSight) scroller.current?.scrollTo({ x: left, animated: true });
  }, [selected]);

  // The capital letter matters: JSX would take a lower-case name for a built-in element.
  const More = isPanelOpen ? ChevronUp : ChevronDown;
  return (
    <View style={styles.strip}>
      <SideScroller
        ref={scroller}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.x;
        }}
        scrollEventThrottle={16}
        accessibilityRole="tablist"
      >
        {categoryEnum.map(({ key, string }, position) => (
          <Tab
            key={key}
            text={string}
            unread={unreadCount(key)}
            isSelected={position === selected}
            onPress={() => onPress(position)}
          />
        ))}
      </SideScroller>
      <Pressable
        style={styles.more}
        onPress={onMore}
        accessibilityRole="button"
        accessibilityLabel="全部分类"
        aria-expanded={isPanelOpen}
      >
        <More size={scaleSize(40)} color={TEXT_COLOR.T_666} strokeWidth={1.75} />
      </Pressable>
    </View>
  );
}

interface TabProps {
  text: string;
  /**
   * At 0 there is neither a badge nor a count in the spoken label.
   */
  unread: number;
  isSelected: boolean;
  onPress: () => void;
}

const Tab = ({ text, unread, isSelected, onPress }: TabProps) => (
  <Pressable
    style={styles.tab}
    onPress={onPress}
    accessibilityRole="tab"
    accessibilityLabel={unread > 0 ? `${text}，${unread}条未读` : text}
    aria-selected={isSelected}
  >
    <Text style={[styles.text, isSelected && styles.selectedText]}>{text}</Text>
    {isSelected && (
      <View style={styles.mark}>
        <View style={styles.triangle} />
        <View style={styles.line} />
      </View>
    )}
    {unread > 0 && <UnreadBadge value={unread} containerStyle={styles.badge} />}
  </Pressable>
);

/** Four stand whole beside the button, with their badges. */
const TAB = scaleSize(164);
/**
 * Both the button's width and the part of the window that the strip cannot use; the sight check in
 * `CategoryTabs` relies on the two being equal.
 */
const MORE = scaleSize(88);

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', height: scaleSize(96) },
  tab: { width: TAB, height: '100%', alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: setSpText(28), color: TEXT_COLOR.T_666 },
  selectedText: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
  mark: { position: 'absolute', bottom: 0, alignItems: 'center' },
  triangle: {
    borderLeftWidth: scaleSize(8),
    borderRightWidth: scaleSize(8),
    borderBottomWidth: scaleSize(8),
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: TEXT_COLOR.THEME,
  },
  line: { width: scaleSize(112), height: scaleSize(4), borderRadius: scaleSize(2), backgroundColor: TEXT_COLOR.THEME },
  badge: { position: 'absolute', top: scaleSize(4), right: 0 },
  more: {
    width: MORE,
    alignItems: 'center',
    justifyContent: 'center',
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderColor: BACKGROUND_COLOR.BACKGROUND_VII_COLOR,
  },
});

/*
 * Keeps a strip of tabs in step with a scrolling page: the page's scroll value picks the marked
 * tab, while a tap or a call of `lead` marks one at once and hands its offset to `onLead`, which
 * has to do the scrolling. Until that scroll stops coming nearer to its target, the mark stays
 * where it was put. Whenever the mark moves, the strip scrolls after it.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type Animated, Pressable, type ScrollView, StyleSheet, Text, View } from 'react-native';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { sectionAt } from './sectionPlaces';

export interface SectionPlace {
  tab: string;
  /** The page scrolled so far shows it from its beginning. */
  offset: number;
}

export interface SectionLeader {
  /** As a tap on that tab does. */
  lead: (tab: string) => void;
}

interface Props {
  ref?: Ref<SectionLeader>;
  places: SectionPlace[];
  scrolled: Animated.Value;
  onLead: (offset: number) => void;
}

/** The sections of a page by name: the one being read is marked, a tap leads to one. */
export function SectionTabs({ ref, places, scrolled, onLead }: Props) {
  const [current, setCurrent] = useState(0);
  /** The section that was tapped, and how far the page is still from it. */
  const leading = useRef({ to: 0, distance: -1 });
  const row = useRef<ScrollView>(null);
  const starts = useRef<number[]>([]);

  useEffect(() => {
    const offsets = places.map(({ offset }) => offset);
    const listener = scrolled.addListener(({ value }) => {
      const distance = Math.abs(value - leading.current.to);
      // With a target of 900, values of 300, 700 and 900 give distances of 600, 200 and 0, so the
      // tapped tab keeps its mark. 880 is farther off again and stores -1, which no later distance
      // can undercut until the next tap.
      const isOnTheWay = distance <= leading.current.distance;
      leading.current.distance = isOnTheWay ? distance : -1;
      // The sections passed on the way count for nothing.
      if (!isOnTheWay) setCurrent(sectionAt(offsets, value));
    });
    return () => scrolled.removeListener(listener);
  }, [scrolled, places]);
  useEffect(() => {
    // The tab before the current one goes to the left edge, so that the way back stays in sight;
    // the first tab has none before it and gives 0.
    row.current?.scrollTo({ x: starts.current[current - 1] ?? 0, animated: true });
  }, [current]);

  const lead = (index: number) => {
    setCurrent(index);
    // Set before `onLead`, so that the scroll it starts is judged against the new target; infinity
    // lets the first distance pass.
    leading.current = { to: places[index].offset, distance: Number.POSITIVE_INFINITY };
    onLead(places[index].offset);
  };
  // Made anew at each render, so names are sought in the latest `places`. The call inside reaches
  // the function above, not this method; an unknown name does nothing.
  useImperativeHandle(ref, () => ({
    lead(name) {
      const index = places.findIndex(({ tab }) => tab === name);
      if (index >= 0) lead(index);
    },
  }));

  return (
    <View style={styles.strip}>
      <SideScroller ref={row} contentContainerStyle={styles.tabs}>
        {places.map(({ tab }, index) => (
          <Pressable
            key={tab}
            style={styles.tab}
            hitSlop={4}
            onPress={() => lead(index)}
            onLayout={({ nativeEvent }) => {
              starts.current[index] = nativeEvent.layout.x;
            }}
            accessibilityRole="tab"
            aria-selected={index === current}
          >
            <Text style={[styles.name, index === current && styles.currentName]}>{tab}</Text>
            <View style={[styles.mark, index === current && styles.currentMark]} />
          </Pressable>
        ))}
      </SideScroller>
    </View>
  );
}

/**
 * Stands above the styles because they read it while the module loads.
 */
export const SECTION_TABS = scaleSize(84);

const styles = StyleSheet.create({
  strip: {
    height: SECTION_TABS,
    backgroundColor: '#FFFFFF',
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  tabs: { flexGrow: 1, paddingHorizontal: scaleSize(12) },
  tab: { paddingHorizontal: scaleSize(20), alignItems: 'center', justifyContent: 'center', gap: scaleSize(8) },
  name: { fontSize: setSpText(28), color: TEXT_COLOR.T_666 },
  currentName: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
  mark: { width: scaleSize(36), height: scaleSize(6), borderRadius: scaleSize(3) },
  currentMark: { backgroundColor: TEXT_COLOR.THEME },
});

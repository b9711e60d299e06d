/*
 * Shows a tab for each group of floor plans, and below them the cards of the current group. A tap
 * on a tab first scrolls the cards back to their start, and a timer then changes the group. One
 * index in state decides both the marked tab and the cards. The timer lives in a ref, so that a
 * new tap or the end of the component can stop it.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, type ScrollView, StyleSheet, Text, View } from 'react-native';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { FloorPlanGroup } from '@/services/communityRecords';

/** The cards run back to their start before others take their place. */
const RUN_BACK = 350;
/**
 * The first cards get their pictures soonest: indexes 0 to 3 are high, 4 to 7 normal, and from 8
 * on low.
 */
const priorityOf = (index: number) => (index < 4 ? 'high' : index < 8 ? 'normal' : 'low');

/** The plans of the community's homes, by the number of rooms. */
export function CommunityFloorPlanSection({ houseTypeArr }: { houseTypeArr: FloorPlanGroup[] }) {
  // An index into `houseTypeArr`. If it points at no group, the optional chaining below leaves the
  // strip of cards empty.
  const [current, setCurrent] = useState(0);
  const cards = useRef<ScrollView>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this the timer could still fire after the section is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  // The old group stays in place, its tab still marked, until the timer fires.
  const choose = (index: number) => {
    cards.current?.scrollTo({ x: 0, animated: true });
    // Of two quick taps only the later counts: one on tab 1 and another on tab 2 after 200 ms lead
    // straight to tab 2, 350 ms after the second tap.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setCurrent(index), RUN_BACK);
  };

  return (
    <TitledCard title="户型介绍">
      <SideScroller contentContainerStyle={styles.strip}>
        {houseTypeArr.map(({ title, size }, index) => {
          const isCurrent = index === current;
          return (
            <Pressable
              key={title}
              style={[styles.tab, isCurrent && styles.currentTab]}
              onPress={() => choose(index)}
              accessibilityRole="tab"
              aria-selected={isCurrent}
            >
              <Text style={[styles.tabText, isCurrent && styles.currentText]}>{`${title} (${size})`}</Text>
            </Pressable>
          );
        })}
      </SideScroller>
      <SideScroller ref={cards} bounces={false} contentContainerStyle={styles.strip}>
        {houseTypeArr[current]?.houseTypeImgList?.map(({ img = '', roomType, spuare }, index) => (
          <View key={index} style={styles.card}>
            <HousePicture uri={img} priority={priorityOf(index)} style={styles.picture} />
            <View style={styles.texts}>
              <Text style={styles.layout} numberOfLines={1}>
                {roomType}
              </Text>
              <Text style={styles.area}>{spuare ? `${spuare}m²` : '暂无数据'}</Text>
            </View>
          </View>
        ))}
      </SideScroller>
    </TitledCard>
  );
}

/**
 * `picture` has no rounding of its own, since `card` clips its content to its rounded corners.
 */
const styles = StyleSheet.create({
  strip: { gap: scaleSize(20) },
  tab: {
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(10),
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(8),
    borderColor: LINE_COLOR.LINE_DDDDDD,
  },
  currentTab: { borderColor: TEXT_COLOR.T_337DE0, backgroundColor: BACKGROUND_COLOR.BACKGROUND_E4F1FF },
  tabText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  currentText: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.T_337DE0 },
  card: {
    width: scaleSize(300),
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(16),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    overflow: 'hidden',
  },
  picture: { height: scaleSize(210), borderRadius: 0 },
  texts: { gap: scaleSize(8), padding: scaleSize(20) },
  layout: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  area: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});

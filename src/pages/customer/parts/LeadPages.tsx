/*
 * Switches between a remark and a list of houses, by tapping a tab or by swiping. One index is
 * shared by the tabs and the pager, so either way of switching moves both. The contents are built
 * by the parent, and this component supplies only the frame, the tabs and the padding.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  remark: ReactNode;
  houses: ReactNode;
  /** As high as its place, on a page of its own. */
  fillsPlace?: boolean;
}

/** What is known of a recommended lead: the remark, and the houses of interest. */
export function LeadPages({ remark, houses, fillsPlace = false }: Props) {
  // Starts on the remark. The index is a position both in the tab titles and in the pager's pages,
  // so the two arrays must keep the same order: 0 is 备注 with the remark, 1 is 意向楼盘 with the
  // houses.
  const [index, setIndex] = useState(0);
  return (
    <View style={[styles.pages, fillsPlace ? styles.full : styles.fixed]}>
      <View style={styles.tabs} accessibilityRole="tablist">
        {['备注', '意向楼盘'].map((title, position) => (
          <Pressable
            key={title}
            style={[styles.tab, position === index && styles.shownTab]}
            onPress={() => setIndex(position)}
            accessibilityRole="tab"
            aria-selected={position === index}
          >
            <Text style={[styles.text, position === index && styles.shownText]}>{title}</Text>
          </Pressable>
        ))}
      </View>
      <SwipePager
        index={index}
        onChange={setIndex}
        pages={[
          { key: 'remark', content: <View style={styles.page}>{remark}</View> },
          { key: 'houses', content: <View style={styles.page}>{houses}</View> },
        ]}
      />
    </View>
  );
}

/**
 * The pages use flex: 1 and so take their height from the outer view, which therefore needs one of
 * its own. It is either 480 scaled units or, with fillsPlace, all the room that the parent gives;
 * the latter needs a parent with a bounded height.
 */
const styles = StyleSheet.create({
  pages: { backgroundColor: '#FFFFFF' },
  fixed: { height: scaleSize(480) },
  full: { flex: 1 },
  tabs: { flexDirection: 'row', gap: scaleSize(20), paddingHorizontal: scaleSize(32), paddingTop: scaleSize(24) },
  tab: {
    paddingHorizontal: scaleSize(28),
    paddingVertical: scaleSize(10),
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(8),
    borderColor: LINE_COLOR.LINE_DDDDDD,
  },
  shownTab: { borderColor: '#337DE0', backgroundColor: '#E4F1FF' },
  text: { fontSize: setSpText(26), color: TEXT_COLOR.T_666 },
  shownText: { color: '#337DE0' },
  page: { flex: 1, paddingHorizontal: scaleSize(32), paddingTop: scaleSize(16) },
});

/*
 * Draws the row of video categories, which scrolls sideways beside a fixed HOT label. The bar
 * holds no state: the parent passes the selected place and hears of each press through `onSelect`.
 * The list of names is shared with `useHomeData`, which sends the name at the chosen place to the
 * server, so changing a label or the order also changes what is requested.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** A category's id is its place; the first one stands for what is recommended. */
export const videoCategorizeList = ['为你介绍', '实地看房', '好房介绍', '干货知识', '房产杂谈', '装修设计'];

interface Props {
  selected: number;
  /**
   * Also called for the category that is already selected; `useHomeData` uses that to load its
   * videos again.
   */
  onSelect: (category: number) => void;
  isCare: boolean;
}

export const VideoCategoryBar = memo(function VideoCategoryBar({ selected, onSelect, isCare }: Props) {
  return (
    <View style={styles.bar}>
      <Text style={styles.hot}>HOT</Text>
      <SideScroller bounces={false}>
        {videoCategorizeList.map((name, category) => {
          const isSelected = category === selected;
          return (
            <Pressable
              key={name}
              style={styles.category}
              role="tab"
              aria-selected={isSelected}
              onPress={() => onSelect(category)}
            >
              <Text style={[styles.name, isSelected && styles.selected, isCare && styles.large]}>{name}</Text>
              {isSelected && <View style={styles.mark} />}
            </Pressable>
          );
        })}
      </SideScroller>
    </View>
  );
});

/**
 * Has to stand above `styles`, which reads it as soon as the module loads.
 */
export const CATEGORY_BAR_HEIGHT = scaleSize(96);

/**
 * In the name's style array `large` comes after `selected`, so with large type every name has the
 * same size and the chosen one differs by weight, colour and mark. The mark is positioned
 * absolutely and so doesn't move the name. `flexShrink: 0` keeps the scroller from squeezing the
 * label.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: CATEGORY_BAR_HEIGHT, paddingLeft: scaleSize(24) },
  hot: {
    flexShrink: 0,
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(4),
    borderRadius: scaleSize(8),
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    fontWeight: FONT_WEIGHT,
    color: '#FFFFFF',
    backgroundColor: TEXT_COLOR.TEXT_FF6010_COLOR,
    overflow: 'hidden',
  },
  category: { height: CATEGORY_BAR_HEIGHT, justifyContent: 'center', paddingHorizontal: scaleSize(20) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.SUBTITLE },
  selected: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  large: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE },
  mark: {
    position: 'absolute',
    bottom: scaleSize(14),
    alignSelf: 'center',
    width: scaleSize(36),
    height: scaleSize(6),
    borderRadius: scaleSize(3),
    backgroundColor: TEXT_COLOR.THEME,
  },
});

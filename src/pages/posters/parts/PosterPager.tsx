/*
 * Shows one page per ground in a swipe pager, with a row of round number buttons below. The caller
 * owns the index: a swipe and a tap on a number both go through the same onChange, and pager and
 * numbers follow when the new index comes back. Only the page at that index is rendered with
 * posterRef, so the ref moves along with the choice.
 */
import type { ReactNode, Ref } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props<Ground> {
  /** A poster each. */
  grounds: readonly Ground[];
  /** The poster in sight. */
  index: number;
  /**
   * Gets a place counted from 0, though the buttons show it plus 1: the button "2" reports 1.
   */
  onChange: (index: number) => void;
  /** For the poster in sight, which is the one that is shared. */
  posterRef: Ref<View>;
  /**
   * Has to attach ref to the view that is to be shared. The other pages get undefined, as
   * otherwise several posters would compete for one ref and the last one attached would win.
   */
  renderPoster: (ground: Ground, ref?: Ref<View>) => ReactNode;
}

/** The same poster on several grounds, side by side, with their numbers below. */
export const PosterPager = <Ground,>({ grounds, index, onChange, posterRef, renderPoster }: Props<Ground>) => (
  <View>
    <SwipePager
      fitsPage
      index={index}
      onChange={onChange}
      pages={grounds.map((ground, place) => ({
        key: place,
        content: <View style={styles.page}>{renderPoster(ground, place === index ? posterRef : undefined)}</View>,
      }))}
    />
    <View style={styles.numbers} accessibilityRole="tablist">
      {grounds.map((_, place) => (
        <Pressable
          key={place}
          style={[styles.number, place === index && styles.current]}
          hitSlop={6}
          onPress={() => onChange(place)}
          accessibilityRole="tab"
          aria-selected={place === index}
          accessibilityLabel={`第${place + 1}张海报`}
        >
          <Text style={[styles.text, place === index && styles.currentText]}>{place + 1}</Text>
        </Pressable>
      ))}
    </View>
  </View>
);

/**
 * Width and height alike; half of it as the radius makes the button a circle.
 */
const NUMBER = scaleSize(44);

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: scaleSize(24) },
  numbers: { flexDirection: 'row', justifyContent: 'center', gap: scaleSize(20), paddingVertical: scaleSize(24) },
  number: {
    width: NUMBER,
    height: NUMBER,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: pixelRatio(1),
    borderRadius: NUMBER / 2,
    borderColor: '#DDDDDD',
    backgroundColor: '#FFFFFF',
  },
  current: { borderColor: TEXT_COLOR.THEME, backgroundColor: TEXT_COLOR.THEME },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
  currentText: { color: '#FFFFFF' },
});

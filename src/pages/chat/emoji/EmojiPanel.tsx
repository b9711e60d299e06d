/*
 * Draws a bar of tabs over a scrolling area that holds either the emojis or a grid of sticker
 * tiles, with a delete key floating above it. The chosen tab is the only state. Taps on an emoji
 * or on the delete key go out through the two optional callbacks, so the panel itself edits no
 * text.
 */
import Cat from 'lucide-react-native/icons/cat';
import Dog from 'lucide-react-native/icons/dog';
import Rabbit from 'lucide-react-native/icons/rabbit';
import Smile from 'lucide-react-native/icons/smile';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { scaleSize, windowSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type EmojiEntry, emojis, STICKERS } from './emojis';

interface Props {
  /**
   * Gets the whole entry and not just its character. Without a handler the tap has no effect.
   */
  pressEmoji?: (emoji: EmojiEntry) => void;
  pressDelete?: () => void;
}

/**
 * The position matters: index 0 shows the emojis and each later tab shows the stickers. Names
 * serve as keys, so they must differ.
 */
const TABS = [
  { name: '表情', Icon: Smile },
  { name: '贴纸一', Icon: Cat },
  { name: '贴纸二', Icon: Dog },
  { name: '贴纸三', Icon: Rabbit },
];

/** Stands in the keyboard's place and tells its owner what was tapped. */
export function EmojiPanel({ pressEmoji, pressDelete }: Props) {
  // Lives in the panel, so mounting it anew starts at the emojis again.
  const [currentIndex, setCurrentIndex] = useState(0);
  // The sticky index 0 means the first child of the ScrollView, so the tab bar has to stay first
  // to remain visible. Taps are always passed on, since otherwise the first one could be spent on
  // closing an open keyboard. The delete key lies outside the ScrollView and so does not move with
  // it.
  return (
    <View style={styles.panel}>
      <ScrollView stickyHeaderIndices={[0]} keyboardShouldPersistTaps="always">
        <View style={styles.tabs}>
          {TABS.map(({ name, Icon }, index) => (
            <Pressable
              key={name}
              onPress={() => setCurrentIndex(index)}
              accessibilityRole="tab"
              accessibilityLabel={name}
              aria-selected={index === currentIndex}
              style={styles.tab}
            >
              <Icon size={scaleSize(48)} color={index === currentIndex ? TEXT_COLOR.THEME : TEXT_COLOR.T_999} />
            </Pressable>
          ))}
        </View>
        {currentIndex === 0 ? <Emojis pressEmoji={pressEmoji} /> : <Stickers />}
      </ScrollView>
      <Pressable
        onPress={pressDelete}
        accessibilityRole="button"
        style={({ pressed }) => [styles.delete, pressed && styles.pressed]}
      >
        <Text style={styles.deleteText}>删除</Text>
      </Pressable>
    </View>
  );
}

/**
 * All entries are mounted at once inside the parent's ScrollView, with no recycling of rows.
 */
const Emojis = ({ pressEmoji }: Pick<Props, 'pressEmoji'>) => (
  <View style={styles.emojis}>
    {emojis.map((emoji) => (
      <Pressable
        key={emoji.id}
        onPress={() => pressEmoji?.(emoji)}
        accessibilityRole="button"
        style={({ pressed }) => [styles.emoji, pressed && styles.pressed]}
      >
        <Text style={styles.emojiText}>{emoji.data}</Text>
      </Pressable>
    ))}
  </View>
);

/**
 * The tiles come from a count alone, so the index can serve as key: their order does not change.
 */
const Stickers = () => (
  <View style={styles.stickers}>
    {Array.from({ length: STICKERS }, (_, index) => (
      <View key={index} style={styles.sticker}>
        <Smile size={STICKER * 0.5} color={TEXT_COLOR.T_CCC} strokeWidth={1.5} />
      </View>
    ))}
  </View>
);

/**
 * Both the space between stickers and the padding at the left and top, which the sum below depends
 * on.
 */
const GAP = scaleSize(16);
/**
 * Five tiles in a line need six gaps: four between them and one at each side. Rounding down keeps
 * a fraction from pushing the fifth tile onto the next line: with a width of 390 and a gap of 8,
 * 68.4 becomes 68 and the line takes 388. The window is measured once, when the module loads, so a
 * later change of width does not alter the tiles.
 */
const STICKER = Math.floor((windowSize().width - 6 * GAP) / 5);
/** Lets the last row scroll clear of the delete key. */
const FOOT = scaleSize(110);

/**
 * An emoji takes a ninth of the width, so nine stand in a line, and the aspect ratio makes each
 * cell square. The delete key is 90 high and 20 above the bottom edge, which adds up to the 110 of
 * FOOT; change them together.
 */
const styles = StyleSheet.create({
  panel: { height: scaleSize(468), backgroundColor: BACKGROUND_COLOR.BACKGROUND_EEEEEE },
  tabs: {
    height: scaleSize(96),
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  tab: { width: scaleSize(120), height: scaleSize(80), alignItems: 'center', justifyContent: 'center' },
  emojis: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: FOOT },
  emoji: { width: `${100 / 9}%`, aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  emojiText: { fontSize: scaleSize(32), color: '#000000' },
  stickers: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: GAP,
    paddingLeft: GAP,
    paddingTop: GAP,
    paddingBottom: FOOT,
  },
  sticker: {
    width: STICKER,
    height: STICKER,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  delete: {
    position: 'absolute',
    right: scaleSize(20),
    bottom: scaleSize(20),
    width: scaleSize(100),
    height: scaleSize(90),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)',
  },
  deleteText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_333 },
  pressed: { opacity: 0.5 },
});

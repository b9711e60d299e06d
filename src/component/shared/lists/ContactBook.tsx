/*
 * Shows a book of entries as one flat virtual list, with a header line for each initial, and a
 * strip of initials over its right edge. `contactSections` works out the lines, the titles and
 * where each section starts; the list takes its rows, sticky headers and heights from these.
 * Scrolling sets the marked initial, and a tap on an initial only scrolls, so that the mark
 * follows from the scroll.
 */
import { type ReactElement, useMemo, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { VirtualList } from '@/component/PQComponent/PQBigList/VirtualList';
import type { VirtualListHandle } from '@/component/PQComponent/PQBigList/virtualListProps';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { contactSections, SECTION_HEADER_HEIGHT } from './contactSections';

interface Props<Entry> {
  /** By their initials. */
  book: Record<string, readonly Entry[]>;
  keyOf: (entry: Entry) => string;
  renderEntry: (entry: Entry) => ReactElement;
  /** Of each entry, in layout units. */
  entryHeight: number;
  /** Stands in the place of an empty book. */
  empty: ReactElement | null;
  /** The first initial is marked from the start, not only once the book is scrolled. */
  marksFirst?: boolean;
}

const nothing = () => undefined;

/** A letter scrolled exactly to the top counts as reached. */
const TOLERANCE = 2;

/** People or places under their initials, which at the right edge lead there. */
export function ContactBook<Entry>({ book, keyOf, renderEntry, entryHeight, empty, marksFirst }: Props<Entry>) {
  // A new `book` object rebuilds every line, so callers should keep the same object while its
  // contents stay the same.
  const { titles, lines, starts } = useMemo(() => contactSections(book, entryHeight), [book, entryHeight]);
  // Must agree with the heights on which `starts` counts its offsets, or a tap would land beside
  // its header.
  const heightOf = useMemo(
    () => (index: number) => (lines[index].entry ? entryHeight : SECTION_HEADER_HEIGHT),
    [lines, entryHeight],
  );
  const sticky = useMemo(() => starts.map(({ line }) => line), [starts]);
  // -1 marks no initial, until the first scroll report.
  const [selectedWordIndex, setSelectedWordIndex] = useState(marksFirst ? 0 : -1);
  const list = useRef<VirtualListHandle>(null);

  // Entry keys carry their initial, so the same entry may stand under two of them. For the mark,
  // take sections that start at 0, 200 and 500: a position of 499 gives 500 < 501 and marks the
  // third, while 490 still marks the second. Pulled past the top, -30 counts as 0 and keeps the
  // first marked.
  return (
    <View style={styles.book}>
      <VirtualList
        ref={list}
        rows={lines}
        keyOf={({ title, entry }) => (entry ? `${title}/${keyOf(entry)}` : title)}
        renderRow={({ title, entry }) => (entry ? renderEntry(entry) : <SectionHeader title={title} />)}
        heightOf={heightOf}
        sticky={sticky}
        footer={lines.length ? <View style={styles.end} /> : empty}
        refreshing={false}
        onEndReached={nothing}
        onScroll={(position) =>
          setSelectedWordIndex(starts.findLastIndex(({ offset }) => offset < Math.max(0, position) + TOLERANCE))
        }
      />
      <View style={styles.words}>
        {titles.map((title, index) => (
          <Pressable
            key={title}
            onPress={() => list.current?.scrollToOffset(starts[index].offset)}
            hitSlop={{ left: 12, right: 10 }}
            style={[styles.word, index === selectedWordIndex && styles.selected]}
            accessibilityRole="button"
          >
            <Text style={[styles.wordText, index === selectedWordIndex && styles.selectedText]}>{title}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const SectionHeader = ({ title }: { title: string }) => (
  <View style={styles.header}>
    <Text style={styles.headerText}>{title}</Text>
  </View>
);

const WORD = scaleSize(32);

/**
 * The strip of initials lets touches between its letters through to the list.
 */
const styles = StyleSheet.create({
  book: { flex: 1 },
  header: {
    height: SECTION_HEADER_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  headerText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  end: { height: scaleSize(20) },
  words: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: scaleSize(20),
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  word: { width: WORD, height: WORD, borderRadius: WORD / 2, alignItems: 'center', justifyContent: 'center' },
  selected: { backgroundColor: TEXT_COLOR.THEME },
  wordText: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: TEXT_COLOR.T_999 },
  selectedText: { color: TEXT_COLOR.T_FFF },
});

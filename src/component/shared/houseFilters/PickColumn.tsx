import Check from 'lucide-react-native/icons/check';
import { type ReactNode, useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';

/** What is picked in a column decides what the next one offers. */
export const PickColumns = ({ children }: { children: ReactNode }) => <View style={styles.columns}>{children}</View>;

interface Props<T> {
  items: readonly T[];
  isPicked: (item: T) => boolean;
  onPick: (item: T) => void;
  /** Design units. */
  rowHeight: number;
  /** Design units. The last column has none: it takes the room that is left and ticks what is picked. */
  width?: number;
  /** Chooses between kinds of places, left of the places themselves. */
  isOfKinds?: boolean;
}

/** What is picked when the column appears scrolls into view. */
export function PickColumn<T extends { name: string }>({
  items,
  isPicked,
  onPick,
  rowHeight,
  width,
  isOfKinds,
}: Props<T>) {
  const list = useRef<ScrollView>(null);
  const first = useRef(items.findIndex(isPicked));
  const isLast = width === undefined;

  useEffect(() => {
    if (first.current <= 0) return;
    const timer = setTimeout(() => list.current?.scrollTo({ y: scaleSize(rowHeight) * first.current, animated: true }));
    return () => clearTimeout(timer);
  }, [rowHeight]);

  return (
    <ScrollView
      ref={list}
      style={isLast ? styles.last : [styles.column, isOfKinds && styles.kinds, { width: scaleSize(width) }]}
      bounces={false}
      showsVerticalScrollIndicator={false}
    >
      {items.map((item, position) => {
        const picked = isPicked(item);
        return (
          <Pressable
            key={position}
            style={[styles.row, { height: scaleSize(rowHeight) }, picked && !isLast && styles.pickedRow]}
            onPress={() => onPick(item)}
            accessibilityRole="radio"
            aria-checked={picked}
          >
            <Text style={[styles.text, picked && styles.pickedText]} numberOfLines={1}>
              {item.name}
            </Text>
            {picked && isLast && <Check size={scaleSize(32)} color={TEXT_COLOR.THEME} />}
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  column: { flexGrow: 0, backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  kinds: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR },
  last: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(24),
  },
  pickedRow: { backgroundColor: '#FFFFFF' },
  text: { flexShrink: 1, fontSize: setSpText(26), color: TEXT_COLOR.T_666 },
  pickedText: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
});

import Check from 'lucide-react-native/icons/check';
import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';

interface Props<T> {
  items: readonly T[];
  isPicked: (item: T) => boolean;
  onPick: (item: T) => void;
  /** Design units. */
  rowHeight: number;
  hasTick?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One column of a region panel; what is picked when it appears scrolls into view. */
export function PickColumn<T extends { name: string }>({
  items,
  isPicked,
  onPick,
  rowHeight,
  hasTick,
  style,
}: Props<T>) {
  const list = useRef<ScrollView>(null);
  const first = useRef(items.findIndex(isPicked));

  useEffect(() => {
    if (first.current <= 0) return;
    const timer = setTimeout(() => list.current?.scrollTo({ y: scaleSize(rowHeight) * first.current, animated: true }));
    return () => clearTimeout(timer);
  }, [rowHeight]);

  return (
    <ScrollView ref={list} style={style} bounces={false} showsVerticalScrollIndicator={false}>
      {items.map((item, position) => {
        const picked = isPicked(item);
        return (
          <Pressable
            key={position}
            style={[styles.row, { height: scaleSize(rowHeight) }, picked && !hasTick && styles.pickedRow]}
            onPress={() => onPick(item)}
            accessibilityRole="radio"
            aria-checked={picked}
          >
            <Text style={[styles.text, picked && styles.pickedText]} numberOfLines={1}>
              {item.name}
            </Text>
            {picked && hasTick && <Check size={scaleSize(32)} color={TEXT_COLOR.THEME} />}
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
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

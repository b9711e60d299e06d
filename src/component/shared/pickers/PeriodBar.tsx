import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  presets?: readonly string[];
  /** A preset's position; the one after the last is the custom period. */
  selected: number;
  /** The custom period in force, in one line or two; without one the item reads "自定义". */
  customText?: string;
  isCalendarOpen?: boolean;
  /** Off: days that were chosen elsewhere are shown, and no others can be chosen here. */
  hasCalendar?: boolean;
  onSelect: (index: number) => void;
  /** Adds a cross to the custom period. */
  onClear?: () => void;
  /** Stands at the right end. */
  right?: ReactNode;
}

const PRESETS = ['今日', '本周', '本月'];

/** The periods a screen of figures can show; the last one opens the calendar (`DateRangePanel`) below the bar. */
export function PeriodBar({
  presets = PRESETS,
  selected,
  customText = '',
  isCalendarOpen = false,
  hasCalendar = true,
  onSelect,
  onClear,
  right,
}: Props) {
  const custom = presets.length;
  const hasTwoLines = customText.includes('\n');
  /** Both days in one line need all the room beside a filter. */
  const isCrowded = Boolean(right) && customText !== '' && !hasTwoLines;
  return (
    <View style={styles.bar}>
      {presets.map((text, index) => (
        <Item
          key={text}
          text={text}
          isActive={selected === index && !isCalendarOpen}
          isNarrow={isCrowded}
          onPress={() => onSelect(index)}
        />
      ))}
      {customText === '' && hasCalendar && (
        <Item text="自定义" isActive={selected === custom || isCalendarOpen} onPress={() => onSelect(custom)} />
      )}
      {customText !== '' && (
        <View style={[styles.chip, isCrowded && styles.narrowChip]}>
          <Pressable
            accessibilityRole={hasCalendar ? 'button' : undefined}
            disabled={!hasCalendar}
            style={styles.chipText}
            onPress={() => onSelect(custom)}
          >
            <Text
              numberOfLines={hasTwoLines ? 2 : 1}
              ellipsizeMode="middle"
              style={[styles.days, hasTwoLines && styles.twoLines, isCrowded && styles.smallDays]}
            >
              {customText}
            </Text>
          </Pressable>
          {onClear && (
            <IconButton icon={X} label="清除" size={28} color={TEXT_COLOR.THEME} strokeWidth={2} onPress={onClear} />
          )}
        </View>
      )}
      {right}
    </View>
  );
}

interface ItemProps {
  text: string;
  isActive: boolean;
  isNarrow?: boolean;
  onPress: () => void;
}

function Item({ text, isActive, isNarrow, onPress }: ItemProps) {
  return (
    <Pressable
      accessibilityRole="button"
      aria-selected={isActive}
      style={[styles.item, isNarrow && styles.narrowItem]}
      onPress={onPress}
    >
      <Text style={[styles.text, isActive && styles.active]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(88),
    paddingHorizontal: scaleSize(16),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  item: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: scaleSize(24) },
  narrowItem: { paddingHorizontal: scaleSize(14) },
  text: { fontSize: setSpText(28), color: TEXT_COLOR.SUBTITLE },
  active: { color: TEXT_COLOR.THEME, fontWeight: FONT_WEIGHT },
  chip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(8),
    height: scaleSize(56),
    marginHorizontal: scaleSize(8),
    paddingHorizontal: scaleSize(20),
    borderRadius: scaleSize(28),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR,
  },
  narrowChip: { paddingHorizontal: scaleSize(16) },
  chipText: { flexShrink: 1, height: '100%', justifyContent: 'center' },
  days: { fontSize: setSpText(24), color: TEXT_COLOR.THEME },
  smallDays: { fontSize: setSpText(22) },
  twoLines: { fontSize: setSpText(20), lineHeight: scaleSize(24) },
});

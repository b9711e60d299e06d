/*
 * Draws the filters in force as a side-scrolling row of chips, with an optional reset button that
 * stays beside the scroller. No copy of the filters is kept here: a press hands the whole chip to
 * `onRemove`, and the chip goes only when the caller passes a list without it.
 */
import X from 'lucide-react-native/icons/x';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import type { FilterTag } from '@/core/houseFilters/chips';
import { scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  /**
   * `key` and `id` together must be unique, as they form the React key. Chips of one filter may
   * share `key`: ids 1 and 2 under `area` give `area1` and `area2`.
   */
  chips: FilterTag[];
  onRemove: (chip: FilterTag) => void;
  /**
   * Left out, no reset button is drawn.
   */
  onReset?: () => void;
  /** Within a bar that has its own room and line. */
  isInBar?: boolean;
}

/** Every filter that applies, each with a cross that takes it off. */
export function FilterChips({ chips, onRemove, onReset, isInBar = false }: Props) {
  // With no chips the reset button and the divider go too, so the row takes no room.
  if (!chips.length) return null;
  return (
    <View>
      <View style={styles.row}>
        <SideScroller contentContainerStyle={[styles.chips, isInBar && styles.chipsInBar]}>
          {chips.map((chip) => (
            <Pressable
              key={`${chip.key}${chip.id ?? ''}`}
              style={styles.chip}
              onPress={() => onRemove(chip)}
              hitSlop={4}
              accessibilityRole="button"
              accessibilityLabel={`取消${chip.value}`}
            >
              <Text style={styles.text}>{chip.value}</Text>
              <X size={scaleSize(26)} color={TEXT_COLOR.THEME} strokeWidth={2} />
            </Pressable>
          ))}
        </SideScroller>
        {onReset && (
          <Pressable onPress={onReset} hitSlop={10} accessibilityRole="button">
            <Text style={styles.reset}>重置</Text>
          </Pressable>
        )}
      </View>
      {!isInBar && <DividerLine />}
    </View>
  );
}

/**
 * `chipsInBar` comes after `chips` in the style array, so it overrides the left and vertical
 * padding and keeps the gap and the right padding.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: scaleSize(32), backgroundColor: '#FFFFFF' },
  chips: { gap: scaleSize(16), paddingHorizontal: scaleSize(32), paddingVertical: scaleSize(18) },
  chipsInBar: { paddingLeft: scaleSize(16), paddingVertical: 0 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(8),
    height: scaleSize(52),
    paddingHorizontal: scaleSize(20),
    borderRadius: scaleSize(26),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR,
  },
  text: { fontSize: setSpText(24), color: TEXT_COLOR.THEME },
  reset: { paddingLeft: scaleSize(24), fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
});

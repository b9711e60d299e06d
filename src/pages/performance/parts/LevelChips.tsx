/*
 * Offers the levels of a user as a row of chips and reports the tapped one as a number. The
 * selected level is held by the parent, so a chip lights up once the parent passes the new level
 * back.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import { isSameId } from '@/core/utils/isSameId';
import type { RoleLevelEntry } from '@/services/performanceRecords';
import { LEVEL } from './scope';

interface Props {
  /**
   * The queryType must differ between entries, as it is the key of the chip.
   */
  roleLevel: RoleLevelEntry[];
  selected: number;
  /** The chosen one can be tapped too. */
  onSelect: (level: number) => void;
}

/** Whose figures are shown; there is no choice with a single level. */
export function LevelChips({ roleLevel, selected, onSelect }: Props) {
  // Counts the entries before LEVEL.named is taken out, so two entries of which one is named still
  // give a row, with a single chip.
  if (roleLevel.length < 2) return null;
  // The named level gets no chip. When it is the selected one, no chip need be lit.
  const offered = roleLevel.filter(({ queryType }) => !isCode(queryType, LEVEL.named));
  return (
    <View style={styles.chips}>
      {offered.map(({ queryType, tabName }) => {
        // Compared through isSameId and converted by Number on a tap, so that onSelect gets a
        // number whatever form queryType has.
        const isSelected = isSameId(queryType, selected);
        return (
          <Pressable
            key={queryType}
            style={[styles.chip, isSelected && styles.selected]}
            onPress={() => onSelect(Number(queryType))}
            accessibilityRole="button"
            aria-selected={isSelected}
          >
            <Text style={[styles.text, isSelected && styles.selectedText]}>{tabName}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The chips have a minimum width, so a long tabName widens its chip.
 */
const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    gap: scaleSize(16),
    paddingTop: scaleSize(20),
    paddingBottom: scaleSize(8),
    paddingHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  chip: {
    minWidth: scaleSize(144),
    height: scaleSize(60),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scaleSize(24),
    borderWidth: pixelRatio(1),
    borderColor: '#DDDDDD',
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  selected: { borderColor: '#337DE0', backgroundColor: '#E4F1FF' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  selectedText: { fontWeight: FONT_WEIGHT, color: '#337DE0' },
});

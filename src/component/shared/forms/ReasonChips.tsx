/*
 * Lays out reasons as wrapping chips that can be switched on and off. The parent holds the chosen
 * ids; a tap passes them with the tapped id through `toggled` and reports the resulting list,
 * along with the id itself, to `onChange`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { toggled } from '@/core/utils/toggled';

interface Props<Id> {
  /**
   * Ids must be unique: they serve as React keys, and two reasons with the same id would light up
   * together.
   */
  reasons: readonly { id: Id; name: string }[];
  chosen: readonly Id[];
  /** In the order in which they were chosen. */
  onChange: (chosen: Id[], tapped: Id) => void;
  /** For few that stand side by side in a card. */
  isSmall?: boolean;
}

/** Reasons of which any number can be chosen. */
export const ReasonChips = <Id extends string | number>({ reasons, chosen, onChange, isSmall }: Props<Id>) => (
  <View style={[styles.chips, isSmall && styles.smallChips]}>
    {reasons.map(({ id, name }) => {
      // `includes` compares strictly, so the number 1 does not match the text "1"; `Id` keeps both
      // lists to one type.
      const isChosen = chosen.includes(id);
      return (
        <Pressable
          key={id}
          style={[styles.chip, isSmall && styles.smallChip, isChosen && styles.chosen]}
          onPress={() => onChange(toggled(chosen, id), id)}
          role="checkbox"
          aria-checked={isChosen}
          aria-label={name}
        >
          <Text style={[styles.name, isSmall && styles.smallName, isChosen && styles.chosenName]}>{name}</Text>
        </Pressable>
      );
    })}
  </View>
);

/**
 * The small styles hold just what differs, here gap, side padding and font size, and must follow
 * the base styles in each list to override them.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(20) },
  smallChips: { gap: scaleSize(16) },
  chip: {
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(14),
    borderRadius: scaleSize(10),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  smallChip: { paddingHorizontal: scaleSize(18) },
  chosen: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_333_COLOR },
  smallName: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
  chosenName: { color: TEXT_COLOR.TEXT_337DE0_COLOR },
});

/*
 * Shows the conditions as a list that drops from the top, with a check mark at the selected one.
 * Tapping a row hands its name to onSelect and then closes the panel, without a confirming step.
 * The panel keeps no state: isOpen and selected come from the parent, which has to update them.
 */
import Check from 'lucide-react-native/icons/check';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import type { FilterPanelProps } from '@/component/shared/filters/FilterBar';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props extends FilterPanelProps {
  /**
   * The names must differ, as they are also the keys of the rows. Their count sets the height of
   * the panel: three conditions make 3 * 96 = 288 design units before scaling, which is why a row
   * has the fixed height ROW.
   */
  conditions: string[];
  selected: string;
  onSelect: (condition: string) => void;
}

/** Which business the table is about; a tap applies at once. */
export const ConditionPanel = ({ isOpen, onClose, conditions, selected, onSelect }: Props) => (
  <PQModalBox
    isOpen={isOpen}
    onClosed={onClose}
    position="top"
    entry="top"
    animationDuration={200}
    style={{ height: scaleSize(ROW * conditions.length) }}
    contentView={
      <View>
        {conditions.map((condition) => (
          <Pressable
            key={condition}
            style={styles.row}
            onPress={() => {
              // Runs for the selected condition too, so the parent hears of a tap that changes
              // nothing.
              onSelect(condition);
              onClose();
            }}
            accessibilityRole="button"
            aria-selected={condition === selected}
          >
            <Text style={[styles.text, condition === selected && styles.selected]}>{condition}</Text>
            {condition === selected && <Check size={scaleSize(32)} color={TEXT_COLOR.THEME} />}
          </Pressable>
        ))}
      </View>
    }
  />
);

/** Design units. */
const ROW = 96;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(ROW),
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  selected: { color: TEXT_COLOR.THEME },
});

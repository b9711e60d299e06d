/*
 * Shows the options of sortContentList in a box that drops from the top, with the one in force
 * coloured and ticked. A tap reports the position of the option and then asks the owner to close;
 * whether the panel is open is up to the owner through isOpen.
 */
import Check from 'lucide-react-native/icons/check';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import type { FilterPanelProps } from '@/component/shared/filters/FilterBar';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { sortContentList } from './sortContentList';

interface Props extends FilterPanelProps {
  /**
   * A position in sortContentList, not an orderType: 4 marks the option with orderType 3 and seq
   * 1.
   */
  sortIndex: number;
  /** The option in force can be picked again. */
  onPick: (sortIndex: number) => void;
}

/** The orders that a list of figures can have. */
export const SortPanel = ({ sortIndex, onPick, isOpen, onClose }: Props) => (
  <PQModalBox
    position="top"
    entry="top"
    animationDuration={200}
    swipeToClose={false}
    isOpen={isOpen}
    onClosed={onClose}
    contentView={
      <ScrollView bounces={false}>
        {sortContentList.map(({ name }, index) => {
          const isPicked = index === sortIndex;
          return (
            <Pressable
              key={name}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              onPress={() => {
                // Called even if the row is already picked, so the owner decides whether that
                // means a new load.
                onPick(index);
                // The same callback is also given to the box as onClosed, so it should bear being
                // called again for a panel that is already closed.
                onClose();
              }}
              accessibilityRole="radio"
              aria-checked={isPicked}
            >
              <Text style={[styles.text, isPicked && styles.picked]}>{name}</Text>
              {isPicked && <Check size={scaleSize(36)} color={TEXT_COLOR.THEME} strokeWidth={2} />}
            </Pressable>
          );
        })}
      </ScrollView>
    }
  />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(88),
    paddingHorizontal: scaleSize(32),
  },
  pressed: { opacity: 0.6 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  picked: { color: TEXT_COLOR.THEME },
});

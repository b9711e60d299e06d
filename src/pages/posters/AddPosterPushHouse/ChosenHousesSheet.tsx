/*
 * Shows the chosen houses in a bottom sheet and hands the taps back to its owner. It keeps no copy
 * of the choice, so a row vanishes once the owner passes a shorter list, and 完成 merely closes
 * since nothing is left to apply.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SheetToolbar } from '@/component/PQComponent/SheetToolbar';
import { BottomSheet } from '@/component/shared/overlays/BottomSheet';
import { scaleSize } from '@/core/metrics';
import type { HouseListItem } from '@/services/houseRows';
import { PushHouseRow } from './PushHouseRow';

interface Props {
  isOpen: boolean;
  houses: readonly HouseListItem[];
  /** Counts at once. */
  onToggle: (house: HouseListItem) => void;
  onReset: () => void;
  onClose: () => void;
}

/** The chosen houses together; a tap takes one off. */
export function ChosenHousesSheet({ isOpen, houses, onToggle, onReset, onClose }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet isOpen={isOpen} onClosed={onClose}>
      <SheetToolbar
        title={`已选择${houses.length}套房`}
        left={{ text: '重置', onPress: onReset }}
        right={{ text: '完成', onPress: onClose }}
      />
      <ScrollView style={styles.houses} contentContainerStyle={{ paddingBottom: bottom }}>
        {houses.map((house) => (
          <PushHouseRow key={house.id} house={house} isChosen onPress={() => onToggle(house)} />
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

/**
 * The least height is about one row of 258, so an emptied sheet does not collapse; the greatest
 * shows about three and a half rows (900 / 258 ≈ 3.5) before it scrolls.
 */
const styles = StyleSheet.create({
  houses: { maxHeight: scaleSize(900), minHeight: scaleSize(260) },
});

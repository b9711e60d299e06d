import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet } from '@/component/shared/overlays/BottomSheet';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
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
      <View style={styles.head}>
        <Pressable style={styles.answer} onPress={onReset} accessibilityRole="button">
          <Text style={styles.reset}>重置</Text>
        </Pressable>
        <Text style={styles.title}>{`已选择${houses.length}套房`}</Text>
        <Pressable style={styles.answer} onPress={onClose} accessibilityRole="button">
          <Text style={styles.done}>完成</Text>
        </Pressable>
      </View>
      <ScrollView style={styles.houses} contentContainerStyle={{ paddingBottom: bottom }}>
        {houses.map((house) => (
          <PushHouseRow key={house.id} house={house} isChosen onPress={() => onToggle(house)} />
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(88),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  answer: { height: '100%', justifyContent: 'center', paddingHorizontal: scaleSize(32) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  reset: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.T_999 },
  done: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.THEME },
  houses: { maxHeight: scaleSize(900), minHeight: scaleSize(260) },
});

/*
 * Lists the stores in a modal box and marks the chosen one. It keeps no state: the parent decides
 * through isOpen whether the box shows, and choosing a store only calls onChoose, so the parent
 * also has to close the box if it should go away.
 */
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { MaintenanceStore } from '@/services/maintainerService';

interface Props {
  storeData: MaintenanceStore[];
  selectStoreData?: MaintenanceStore;
  isOpen: boolean;
  onClosed: () => void;
  onChoose: (store: MaintenanceStore) => void;
}

/**
 * Used for both the row style and the height of the box; the two must agree, or the last row is
 * cut off or leaves a gap.
 */
const ROW = 90;
/**
 * Three stores give a box of 270 units; ten give 630, and the rest is reached by scrolling.
 */
const MOST_ROWS = 7;

export const StorePanel = ({ storeData, selectStoreData, isOpen, onClosed, onChoose }: Props) => (
  <PQModalBox
    isOpen={isOpen}
    onClosed={onClosed}
    style={{ height: scaleSize(ROW * Math.min(storeData.length, MOST_ROWS)) }}
    contentView={
      <ScrollView>
        {storeData.map((store) => {
          const isChosen = store.storeId === selectStoreData?.storeId;
          return (
            <Pressable
              key={store.storeId}
              style={styles.row}
              onPress={() => onChoose(store)}
              accessibilityRole="radio"
              aria-checked={isChosen}
            >
              <Text style={[styles.name, isChosen && styles.chosen]} numberOfLines={1}>
                {store.storeName}
              </Text>
            </Pressable>
          );
        })}
      </ScrollView>
    }
  />
);

const styles = StyleSheet.create({
  row: {
    height: scaleSize(ROW),
    justifyContent: 'center',
    marginHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_333 },
  chosen: { color: TEXT_COLOR.THEME },
});

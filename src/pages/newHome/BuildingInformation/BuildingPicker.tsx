/*
 * Shows building names as tiles in a sheet, where one tile at a time can be marked as chosen. It
 * keeps no state: the parent passes the open flag, the names and the chosen index. A tap travels
 * back as an index through `changeType`, and then the sheet asks to be closed.
 */
import Check from 'lucide-react-native/icons/check';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { TitledSheet } from '@/component/shared/overlays/TitledSheet';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  isOpen: boolean;
  onClosed: () => void;
  /** Names. */
  typeArray: readonly string[];
  /**
   * Position in `typeArray`, not an id; a value outside the array, such as -1, leaves all tiles
   * unmarked.
   */
  currentSelectIndex: number;
  changeType: (index: number) => void;
}

/** Offers the buildings of one status. */
export const BuildingPicker = ({ isOpen, onClosed, typeArray, currentSelectIndex, changeType }: Props) => (
  <TitledSheet isOpen={isOpen} title="选择在售楼盘" onClose={onClosed}>
    <ScrollView style={styles.names} contentContainerStyle={styles.grid}>
      {typeArray.map((name, index) => {
        const isChosen = index === currentSelectIndex;
        return (
          <Pressable
            key={index}
            style={[styles.tile, isChosen && styles.chosen]}
            onPress={() => {
              // The choice is reported before the close request. Tapping the tile that is already
              // chosen does both as well, so `changeType` has to cope with an unchanged index.
              changeType(index);
              onClosed();
            }}
            accessibilityRole="radio"
            aria-checked={isChosen}
          >
            <Text style={[styles.name, isChosen && styles.chosenName]} numberOfLines={1}>
              {name}
            </Text>
            {isChosen && <Check size={scaleSize(24)} color={TEXT_COLOR.THEME} style={styles.check} />}
          </Pressable>
        );
      })}
    </ScrollView>
  </TitledSheet>
);

/**
 * Four tiles share a row: 4 × 23% plus 3 gaps of 2.6% is 99.8%. A wider tile or gap would push the
 * fourth onto the next row.
 */
const styles = StyleSheet.create({
  names: { height: scaleSize(416) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '2.6%', rowGap: scaleSize(16), padding: scaleSize(32) },
  tile: {
    width: '23%',
    height: scaleSize(72),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: pixelRatio(2),
    borderRadius: scaleSize(8),
    borderColor: '#FAFAFA',
    backgroundColor: '#FAFAFA',
  },
  chosen: { borderColor: TEXT_COLOR.THEME, backgroundColor: '#FFFFFF' },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  chosenName: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
  check: { position: 'absolute', right: 0, bottom: 0 },
});

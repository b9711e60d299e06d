/*
 * Shows the house kinds as a row of tabs and reports the index of the pressed one. The selection
 * lives with the parent: a press changes nothing here until selectedHouseType comes back with the
 * new value.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * One type parameter ties the options, the selection and the callback together, so a caller with a
 * union of literals gets that union back.
 */
interface Props<Index> {
  hosueTypeEnum: { index: Index; name: string }[];
  selectedHouseType: Index;
  changeHouseType: (index: Index) => void;
}

/** The kinds of houses a map can show, in the place of its title. */
export const MapKindHeader = <Index extends string | number>({
  hosueTypeEnum,
  selectedHouseType,
  changeHouseType,
}: Props<Index>) => (
  <View style={styles.tabs} accessibilityRole="tablist">
    {hosueTypeEnum.map(({ index, name }) => {
      // Compared strictly, so the number 1 would not select a tab whose index is the text '1'.
      const isSelected = index === selectedHouseType;
      return (
        <Pressable
          key={index}
          style={styles.tab}
          onPress={() => changeHouseType(index)}
          accessibilityRole="tab"
          aria-selected={isSelected}
        >
          <Text style={[styles.name, isSelected && styles.selectedName]}>{name}</Text>
          <View style={[styles.underline, isSelected && styles.selectedUnderline]} />
        </Pressable>
      );
    })}
  </View>
);

/**
 * Every tab has an underline, white until it is selected. It is positioned absolutely, so it takes
 * no room in the layout.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', height: '100%' },
  tab: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: scaleSize(28) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.T_666 },
  selectedName: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  underline: {
    position: 'absolute',
    bottom: scaleSize(8),
    width: scaleSize(40),
    height: scaleSize(6),
    borderRadius: scaleSize(3),
    backgroundColor: '#FFFFFF',
  },
  selectedUnderline: { backgroundColor: TEXT_COLOR.THEME },
});

/*
 * Shows place types as a row of chips with one highlighted. The component keeps no state: a press
 * reports the type's code through onChoose, and the highlight moves once the caller passes that
 * code back as current. The chips are built once and then put into either a wrapping box or a
 * sideways scroller.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { PlaceType } from '@/services/houseEstateService';

interface Props {
  types: PlaceType[];
  /** The code of the chosen one. */
  current: string;
  onChoose: (typeCode: string) => void;
  /** Left free at both ends, for a strip as wide as the window. */
  edge?: number;
  /** Below each other instead of scrolling sideways. */
  wraps?: boolean;
}

/**
 * The edge is used as given, without scaleSize, and counts only for the scrolling form.
 */
export function PlaceTypeChips({ types, current, onChoose, edge = 0, wraps = false }: Props) {
  // The code serves as the key, so it has to be unique among the types. If current matches none of
  // them, no chip is highlighted.
  const chips = types.map(({ typeCode, typeName }) => {
    const isChosen = typeCode === current;
    return (
      <Pressable
        key={typeCode}
        style={[styles.chip, isChosen && styles.chosen]}
        onPress={() => onChoose(typeCode)}
        accessibilityRole="tab"
        aria-selected={isChosen}
      >
        <Text style={[styles.text, isChosen && styles.chosenText]}>{typeName}</Text>
      </Pressable>
    );
  });
  if (wraps) return <View style={[styles.chips, styles.wrapping]}>{chips}</View>;
  return (
    <SideScroller style={styles.strip} contentContainerStyle={[styles.chips, { paddingHorizontal: edge }]}>
      {chips}
    </SideScroller>
  );
}

/**
 * A chip's radius of 28 is half its height of 56, which gives the round ends. The strip neither
 * grows nor shrinks, so a column around it can't stretch or squeeze it.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: scaleSize(16) },
  wrapping: { flexDirection: 'row', flexWrap: 'wrap' },
  chip: {
    height: scaleSize(56),
    paddingHorizontal: scaleSize(28),
    justifyContent: 'center',
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(28),
    borderColor: '#DDDDDD',
    backgroundColor: '#FFFFFF',
  },
  chosen: { borderColor: TEXT_COLOR.THEME, backgroundColor: BACKGROUND_COLOR.BACKGROUND_E4F1FF },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  chosenText: { color: TEXT_COLOR.THEME },
});

/*
 * Draws one project as a card with its name, its level and a mark for the choice. It holds no
 * state: the parent says whether the project is chosen and what a press does, so the same row
 * serves the search results and the sheets.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { LevelText } from '../parts/LevelText';
import type { ReportEstate } from '../parts/reportEstate';

interface Props {
  project: ReportEstate;
  isChosen: boolean;
  onPress: () => void;
  onExplain: () => void;
}

/**
 * There are two handlers here: `onPress` belongs to the whole card, `onExplain` to the level text
 * within it. `aria-checked` gives screen readers the state that the mark shows to the eye.
 */
export const EstateRow = ({ project, isChosen, onPress, onExplain }: Props) => (
  <PressableCard style={styles.row} holdsButton onPress={onPress} aria-checked={isChosen}>
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={1}>
        {project.newHouseName}
      </Text>
      <View style={styles.level}>
        <Text style={styles.label}>楼盘等级：</Text>
        <LevelText level={project.newHouseLevel} onExplain={onExplain} />
      </View>
    </View>
    <ChosenMark isChosen={isChosen} />
  </PressableCard>
);

/**
 * `texts` takes the width that the mark leaves, so a long name is cut off instead of pushing the
 * mark out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  texts: { flex: 1, gap: scaleSize(12) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  level: { flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
});

import Building2 from 'lucide-react-native/icons/building-2';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { HighlightedText } from '@/component/shared/details/HighlightedText';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  name: string;
  /** How many people it has, as "(12)". */
  count?: string;
  /** Blue in the name. */
  keyword?: string;
  icon?: PictureSource;
  onPress: () => void;
}

/** A part of the organisation that can be opened. */
export const DepartmentCell = ({ name, count, keyword = '', icon = Building2, onPress }: Props) => (
  <Pressable
    style={({ pressed }) => [styles.department, pressed && styles.pressed]}
    onPress={onPress}
    accessibilityRole="button"
  >
    <Picture source={icon} style={styles.icon} color={TEXT_COLOR.THEME} />
    <HighlightedText text={name} keyword={keyword} numberOfLines={5} style={styles.name}>
      {count}
    </HighlightedText>
    <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.T_CCC} />
  </Pressable>
);

const styles = StyleSheet.create({
  department: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    minHeight: scaleSize(104),
    marginLeft: scaleSize(32),
    paddingRight: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  icon: { width: scaleSize(40), height: scaleSize(40) },
  pressed: { opacity: 0.6 },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});

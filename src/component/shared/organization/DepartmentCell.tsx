import Building2 from 'lucide-react-native/icons/building-2';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, Text } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  name: string;
  onPress: () => void;
}

/** A part of the organisation that can be opened. */
export const DepartmentCell = ({ name, onPress }: Props) => (
  <Pressable
    style={({ pressed }) => [styles.department, pressed && styles.pressed]}
    onPress={onPress}
    accessibilityRole="button"
  >
    <Building2 size={scaleSize(40)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
    <Text style={styles.name} numberOfLines={5}>
      {name}
    </Text>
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
  pressed: { opacity: 0.6 },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});

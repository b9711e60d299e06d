/*
 * Draws one line of a help list: an icon in the theme colour, the title and an arrow at the right
 * edge. The whole row is the button, and its background changes while it is pressed.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * Already scaled, so it must not go through scaleSize again. The row is fixed at this height,
 * border included, and its title therefore keeps to one line.
 */
export const HELP_ROW_HEIGHT = scaleSize(96);

/** A text of the help by its title. */
export const HelpRow = ({ icon, title, onPress }: { icon: PictureSource; title: string; onPress: () => void }) => (
  <Pressable
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={title}
  >
    <Picture source={icon} style={styles.icon} color={TEXT_COLOR.THEME} />
    <Text style={styles.title} numberOfLines={1}>
      {title}
    </Text>
    <Picture source={ChevronRight} style={styles.arrow} color={TEXT_COLOR.TEXT_X_COLOR} />
  </Pressable>
);

/**
 * The title's flex takes the width that both pictures leave, which holds the arrow at the edge and
 * cuts a long title short.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    height: HELP_ROW_HEIGHT,
    marginHorizontal: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  pressed: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  icon: { width: scaleSize(40), height: scaleSize(40) },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
});

import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Device } from '@/core/metrics';
import { FONT_SIZE, FONT_WEIGHT, SPACE, TEXT_COLOR } from './KitThemeConstants';
import { Text, useTextSize } from './Text';

export interface FormTitleProps {
  title?: string;
  /** Shows the red mark. */
  required?: boolean;
  titleStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
}

interface Props extends FormTitleProps {
  /** Lets a long title wrap instead of cutting it. */
  wraps?: boolean;
}

/** The title column of the kit's form rows: six characters wide in all of them, so that their entries align. */
export function FormTitle({ title, required = false, titleStyle, titleTextStyle, wraps = false }: Props) {
  const size = useTextSize(FONT_SIZE.PX_28);
  const room = wraps ? styles.wrapping : { maxWidth: charactersWide(required ? 5 : 6, size) };
  return (
    <View style={[styles.column, { width: charactersWide(6, size) }, titleStyle]}>
      <Text style={[styles.title, room, titleTextStyle]} numberOfLines={wraps ? undefined : 1}>
        {title}
      </Text>
      {required && <Text style={styles.mark}>*</Text>}
    </View>
  );
}

/** Android needs one more point, or it cuts the last character. */
const charactersWide = (count: number, size: number) => count * size + (Device.isAndroid ? 1 : 0);

const styles = StyleSheet.create({
  column: { flexDirection: 'row', marginRight: SPACE[12] },
  title: {
    fontSize: FONT_SIZE.PX_28,
    lineHeight: FONT_SIZE.PX_28 * 1.5,
    color: TEXT_COLOR.TITLE,
    fontWeight: FONT_WEIGHT,
  },
  wrapping: { flexShrink: 1 },
  mark: {
    marginLeft: SPACE[8],
    fontSize: FONT_SIZE.PX_28,
    lineHeight: FONT_SIZE.PX_28 * 1.5,
    color: TEXT_COLOR.DANGER,
  },
});

import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { BORDER_COLOR, FONT_FAMILY } from './KitThemeConstants';

export interface DividerProps {
  /** Stands between two lines; without it there is one line. */
  text?: string;
  textColor?: string;
  /** Design units at each side of the text. */
  textSpace?: number;
  width?: DimensionValue;
  color?: string;
  borderWidth?: number;
  style?: StyleProp<ViewStyle>;
  textViewStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A line across; with a width of 1 and a large border width, an upright one between items of a row. */
export function Divider({
  text = '',
  textColor = '',
  textSpace = 8,
  width = '100%',
  color = BORDER_COLOR.B_EEE,
  borderWidth = 1,
  style,
  textViewStyle,
  textStyle,
}: DividerProps) {
  const line = <View style={[styles.line, { backgroundColor: color, height: pixelRatio(borderWidth) }]} />;
  return (
    <View style={[styles.row, style, Boolean(width) && { width }]}>
      {line}
      {text !== '' && (
        <>
          <View style={[styles.textBox, textViewStyle]}>
            <Text
              style={[
                styles.text,
                textStyle,
                { color: textColor || color },
                textSpace !== 0 && { marginHorizontal: scaleSize(textSpace) },
              ]}
            >
              {text}
            </Text>
          </View>
          {line}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  line: { flex: 1 },
  textBox: { marginHorizontal: scaleSize(8) },
  text: { fontFamily: FONT_FAMILY.REGULAR, fontWeight: '400', fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
});

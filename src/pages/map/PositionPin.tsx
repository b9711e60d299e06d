import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  color?: string;
  /** One character, in the place of the white dot. */
  text?: string;
  /** Design units. */
  height?: number;
}

/** Stands with its tip on a position that is no house. */
export const PositionPin = ({ color = TEXT_COLOR.TEXT_E64340_COLOR, text, height = 56 }: Props) => (
  <View>
    <Svg width={scaleSize((height * 38) / 56)} height={scaleSize(height)} viewBox="0 0 38 56">
      <Path
        d="M19 1C9 1 1 9 1 19c0 13 18 36 18 36s18-23 18-36C37 9 29 1 19 1Z"
        fill={color}
        stroke="#FFFFFF"
        strokeWidth={2}
      />
      {!text && <Circle cx={19} cy={19} r={7} fill="#FFFFFF" />}
    </Svg>
    {text && <Text style={styles.text}>{text}</Text>}
  </View>
);

const styles = StyleSheet.create({
  text: {
    position: 'absolute',
    top: scaleSize(4),
    width: '100%',
    textAlign: 'center',
    fontSize: setSpText(20),
    lineHeight: scaleSize(30),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.T_FFF,
  },
});

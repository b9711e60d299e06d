import { useId, useState } from 'react';
import { Platform, View } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text } from 'react-native-svg';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT } from '@/core/ThemeTokens';

interface Props {
  text: string;
  /** From left to right. */
  colors: readonly [string, string];
  /** Design units. */
  size?: number;
}

/** A drawn text takes no font from the page around it; an iPhone knows its own by no name. */
const FONT = Platform.OS === 'ios' ? undefined : 'sans-serif';

/** One line in the middle of its place, whose colour changes along it. */
export function GradientText({ text, colors: [from, to], size = 24 }: Props) {
  const [width, setWidth] = useState(0);
  const id = useId().replace(/\W/g, '');
  const fontSize = scaleSize(size);
  const height = fontSize * 1.5;
  return (
    <View
      style={{ alignSelf: 'stretch', height }}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      accessible
      accessibilityLabel={text}
    >
      {width > 0 && (
        <Svg width={width} height={height}>
          <Defs>
            <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0">
              <Stop offset="0" stopColor={from} />
              <Stop offset="1" stopColor={to} />
            </LinearGradient>
          </Defs>
          <Text
            x={width / 2}
            y={height / 2 + fontSize * 0.36}
            textAnchor="middle"
            fontSize={fontSize}
            fontFamily={FONT}
            fontWeight={FONT_WEIGHT}
            fill={`url(#${id})`}
          >
            {text}
          </Text>
        </Svg>
      )}
    </View>
  );
}

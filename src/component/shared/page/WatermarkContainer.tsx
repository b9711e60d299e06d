import { createContext, type ReactNode, useContext, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { deviceHeight, deviceWidth } from '@/core/metrics';
import { WATER_STYLE } from '@/core/ThemeTokens';

interface Tiles {
  itemWidth?: number;
  itemHeight?: number;
  /** Degrees, positive clockwise. */
  rotateZ?: number;
  watermarkTextStyle?: StyleProp<TextStyle>;
}

interface Props extends Tiles {
  /** The signed-in user's staff code when not given. Read once: an open screen keeps its text. */
  watermark?: string;
  /** Draws the watermark over the children instead of under them. */
  foreground?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What stands in a marked page, such as a list with a watermark of its own, is marked already. */
const IsMarked = createContext(false);

/** Every view of business data carries the code of the user who opened it. */
export function WatermarkContainer({
  watermark,
  foreground = WATER_STYLE.foreground,
  style,
  children,
  ...tiles
}: Props) {
  const [text] = useState(() => watermark ?? AppStorage.get('userCode'));
  const isMarked = useContext(IsMarked);
  const layer = !isMarked && typeof text === 'string' && text !== '' && <Watermark text={text} {...tiles} />;
  return (
    <View style={[styles.container, style]}>
      {!foreground && layer}
      <IsMarked.Provider value={isMarked || Boolean(layer)}>{children}</IsMarked.Provider>
      {foreground && layer}
    </View>
  );
}

function Watermark({
  text,
  itemWidth = WATER_STYLE.itemWidth,
  itemHeight = WATER_STYLE.itemHeight,
  rotateZ = WATER_STYLE.rotateZ,
  watermarkTextStyle = WATER_STYLE.watermarkTextStyle,
}: Tiles & { text: string }) {
  const count = Math.floor(deviceWidth / itemWidth) * Math.floor(deviceHeight / itemHeight);
  const tile = [styles.tile, { width: itemWidth, height: itemHeight, transform: [{ rotateZ: `${rotateZ}deg` }] }];
  return (
    <View style={styles.layer} aria-hidden>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={tile}>
          <Text selectable={false} style={[styles.text, watermarkTextStyle]}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
  layer: {
    ...StyleSheet.absoluteFillObject,
    overflow: 'hidden',
    pointerEvents: 'none',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignContent: 'center',
  },
  tile: { alignItems: 'center', justifyContent: 'center' },
  text: { color: 'rgba(0,0,0,0.2)', fontSize: 20 },
});

import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Button } from '@/component/PQComponent';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { Caption } from '../DemoPage';

const STEP = 10;

export function CircleDemo() {
  const [rate, setRate] = useState(0);
  return (
    <View>
      <Caption title="基础用法" lines={['类型支持 list、grid两种类型，默认为 grid。']} />
      <View style={styles.row}>
        <Ring rate={rate} />
        <Button type="danger" size="mini" text="减少" onPress={() => setRate(Math.max(rate - STEP, 0))} />
        <Button type="primary" size="mini" text="增加" onPress={() => setRate(Math.min(rate + STEP, 100))} />
      </View>
    </View>
  );
}

/** Filled clockwise up to a percentage, to which it turns in a second. */
function Ring({ rate }: { rate: number }) {
  const degrees = useRef(new Animated.Value(0)).current;
  const [turned, setTurned] = useState(0);

  useEffect(() => {
    const listener = degrees.addListener(({ value }) => setTurned(value));
    return () => degrees.removeListener(listener);
  }, [degrees]);

  useEffect(() => {
    const turn = Animated.timing(degrees, {
      toValue: rate * 3.6,
      duration: 1000,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    turn.start();
    return () => turn.stop();
  }, [degrees, rate]);

  const ring = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: WIDTH, fill: 'none' };
  return (
    <View style={styles.ring}>
      <Svg width={SIZE} height={SIZE} style={styles.upright}>
        <Circle {...ring} stroke="#E4E6EA" />
        {turned > 0 && <Circle {...ring} stroke={TEXT_COLOR.THEME} strokeDasharray={[(turned / 360) * ROUND, ROUND]} />}
      </Svg>
      <Text style={styles.rate}>{`${rate}%`}</Text>
    </View>
  );
}

const SIZE = scaleSize(200);
const WIDTH = scaleSize(10);
const RADIUS = (SIZE - WIDTH) / 2;
const ROUND = 2 * Math.PI * RADIUS;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24), padding: scaleSize(24) },
  ring: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  // A circle's line begins at its right.
  upright: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  rate: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TITLE },
});

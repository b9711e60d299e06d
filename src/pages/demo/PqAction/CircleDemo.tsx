import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent';
import { ProgressRing } from '@/component/shared/media/ProgressRing';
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

  return (
    <View style={styles.ring}>
      <ProgressRing progress={turned / 360} size={SIZE} width={scaleSize(10)} color="#E4E6EA" />
      <Text style={styles.rate}>{`${rate}%`}</Text>
    </View>
  );
}

const SIZE = scaleSize(200);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24), padding: scaleSize(24) },
  ring: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  rate: { position: 'absolute', fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TITLE },
});

/*
 * Shows a rate ring with two buttons that lower and raise its rate in steps. The ring and the text
 * inside it read the same state, so they agree.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent';
import { RateRing } from '@/component/shared/figures/RateRing';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { Caption } from '../DemoPage';

const STEP = 10;

export function CircleDemo() {
  // A percentage kept from 0 to 100 by the handlers: lowering 0 gives max(-10, 0) = 0, and raising
  // 100 gives min(110, 100) = 100.
  const [rate, setRate] = useState(0);
  return (
    <View>
      <Caption title="基础用法" lines={['类型支持 list、grid两种类型，默认为 grid。']} />
      <View style={styles.row}>
        <RateRing rate={rate}>
          <Text style={styles.rate}>{`${rate}%`}</Text>
        </RateRing>
        <Button type="danger" size="mini" text="减少" onPress={() => setRate(Math.max(rate - STEP, 0))} />
        <Button type="primary" size="mini" text="增加" onPress={() => setRate(Math.min(rate + STEP, 100))} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24), padding: scaleSize(24) },
  rate: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TITLE },
});

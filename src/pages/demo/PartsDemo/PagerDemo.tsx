/*
 * Ties a row of caption tabs to a swipe pager over two pages of different heights. Both read and
 * set the same index, so tapping a tab and swiping stay in step.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { deviceWidth, scaleSize } from '@/core/metrics';

const sides = [
  { key: '出租方信息', height: 240 },
  { key: '承租方信息', height: 480 },
];
/**
 * Used as the card's margin on both sides and taken twice from the device width for the pager, so
 * the two must change together.
 */
const INSET = scaleSize(24);

export function PagerDemo() {
  const [index, setIndex] = useState(0);
  return (
    <View style={styles.card}>
      <CaptionTabs captions={sides.map(({ key }) => key)} index={index} onChange={setIndex} />
      <SwipePager
        index={index}
        onChange={setIndex}
        width={deviceWidth - 2 * INSET}
        fitsPage
        pages={sides.map(({ key, height }) => ({
          key,
          content: <Text style={[styles.page, { height: scaleSize(height) }]}>{key}</Text>,
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: INSET, backgroundColor: '#FFFFFF' },
  page: { padding: INSET, backgroundColor: '#EAF2FD' },
});

import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLoad } from '@/core/hooks/useLoad';
import { measured } from '@/core/measured';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ChartItem, ChartOption } from '@/device/chartTypes';

interface Props {
  /** In the format of ECharts. Its functions are handed the figures and use nothing else: they are not compared. */
  option: ChartOption;
  /** In layout points. */
  height: number;
  onTap?: (item: ChartItem) => void;
}

/** A chart, as wide as its place. New figures move it; another `key` draws it anew. */
export function Chart({ option, height, onTap }: Props) {
  const { data: code, status, reload } = useLoad(() => import('@/device/chart'), []);
  const [width, setWidth] = useState(0);

  return (
    <View style={{ height }} onLayout={measured((place) => setWidth(place.width))}>
      {code && width > 0 && <code.ChartView option={option} onTap={onTap} width={width} height={height} />}
      {status === 'failed' && (
        <Pressable onPress={() => void reload()} accessibilityRole="button" style={styles.failed}>
          <Text style={styles.text}>图表加载失败，点击重新加载</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  failed: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
});

/*
 * Draws one line of text above a scroll view. The owner does not pass the state as a prop: it
 * calls `changeToState` on the ref, which sets the key the text is looked up by. A key without a
 * title, such as the initial '', leaves the line blank.
 */
import { useImperativeHandle, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { EDGE_HEIGHT, type EdgeProps, edgeStyles, useEdgeWidth } from './edgeText';

const titles: Record<string, string> = {
  waiting: '下拉刷新数据',
  pulling: '下拉刷新数据',
  pullingEnough: '松开刷新数据',
  pullingCancel: '松开取消刷新',
  refreshing: '数据刷新中',
  rebound: '加载完成',
};

/** Says above a springy scroll view what pulling it down will do. */
function Header({ ref }: EdgeProps) {
  const width = useEdgeWidth();
  const [status, setStatus] = useState('');
  useImperativeHandle(ref, () => ({ changeToState: setStatus }), []);

  return (
    <View style={[edgeStyles.column, styles.header, { width }]}>
      <Text style={edgeStyles.text}>{titles[status] ?? ''}</Text>
    </View>
  );
}

/**
 * Carries the height of the style below as a static, so it can be read without drawing the header;
 * the vertical margins are not counted in it.
 */
export const NormalHeader = Object.assign(Header, { height: EDGE_HEIGHT });

const styles = StyleSheet.create({ header: { height: EDGE_HEIGHT, marginVertical: scaleSize(24) } });

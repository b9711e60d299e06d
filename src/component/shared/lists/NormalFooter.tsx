import { useImperativeHandle, useState } from 'react';
import { Text, View } from 'react-native';
import { EDGE_HEIGHT, type EdgeProps, edgeStyles, useEdgeWidth } from './edgeText';

const titles: Record<string, string> = {
  waiting: '加载更多数据',
  dragging: '加载更多数据',
  draggingEnough: '松开加载更多',
  draggingCancel: '松开取消加载',
  loading: '数据加载中',
  rebound: '数据加载完成',
  allLoaded: '暂无更多数据',
};

export interface LoadingFooterProps extends EdgeProps {
  allLoaded: boolean;
  maxHeight: number;
}

/** Says below a springy scroll view what dragging it up will do, and when there is no more to load. */
function Footer({ ref, allLoaded, maxHeight }: LoadingFooterProps) {
  const width = useEdgeWidth();
  const [status, setStatus] = useState('waiting');
  // Stays when `allLoaded` is turned off, until the next report.
  if (allLoaded && status !== 'allLoaded') setStatus('allLoaded');
  useImperativeHandle(
    ref,
    () => ({
      changeToState(next) {
        if (!allLoaded) setStatus(next);
      },
    }),
    [allLoaded],
  );

  return (
    <View style={[edgeStyles.column, { width, height: maxHeight }]}>
      <Text style={[edgeStyles.text, { lineHeight: maxHeight }]}>{titles[status] ?? ''}</Text>
    </View>
  );
}

export const NormalFooter = Object.assign(Footer, { height: EDGE_HEIGHT });

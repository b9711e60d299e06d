/*
 * Shows a chart as SVG and turns sideways drags into moves of its category window; `useChart` does
 * the drawing and supplies the grip that the drags act on.
 */
import SvgChart, { SVGRenderer } from '@wuba/react-native-echarts/svgChart';
import { use } from 'echarts/core';
import { useMemo, useRef } from 'react';
import { PanResponder, View } from 'react-native';
import { useChart } from './chartEngine';
import type { ChartViewProps } from './chartTypes';

use(SVGRenderer);

const TAP = 6;

/** Drawn by the phone's own vector graphics, so that the page scrolls through it. */
export function ChartView(props: ChartViewProps) {
  const element = useRef(null);
  const grip = useChart(element, props);
  const hasMore = useRef(false);
  // The responder is made once, so it reads this through a ref to follow the latest option.
  hasMore.current = Boolean(props.option.dataZoom);

  const { panHandlers } = useMemo(
    () =>
      PanResponder.create({
        // A drag of 10 across and 4 down is taken; 5 across is too short, and 10 across with 12
        // down is left to the page.
        onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) =>
          hasMore.current && Math.abs(dx) > TAP && Math.abs(dx) > Math.abs(dy),
        onPanResponderGrant: grip.begin,
        onPanResponderMove: (_event, { dx }) => grip.move(dx),
        onPanResponderTerminationRequest: () => false,
      }),
    [grip],
  );
  return (
    <View {...panHandlers}>
      <SvgChart ref={element} style={{ width: props.width, height: props.height }} />
    </View>
  );
}

import SvgChart, { SVGRenderer } from '@wuba/react-native-echarts/svgChart';
import { use } from 'echarts/core';
import { useRef } from 'react';
import { useChart } from './chartEngine';
import type { ChartViewProps } from './chartTypes';

use(SVGRenderer);

/** Drawn by the phone's own vector graphics, so that the page scrolls through it. */
export function ChartView(props: ChartViewProps) {
  const element = useRef(null);
  useChart(element, props);
  return <SvgChart ref={element} style={{ width: props.width, height: props.height }} />;
}

import { use } from 'echarts/core';
import { SVGRenderer } from 'echarts/renderers';
import { useRef } from 'react';
import { useChart } from './chartEngine';
import type { ChartViewProps } from './chartTypes';

use(SVGRenderer);

export function ChartView(props: ChartViewProps) {
  const element = useRef<HTMLDivElement>(null);
  useChart(element, props);
  return <div ref={element} style={{ width: props.width, height: props.height }} />;
}

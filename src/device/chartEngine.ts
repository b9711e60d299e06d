import { BarChart, GaugeChart, LineChart, PieChart, RadarChart } from 'echarts/charts';
import {
  GridComponent,
  LegendPlainComponent,
  RadarComponent,
  TitleComponent,
  TooltipComponent,
} from 'echarts/components';
import { type ECharts, init, use } from 'echarts/core';
import { LabelLayout } from 'echarts/features';
import { type RefObject, useEffect, useRef } from 'react';
import { drawTooltips } from './chartTooltip';
import type { ChartViewProps } from './chartTypes';

// A kind of chart that is new to the app is added here and in chartTypes.ts.
use([BarChart, GaugeChart, LineChart, PieChart, RadarChart]);
use([GridComponent, LegendPlainComponent, RadarComponent, TitleComponent, TooltipComponent, LabelLayout]);
drawTooltips();

/** Draws into an element. New figures move what is drawn to its new place. */
export function useChart(element: RefObject<unknown>, { option, width, height }: ChartViewProps) {
  const chart = useRef<ECharts>(undefined);
  const size = useRef({ width, height });
  size.current = { width, height };

  useEffect(() => {
    const made = init(element.current as HTMLElement, null, { renderer: 'svg', ...size.current });
    chart.current = made;
    return () => made.dispose();
  }, [element]);

  useEffect(() => chart.current?.resize({ width, height }), [width, height]);

  // Screens make the option while they draw: only one that says something else is worth drawing.
  const figures = JSON.stringify(option);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    const tooltip = option.tooltip && { renderMode: 'richText' as const, confine: true, ...option.tooltip };
    chart.current?.setOption({ ...option, tooltip }, { notMerge: true });
  }, [figures]);
}

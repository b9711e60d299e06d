import { BarChart, GaugeChart, LineChart, PieChart, RadarChart, ScatterChart, TreemapChart } from 'echarts/charts';
import {
  DataZoomInsideComponent,
  GridComponent,
  LegendPlainComponent,
  RadarComponent,
  TitleComponent,
  TooltipComponent,
} from 'echarts/components';
import { type ECharts, init, use } from 'echarts/core';
import { LabelLayout } from 'echarts/features';
import { type RefObject, useEffect, useRef } from 'react';
import { listenForTaps } from './chartTaps';
import { drawTooltips, noteTooltip } from './chartTooltip';
import type { ChartOption, ChartViewProps } from './chartTypes';
import { windowGrip, windowOf } from './chartWindow';

// A kind of chart that is new to the app is added here and in chartTypes.ts.
use([BarChart, GaugeChart, LineChart, PieChart, RadarChart, ScatterChart, TreemapChart]);
use([DataZoomInsideComponent, GridComponent, LegendPlainComponent, RadarComponent, TitleComponent, TooltipComponent]);
use([LabelLayout]);
drawTooltips();

/** Draws into an element. New figures move what is drawn to its new place. Returns what moves its categories. */
export function useChart(element: RefObject<unknown>, { option, onTap, width, height }: ChartViewProps) {
  const chart = useRef<ECharts>(undefined);
  const redraw = useRef<(option: ChartOption) => void>(undefined);
  const size = useRef({ width, height });
  size.current = { width, height };
  const tap = useRef(onTap);
  tap.current = onTap;

  useEffect(() => {
    const made = init(element.current as HTMLElement, null, { renderer: 'svg', ...size.current });
    chart.current = made;
    redraw.current = drawerOf(made);
    listenForTaps(made, (item) => tap.current?.(item));
    return () => made.dispose();
  }, [element]);

  useEffect(() => chart.current?.resize({ width, height }), [width, height]);

  // Screens make the option while they draw: only one that says something else is worth drawing.
  const figures = JSON.stringify(option);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => redraw.current?.(option), [figures]);

  return useRef(windowGrip(() => chart.current)).current;
}

/** What the user looks at stays while the chart has the same categories: those in view, and the tooltip. */
function drawerOf(chart: ECharts) {
  const tooltip = noteTooltip(chart);
  let categories = '';

  return (option: ChartOption) => {
    const before = categories;
    categories = JSON.stringify(option.xAxis && 'data' in option.xAxis ? option.xAxis.data : []);
    const isSame = before === categories;
    const seen = isSame ? windowOf(chart) : undefined;
    const showAgain = tooltip.takeAway();
    chart.setOption(
      {
        ...option,
        tooltip: option.tooltip && { renderMode: 'richText', confine: true, ...option.tooltip },
        // The library's own zoom would take upright movements away from the page.
        dataZoom: option.dataZoom && { ...option.dataZoom, ...seen, disabled: true },
      },
      { notMerge: true },
    );
    if (isSame) showAgain();
  };
}

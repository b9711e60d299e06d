import type {
  BarSeriesOption,
  GaugeSeriesOption,
  LineSeriesOption,
  PieSeriesOption,
  RadarSeriesOption,
  ScatterSeriesOption,
  TreemapSeriesOption,
} from 'echarts/charts';
import type {
  GridComponentOption,
  LegendComponentOption,
  RadarComponentOption,
  TitleComponentOption,
  TooltipComponentOption,
} from 'echarts/components';
import type { ComposeOption } from 'echarts/core';

export type ChartOption = ComposeOption<
  | BarSeriesOption
  | GaugeSeriesOption
  | LineSeriesOption
  | PieSeriesOption
  | RadarSeriesOption
  | ScatterSeriesOption
  | TreemapSeriesOption
  | GridComponentOption
  | LegendComponentOption
  | RadarComponentOption
  | TitleComponentOption
> & {
  tooltip?: TooltipComponentOption;
  /** The categories in view at first; drawn sideways, the chart shows the others. */
  dataZoom?: { type: 'inside'; startValue: number; endValue: number };
};

export interface ChartItem {
  /** Its place among the categories, slices or blocks. */
  index: number;
  name: string;
}

export interface ChartViewProps {
  option: ChartOption;
  /** Anywhere above or below a category counts as that category. */
  onTap?: (item: ChartItem) => void;
  width: number;
  height: number;
}

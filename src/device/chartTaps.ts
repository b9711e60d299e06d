import type { ECharts } from 'echarts/core';
import type { ChartItem } from './chartTypes';

/** Tells which item of a chart is tapped. Bars are narrow, so all of a category's column belongs to it. */
export function listenForTaps(chart: ECharts, onTap: (item: ChartItem) => void) {
  const hasAxes = () => (chart.getOption().xAxis as unknown[] | undefined)?.length;

  chart.getZr().on('click', ({ offsetX, offsetY }) => {
    const place = [offsetX, offsetY];
    if (!hasAxes() || !chart.containPixel('grid', place)) return;
    const [index] = chart.convertFromPixel({ gridIndex: 0 }, place);
    const [{ data }] = chart.getOption().xAxis as { data: (string | { value: string })[] }[];
    const category = data[index];
    if (category !== undefined) onTap({ index, name: typeof category === 'object' ? category.value : category });
  });

  chart.on('click', ({ name, dataIndex, seriesType }) => {
    if (hasAxes()) return;
    // Before the blocks of a treemap stands the whole they are parts of.
    onTap({ name, index: seriesType === 'treemap' ? dataIndex - 1 : dataIndex });
  });
}

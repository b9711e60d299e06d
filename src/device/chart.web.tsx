/*
 * Shows a chart in a `div` and reports pointer drags to its grip as the distance from where the
 * pointer went down. The drag handlers are attached only when the option has `dataZoom`, so other
 * charts ignore drags.
 */
import { use } from 'echarts/core';
import { SVGRenderer } from 'echarts/renderers';
import { type PointerEvent, useRef } from 'react';
import { useChart } from './chartEngine';
import type { ChartViewProps } from './chartTypes';

use(SVGRenderer);

export function ChartView(props: ChartViewProps) {
  const element = useRef<HTMLDivElement>(null);
  const grip = useChart(element, props);
  const from = useRef<number>(undefined);

  const onPointerDown = ({ clientX }: PointerEvent) => {
    from.current = clientX;
    grip.begin();
  };
  const onPointerMove = ({ clientX, buttons }: PointerEvent) => {
    // A mouse also moves with no button held, and its release outside the element may go unheard
    // here; `buttons` is 0 then, so the chart stays put.
    if (from.current !== undefined && buttons) grip.move(clientX - from.current);
  };
  const onPointerEnd = () => {
    from.current = undefined;
  };
  const { option, width, height } = props;
  return (
    <div
      ref={element}
      // The browser scrolls the page up and down; sideways it leaves the finger to the chart.
      style={{ width, height, touchAction: option.dataZoom && 'pan-y' }}
      onPointerDown={option.dataZoom && onPointerDown}
      onPointerMove={option.dataZoom && onPointerMove}
      onPointerUp={onPointerEnd}
      onPointerCancel={onPointerEnd}
    />
  );
}

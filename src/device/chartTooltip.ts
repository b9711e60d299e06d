import type { ECharts } from 'echarts/core';
import TooltipRichContent from 'echarts/lib/component/tooltip/TooltipRichContent.js';
import { looks } from './chartText';

const SLIDE = { duration: 200 };

/**
 * Phones have no HTML to show a tooltip in, so the chart draws it everywhere: no text can become markup. The library's
 * drawn tooltips know no looks but their own and jump from point to point; here they learn both.
 */
export function drawTooltips() {
  const { setContent, moveTo } = TooltipRichContent.prototype;

  TooltipRichContent.prototype.setContent = function (text, styles, ...rest) {
    const before = this._show ? this.el : undefined;
    Object.assign(styles.richTextStyles, looks);
    setContent.call(this, text, styles, ...rest);
    this.slidesFrom = before && { x: before.x, y: before.y };
  };

  TooltipRichContent.prototype.moveTo = function (x, y) {
    const from = this.slidesFrom;
    moveTo.call(this, x, y);
    const { el } = this;
    if (!el) return;
    const place = { x: el.x, y: el.y };
    this.slidesFrom = place;
    if (from) el.attr(from).animateTo(place, SLIDE);
  };
}

/** Where the user has asked for the figures of a category. The library loses the tooltip when it draws anew. */
export function noteTooltip(chart: ECharts) {
  let place: { x: number; y: number } | undefined;
  chart.on('showTip', (shown) => {
    const { x, y } = shown as { x?: number; y?: number };
    place = x === undefined || y === undefined ? undefined : { x, y };
  });
  chart.on('hideTip', () => {
    place = undefined;
  });

  return {
    /** Returns what brings it back. */
    takeAway() {
      const before = place;
      if (before) chart.dispatchAction({ type: 'hideTip' });
      return () => before && chart.dispatchAction({ type: 'updateAxisPointer', ...before });
    },
  };
}

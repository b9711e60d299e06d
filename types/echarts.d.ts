/**
 * Types the members of ECharts' rich-text tooltip for an import by its inner path; `el` may be
 * missing, so check it before moving the text.
 */
declare module 'echarts/lib/component/tooltip/TooltipRichContent.js' {
  interface Place {
    x: number;
    y: number;
  }

  interface DrawnText extends Place {
    attr(place: Place): DrawnText;
    animateTo(place: Place, options: { duration: number }): void;
  }

  export default class TooltipRichContent {
    el?: DrawnText;
    _show: boolean;
    /** Where it stood last. */
    slidesFrom?: Place;
    setContent(text: string, styles: { richTextStyles: object }, ...rest: unknown[]): void;
    moveTo(x: number, y: number): void;
  }
}

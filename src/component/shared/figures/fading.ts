/** The colour of a chart's area, from one at its top down to another, which may be reached before the foot. */
export const fading = (from: string, to: string, reached = 1) => ({
  type: 'linear' as const,
  x: 0,
  y: 0,
  x2: 0,
  y2: 1,
  colorStops: [
    { offset: 0, color: from },
    { offset: reached, color: to },
  ],
});

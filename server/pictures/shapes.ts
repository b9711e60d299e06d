/** Pictures are drawn on a sheet of this size and cut to what is asked for. */
export const WIDTH = 1280;
export const HEIGHT = 960;

/**
 * Only rx is written; SVG uses it for ry too, so the corners are round.
 */
export const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

export const circle = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const ellipse = (x: number, y: number, radiusX: number, radiusY: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${radiusX}" ry="${radiusY}" fill="${fill}"/>`;

export const shape = (points: string, fill: string) => `<path d="${points}" fill="${fill}"/>`;

export const line = (points: string, stroke: string, width: number) =>
  `<path d="${points}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * y is the baseline, not the middle, so callers add a little to centre a label. The content goes
 * into the markup as it is and has to be valid XML text already.
 */
export const text = (x: number, y: number, size: number, fill: string, content: string, anchor = 'middle') =>
  `<text x="${x}" y="${y}" font-family="Noto Sans CJK SC, PingFang SC, Microsoft YaHei, sans-serif" font-size="${size}" fill="${fill}" text-anchor="${anchor}">${content}</text>`;

/**
 * The opacity applies to the group as a whole, so parts that overlap do not show through each
 * other.
 */
export const faded = (opacity: number, ...parts: string[]) => `<g opacity="${opacity}">${parts.join('')}</g>`;

export const moved = (x: number, y: number, ...parts: string[]) =>
  `<g transform="translate(${x} ${y})">${parts.join('')}</g>`;

/**
 * A point at x ends up at 1280 - x, so 76 becomes 1204 and the drawing stays on the sheet.
 */
export const mirrored = (...parts: string[]) =>
  `<g transform="translate(${WIDTH} 0) scale(-1 1)">${parts.join('')}</g>`;

/**
 * Indexes start at 0, and a count of 0 gives an empty string.
 */
export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/** From pale to dark: a colour of one hue with its light and its shade. */
export const tones = ([hue, saturation, lightness]: readonly number[]) => ({
  light: `hsl(${hue},${saturation}%,${Math.min(96, lightness + 9)}%)`,
  plain: `hsl(${hue},${saturation}%,${lightness}%)`,
  dark: `hsl(${hue},${saturation}%,${lightness - 9}%)`,
});

/**
 * Derived from `tones`, so a new shade there becomes part of the type by itself.
 */
export type Tones = ReturnType<typeof tones>;

/*
 * Draws a text's QR code as an SVG of unit squares, scaled up by the view box.
 */
import { create } from 'qrcode';
import { rect, WIDTH } from './shapes';

/** A square QR code of the text. */
export function drawCode(text: string) {
  const { data, size } = create(text).modules;
  // Modules come row by row: with size 21, index 43 is column 1, row 2. Adding 2 leaves the white
  // margin.
  const dots = [...data]
    .map((dark, index) => (dark ? rect((index % size) + 2, Math.floor(index / size) + 2, 1, 1, '#222222') : ''))
    .join('');
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${WIDTH}" viewBox="0 0 ${size + 4} ${size + 4}" shape-rendering="crispEdges">${rect(0, 0, size + 4, size + 4, '#FFFFFF')}${dots}</svg>`,
  );
}

/*
 * Counts the copies of the watermark's text. Hidden elements are included because the layer is
 * `aria-hidden`.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { deviceWidth } from '@/core/metrics';
import { WatermarkContainer } from './WatermarkContainer';

test('the staff code covers a page from edge to edge', () => {
  render(<WatermarkContainer watermark="20481" />);
  const tiles = screen.getAllByText('20481', { includeHiddenElements: true });
  // The tile's width is read two parents above the text, so a wrapper added between them would
  // break this.
  const { width } = StyleSheet.flatten(tiles[0].parent?.parent?.props.style);
  const inRow = Math.floor(deviceWidth / width);
  expect(tiles.length % inRow).toBe(0);
  // The strip left over must be narrower than one unit per tile: with 7 in a row, less than 7.
  expect(deviceWidth - inRow * width).toBeLessThan(inRow);
});

test('a list with a watermark of its own adds none to that of its page', () => {
  const count = () => screen.getAllByText('20481', { includeHiddenElements: true }).length;
  render(<WatermarkContainer watermark="20481" />);
  const alone = count();
  screen.rerender(
    <WatermarkContainer watermark="20481">
      <WatermarkContainer watermark="20481" />
    </WatermarkContainer>,
  );
  expect(count()).toBe(alone);
});

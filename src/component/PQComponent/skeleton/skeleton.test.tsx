/*
 * Checks the skeletons by rendering SkeletonScreen and counting blocks, then looks at which input
 * stays live and at the widths of an article's lines. The expected numbers follow from the shapes,
 * so adding or removing a block in a tested shape means changing them too.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { SkeletonScreen, type SkeletonType } from './SkeletonScreen';

/**
 * Lines and boxes carry this id but areas do not, so layout changes leave the count alone. The
 * query returns an empty array when nothing is drawn.
 */
const blocks = () => screen.queryAllByTestId('skeleton-block');
const unknown = 'CompanylisT' as SkeletonType;

test.each<[string, React.ComponentProps<typeof SkeletonScreen>, number]>([
  ['no shape', {}, 0],
  ['an unknown name', { _Type: unknown }, 0],
  ['5 slim rows', { _Type: 'companyList' }, 5],
  ['10 rows of another shape whose name differs in case', { _Type: 'CompanyList' }, 50],
  ['no rows when none are asked for', { _Type: 'list', listNum: 0 }, 0],
  ['a fixed count whatever is asked for', { _Type: 'materialList', listNum: 6 }, 15],
  ['rows with two small bars', { _Type: 'renderCustomerList', listNum: 1 }, 8],
  ['rows without them', { _Type: 'renderCustomerList', listNum: 1, isShowButton: false }, 6],
  ['a page of pieces', { _Type: 'details' }, 1 + 2 + 3 * 2 + 5 * 3],
  ['pieces as counted', { _Type: 'details', titleNum: 2, fenceNum: 4, messageNum: 0 }, 1 + 4 + 8],
  ['as many people in a page as a list would have', { _Type: 'businessCardDetail', listNum: 3 }, 3 * 3 + 13 + 2],
  ['boards', { _Type: 'renderDataBoard', nums: 3 }, 3 * 12],
])('draws %s', (_name, inputs, count) => {
  render(<SkeletonScreen {...inputs} />);
  expect(blocks()).toHaveLength(count);
});

test('only the number of boards follows its input', () => {
  const { rerender } = render(<SkeletonScreen _Type="renderDataBoard" nums={1} />);
  // The board shape stays, giving 2 * 12 blocks; a list would draw 30.
  rerender(<SkeletonScreen _Type="list" nums={2} />);
  expect(blocks()).toHaveLength(24);
});

test('the lines of an article end like written text', () => {
  render(<SkeletonScreen _Type="articleDetail" messageNum={0} />);
  const widths = blocks().map((block) => StyleSheet.flatten(block.props.style).width);
  const lines = widths.slice(-8);
  const short = lines.map((width) => Math.round((lines[0] - width) / scaleSize(100)));
  expect(short).toEqual([0, 0, 1, 2, 4, 0, 3, 0]);
});

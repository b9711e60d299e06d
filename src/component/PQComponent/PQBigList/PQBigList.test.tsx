/*
 * Renders `PQBigList` and checks it from two sides: through the props it hands to `FlatList`, such
 * as the offsets and the end handler, and through the texts on the screen. `show` does the
 * rendering for each test, with three rows in the idle state unless told otherwise.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { RefreshState } from '@/core/paging/RefreshState';
import { PQBigList, type PQBigListProps } from './PQBigList';

/**
 * Returning the props of the inner `FlatList` lets a test call its handlers and `getItemLayout`
 * directly, without scrolling.
 */
function show(props: Partial<PQBigListProps<string>>) {
  render(
    <PQBigList
      data={['a', 'b', 'c']}
      keyExtractor={(row, index) => `${row}${index}`}
      renderItem={(row, index, section) => <Text>{`${section}:${index}:${row}`}</Text>}
      itemHeight={100}
      refreshState={RefreshState.Idle}
      {...props}
    />,
  );
  return screen.UNSAFE_getByType(FlatList).props;
}

// One run for each entry of `RefreshState`. The screen hears of the end in all of them, but the
// next page is asked for only from `Idle`, so a running, failed or finished list does not load
// again.
test.each(Object.entries(RefreshState))('at the end of a list in the state %s', (name, refreshState) => {
  const onFooterRefresh = jest.fn();
  const onEndReached = jest.fn();
  show({ refreshState, onFooterRefresh, onEndReached }).onEndReached();
  expect(onEndReached).toHaveBeenCalledTimes(1);
  expect(onFooterRefresh).toHaveBeenCalledTimes(name === 'Idle' ? 1 : 0);
});

test('rows lie below the header, their section headers and the rows before them', () => {
  const { getItemLayout, data, stickyHeaderIndices } = show({
    sections: [['a', 'b'], ['c']],
    // The first row of a section is 180 high and the others 148, so a wrong index within the
    // section shows up in the offsets.
    itemHeight: (_section, index) => (index === 0 ? 180 : 148),
    renderHeader: () => <Text>头部</Text>,
    headerHeight: 50,
    renderSectionHeader: (section) => <Text>{`第${section}组`}</Text>,
    sectionHeaderHeight: 32,
  });
  const tops = data.map((_row: unknown, index: number) => getItemLayout(data, index).offset);
  // The list header takes 50, so the first section header lies at 50, its rows at 50 + 32 = 82 and
  // 82 + 180 = 262, the second section header at 262 + 148 = 410 and its row at 410 + 32 = 442.
  expect(tops).toEqual([50, 82, 262, 410, 442]);
  // React Native counts the header among them.
  expect(stickyHeaderIndices).toEqual([1, 4]);
  // The pattern leaves out the list header, which has neither sign. The row index starts at 0
  // again in the second section.
  expect(screen.getAllByText(/组|:/).map((text) => text.props.children)).toEqual([
    '第0组',
    '0:0:a',
    '0:1:b',
    '第1组',
    '1:0:c',
  ]);
});

test('columns are filled line by line', () => {
  const { data } = show({ data: ['a', 'b', 'c', 'd'], numColumns: 3 });
  // Four rows in three columns make two lines, and `d`, alone in the second, keeps its index 3
  // from the whole list.
  expect(data).toHaveLength(2);
  expect(screen.getByText('0:3:d')).toBeTruthy();
});

test('a failed list loads again on a tap: the page that failed, or all when there are no rows', () => {
  const onHeaderRefresh = jest.fn();
  const onFooterRefresh = jest.fn();
  const failed = { refreshState: RefreshState.Failure, onHeaderRefresh, onFooterRefresh };
  show(failed);
  fireEvent.press(screen.getByText('加载失败，点击重新加载'));
  expect([onHeaderRefresh, onFooterRefresh].map((call) => call.mock.calls.length)).toEqual([0, 1]);
  screen.unmount();
  show({ ...failed, data: [] });
  fireEvent.press(screen.getByText('加载失败，点击重新加载'));
  // The mocks are shared by both lists: the 1 for the footer is still from the first, the 1 for
  // the header from the second.
  expect([onHeaderRefresh, onFooterRefresh].map((call) => call.mock.calls.length)).toEqual([1, 1]);
});

test('a list whose last row was taken out says that it is empty', () => {
  show({ data: [], refreshState: RefreshState.NoMoreData });
  screen.getByText('空空如也，暂无数据');
});

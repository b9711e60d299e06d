/*
 * Checks which props of an empty state can change after it appears, how its height is reckoned,
 * and how a long search word is cut.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { EmptyStates } from './EmptyStates';
import { NothingFound } from './NothingFound';

const height = () => StyleSheet.flatten(screen.root.props.style).height;

// The type stays `noNews` through every rerender, so its text returns at the end; an empty string
// still replaces it.
test('what it shows is settled when it appears, but for its text', () => {
  render(<EmptyStates Type="noNews" />);
  screen.getByText('暂无收到消息通知');
  screen.rerender(<EmptyStates Type="emptyData" StatesText="暂无动态" />);
  screen.getByText('暂无动态');
  screen.rerender(<EmptyStates Type="emptyData" StatesText="" />);
  screen.getByText('');
  screen.rerender(<EmptyStates Type="emptyData" />);
  screen.getByText('暂无收到消息通知');
});

// Each case unmounts first, since a rerender would keep the earlier height.
test('the tab bar comes off its height, which a style does not change', () => {
  render(<EmptyStates Type="emptyData" _Height={600} style={{ height: 10 }} />);
  expect(height()).toBe(600 - scaleSize(200));
  screen.unmount();
  render(<EmptyStates Type="emptyData" _Height={600} TabBar />);
  expect(height()).toBe(600 - scaleSize(66) - scaleSize(200));
  screen.unmount();
  render(<EmptyStates Type="emptyData" _Height={600} _Flex style={{ height: 10 }} />);
  expect(height()).toBe(10);
});

// Six characters are cut to five and dots; five stay whole.
test.each([
  ['星湖国际花园', '星湖国际花...'],
  ['星湖国际花', '星湖国际花'],
])('a search for %s names %s', (word, shown) => {
  render(<NothingFound keyword={word} />);
  screen.getByText(`抱歉，没有找到“${shown}”相关信息`);
});

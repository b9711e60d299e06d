/*
 * Checks the pull logic at three levels: the bare state machine with a recorded list of reports,
 * the header and footer driven through their refs, and the whole scroll view under a simulated
 * finger.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import type { EdgeHandle } from './edgeText';
import { NormalFooter } from './NormalFooter';
import { NormalHeader } from './NormalHeader';
import { SpringScrollView } from './SpringScrollView';
import { springEdge } from './springEdge';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('letting go acts only when enough has been pulled, once until it has ended', () => {
  const reported: string[] = [];
  // Hides the testing library's `act` within this test; here it is what the edge does when let go.
  const act = jest.fn();
  const edge = springEdge(() => ({
    statuses: { drawn: 'pulling', enough: 'pullingEnough', cancel: 'pullingCancel', busy: 'refreshing' },
    height: 44,
    report: (status) => reported.push(status),
    // Arrives at once, so 'waiting' is reported within the same call instead of after an
    // animation.
    settle: (_distance, onArrival) => onArrival?.(),
    act,
  }));
  // With a height of 44, 10 is only drawn, 50 is enough, and 30 counts as a cancel because enough
  // had been reached before.
  for (const distance of [10, 50, 30]) edge.move(distance);
  edge.release();
  expect(reported).toEqual(['pulling', 'pullingEnough', 'pullingCancel', 'waiting']);
  expect(act).not.toHaveBeenCalled();

  reported.length = 0;
  edge.move(50);
  edge.release();
  expect(edge.isBusy()).toBe(true);
  edge.end();
  // The first call has already left the busy phase, so this one returns early and adds no second
  // 'rebound'.
  edge.end();
  expect(reported).toEqual(['pullingEnough', 'refreshing', 'rebound', 'waiting']);
  expect(act).toHaveBeenCalledTimes(1);
});

test('the header says nothing until it is told something', () => {
  const header = createRef<EdgeHandle>();
  render(<NormalHeader ref={header} />);
  screen.getByText('');
  act(() => header.current?.changeToState('pullingEnough'));
  screen.getByText('松开刷新数据');
});

test('a footer whose list is complete follows no report until the next one after that', () => {
  const footer = createRef<EdgeHandle>();
  const draw = (allLoaded: boolean) => <NormalFooter ref={footer} allLoaded={allLoaded} maxHeight={44} />;
  const report = (status: string) => act(() => footer.current?.changeToState(status));
  render(draw(false));
  screen.getByText('加载更多数据');
  screen.rerender(draw(true));
  report('draggingEnough');
  screen.getByText('暂无更多数据');
  // Drawing the footer anew does not bring the old text back; only the report that follows does.
  screen.rerender(draw(false));
  screen.getByText('暂无更多数据');
  report('draggingEnough');
  screen.getByText('松开加载更多');
});

test('on a phone a finger pulls the springy view down', () => {
  const onRefresh = jest.fn();
  render(
    <SpringScrollView refreshHeader={NormalHeader} onRefresh={onRefresh}>
      <Text>看板</Text>
    </SpringScrollView>,
  );
  const finger = (state: State, absoluteY: number) => ({ state, absoluteX: 100, absoluteY });
  act(() =>
    fireGestureHandler(getByGestureTestId('pull'), [
      finger(State.BEGAN, 100),
      finger(State.ACTIVE, 120),
      finger(State.ACTIVE, 400),
      finger(State.END, 400),
    ]),
  );
  // The mock never calls `endRefresh`, so the view stays busy and the header still shows its
  // refreshing text.
  expect(onRefresh).toHaveBeenCalledTimes(1);
  screen.getByText('数据刷新中');
});

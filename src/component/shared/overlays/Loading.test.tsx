import { act, render } from '@testing-library/react-native';
import { OverlayHost } from '@/component/PQComponent/overlay/OverlayHost';
import { overlayStore } from '@/component/PQComponent/overlay/overlays';
import { events } from '@/core/events';
import { NavigationService, type StackNavigation } from '@/core/NavigationService';
import { Loading } from './Loading';

const marks = () => overlayStore.read().length;
const show = (key: string) => {
  const state = { index: 0, routes: [{ key, name: 'CourseDetail' }] };
  NavigationService.navigation = { getState: () => state } as StackNavigation;
  events.emit('ScreenChanged', 'CourseDetail');
};
const passTime = () => act(() => jest.advanceTimersByTimeAsync(10));

beforeEach(() => jest.useFakeTimers());

test('the mark ends with the screen that waits, whose late answer leaves that of the next one', async () => {
  render(<OverlayHost />);
  let answer = () => {};
  show('chooser');
  act(() => {
    void Loading.during(new Promise<void>((resolve) => (answer = resolve)));
    show('form');
  });
  await passTime();
  act(() => show('form'));
  expect(marks()).toBe(1);
  act(() => show('list'));
  expect(marks()).toBe(0);

  act(() => Loading.show());
  answer();
  await passTime();
  expect(marks()).toBe(1);
  act(Loading.hidden);
  expect(marks()).toBe(0);
});

import { act, render } from '@testing-library/react-native';
import { OverlayHost } from '@/component/PQComponent/overlay/OverlayHost';
import { overlayStore } from '@/component/PQComponent/overlay/overlays';
import { events } from '@/core/events';
import { NavigationService, type StackNavigation } from '@/core/NavigationService';
import { Loading } from './Loading';

const marks = () => overlayStore.read().length;
const show = (key: string) =>
  act(() => {
    const state = { index: 0, routes: [{ key, name: 'CourseDetail' }] };
    NavigationService.navigation = { getState: () => state } as StackNavigation;
    events.emit('ScreenChanged', 'CourseDetail');
  });

test('the mark ends with the screen that waits, whose late answer leaves that of the next one', async () => {
  render(<OverlayHost />);
  let answer = () => {};
  show('first');
  await act(async () => void Loading.during(new Promise<void>((resolve) => (answer = resolve))));
  show('first');
  expect(marks()).toBe(1);
  show('second');
  expect(marks()).toBe(0);

  act(() => Loading.show());
  await act(async () => answer());
  expect(marks()).toBe(1);
  act(Loading.hidden);
  expect(marks()).toBe(0);
});

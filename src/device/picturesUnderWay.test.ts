/*
 * Plays the waiting on faked time. The pictures under way are shared by the whole module, so one
 * counts until it arrives or its hook unmounts.
 */
import { renderHook } from '@testing-library/react-native';
import { pictureArrived, picturesDrawn, usePictureUnderWay } from './picturesUnderWay';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('who wants all pictures drawn waits for each that is under way, and at most three seconds', async () => {
  const drawn = jest.fn();
  const later = async () => {
    await jest.advanceTimersByTimeAsync(100);
    return drawn.mock.calls.length;
  };
  renderHook(() => usePictureUnderWay('poster'));
  const portrait = renderHook(() => usePictureUnderWay('portrait'));
  void picturesDrawn().then(drawn);
  pictureArrived('poster');
  expect(await later()).toBe(0);
  portrait.unmount();
  expect(await later()).toBe(1);

  renderHook(() => usePictureUnderWay('never there'));
  void picturesDrawn().then(drawn);
  // With the 100 of the next `later` this makes 2900, still short of 3000; the one after reaches
  // it.
  await jest.advanceTimersByTimeAsync(2800);
  expect(await later()).toBe(1);
  expect(await later()).toBe(2);
});

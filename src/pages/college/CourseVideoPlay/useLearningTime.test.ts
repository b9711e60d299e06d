/*
 * Drives useLearningTime as a player would and checks the seconds that reach the platform call.
 * The hook and the report queue behind it are real; only the network check, the call and the clock
 * are replaced. The queue lives in its module and outlasts a test, so a report left unsent would
 * turn up in the next one.
 */
import { renderHook } from '@testing-library/react-native';
import { AppStorage } from '@/core/AppStorage';
import { checkNetwork } from '@/core/http/networkReturn';
import { collegeApi } from '@/services/collegeService';
import { useLearningTime } from './useLearningTime';

jest.mock('@/core/http/networkReturn', () => ({ checkNetwork: jest.fn() }));

const sent = jest.spyOn(collegeApi, 'getBrowseAdd');
const reports = () => sent.mock.calls.map(([{ learnDuration }]) => learnDuration);
/**
 * Moves the faked Date.now as well and lets pending promises settle, which the asynchronous
 * sending needs.
 */
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

beforeEach(() => {
  jest.useFakeTimers();
  // Resetting also drops one-time answers that an earlier test left unused.
  sent.mockReset().mockResolvedValue(undefined);
});

function watch(courseId?: string) {
  const { result, unmount } = renderHook(() => useLearningTime(courseId));
  const { onRunningChange, onPlayingChange } = result.current;
  return {
    run: onRunningChange,
    play() {
      onPlayingChange(true);
      onRunningChange(true);
    },
    // Running ends before playing does: the first call adds the last stretch to the sum, the
    // second reports it.
    pause() {
      onRunningChange(false);
      onPlayingChange(false);
    },
    leave: unmount,
  };
}

// The second report is 10 seconds before the wait plus 5 after it; the 60 seconds of waiting don't
// count.
test('each second in which the film runs counts once, whatever comes between', async () => {
  const film = watch('1');
  film.play();
  await pass(30);
  film.pause();
  await pass(20);
  film.play();
  await pass(10);
  film.run(false);
  await pass(60);
  film.run(true);
  await pass(5);
  film.leave();
  expect(reports()).toEqual([30, 15]);
});

test.each([
  [true, [30, 30]],
  [false, [30]],
])(
  'a lost report goes out again, unchanged, at once if the network is there (%p) or before the next one',
  async (isReached, first) => {
    jest.mocked(checkNetwork).mockResolvedValueOnce(isReached);
    const film = watch('1');
    sent.mockRejectedValueOnce({ name: 'AxiosError' });
    film.play();
    await pass(30);
    film.pause();
    await pass(1);
    expect(reports()).toEqual(first);
    film.play();
    await pass(10);
    film.pause();
    await pass(1);
    expect(reports()).toEqual([30, 30, 10]);
    // Leaving after a pause adds no report, as the sum is already back at zero.
    film.leave();
    expect(reports()).toHaveLength(3);
  },
);

test('what was lost is not told in the name of whoever signs in next, and a film without a course tells nothing', async () => {
  AppStorage.save('Id', 'first');
  const film = watch('1');
  sent.mockRejectedValueOnce({ name: 'AxiosError' });
  film.play();
  await pass(30);
  film.leave();
  await pass(1);
  // The 30 seconds still queued belong to the first user, so they are dropped before the 7 are
  // sent.
  AppStorage.save('Id', 'second');
  const other = watch('2');
  other.play();
  await pass(7);
  other.leave();
  await pass(1);
  const unknown = watch();
  unknown.play();
  await pass(7);
  unknown.leave();
  expect(reports()).toEqual([30, 7]);
});

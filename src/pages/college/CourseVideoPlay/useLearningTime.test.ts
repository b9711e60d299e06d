import { renderHook } from '@testing-library/react-native';
import { AppStorage } from '@/core/AppStorage';
import { collegeApi } from '@/services/collegeService';
import { useLearningTime } from './useLearningTime';

const sent = jest.spyOn(collegeApi, 'getBrowseAdd');
const reports = () => sent.mock.calls.map(([{ learnDuration }]) => learnDuration);
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

beforeEach(() => {
  jest.useFakeTimers();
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
    pause() {
      onRunningChange(false);
      onPlayingChange(false);
    },
    leave: unmount,
  };
}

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

test('a report whose answer was lost goes out again, unchanged, before the next one', async () => {
  const film = watch('1');
  sent.mockRejectedValueOnce({ name: 'AxiosError' });
  for (const seconds of [30, 10]) {
    film.play();
    await pass(seconds);
    film.pause();
    await pass(1);
  }
  expect(reports()).toEqual([30, 30, 10]);
  film.leave();
  expect(reports()).toHaveLength(3);
});

test('what was lost is not told in the name of whoever signs in next, and a film without a course tells nothing', async () => {
  AppStorage.save('Id', 'first');
  const film = watch('1');
  sent.mockRejectedValueOnce({ name: 'AxiosError' });
  film.play();
  await pass(30);
  film.leave();
  await pass(1);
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

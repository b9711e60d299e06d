import { act, renderHook } from '@testing-library/react-native';
import { thisDay } from '@/component/shared/pickers/period';
import { useDays } from './useDays';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with mock.
 */
let mockComeBack: () => void;
jest.mock('@/device/foreground', () => ({
  onForeground(listener: () => void) {
    mockComeBack = listener;
    return () => {};
  },
}));

test('who comes back after midnight sees the new day, and the chosen days as they were', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 31, 23, 50) });
  const { result } = renderHook(() => useDays());
  const comeBackAt = (at: Date) => {
    jest.setSystemTime(at);
    act(() => mockComeBack());
  };
  act(() => result.current.choose(thisDay));
  const { period } = result.current;
  comeBackAt(new Date(2026, 11, 31, 23, 59));
  // The same object, not just an equal one, since a new period makes screens load again.
  expect(result.current.period).toBe(period);
  comeBackAt(new Date(2027, 0, 1, 8));
  expect(result.current.days).toEqual(['2027-01-01', '2027-01-01']);

  // A range with one day is expected to fill both ends.
  act(() => result.current.choose({ ...thisDay, range: ['2026-12-05'] }));
  comeBackAt(new Date(2027, 0, 2, 8));
  expect(result.current.days).toEqual(['2026-12-05', '2026-12-05']);
});

/*
 * Runs the launch page on fake timers for two stored roles and checks where it leads, that it goes
 * there once, and that isFirst is stored.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AppStorage } from '@/core/AppStorage';
import { NavigationService, type StackNavigation } from '@/core/NavigationService';
import { appStore } from '@/store/appStore';
import LaunchPage from './LaunchPage';

test.each([
  ['040', 'RootPage'],
  ['410', 'Login'],
])('after four seconds a stored session of the role %s leads to %s, once', (role, next) => {
  jest.useFakeTimers();
  const reset = jest.fn();
  NavigationService.navigation = { reset } as unknown as StackNavigation;
  AppStorage.save('Token', 'token');
  AppStorage.save('RoleNum', role);
  render(
    <Provider store={appStore}>
      <LaunchPage />
    </Provider>,
  );
  const pass = (seconds: number) => {
    // Each second gets its own act, because the next timeout is set only by the effect after a
    // render; a single jump of 3000 ms would fire just the first.
    for (let second = 0; second < seconds; second += 1) act(() => jest.advanceTimersByTime(1000));
  };
  pass(3);
  expect(screen.getByText('跳过 0')).toBeTruthy();
  expect(reset).not.toHaveBeenCalled();
  // The fourth second ends the countdown; the two after it would bring a second reset to light.
  pass(3);
  expect(reset.mock.calls).toEqual([[next]]);
  expect(AppStorage.get('isFirst')).toBe('N');
  jest.useRealTimers();
});

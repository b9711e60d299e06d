/*
 * Draws a child that throws inside BrokenScreen twice, before and after the Agree flag is stored,
 * and checks the text of the fallback and the calls to the reporting service.
 */
import { render, screen } from '@testing-library/react-native';
import { AppStorage } from '@/core/AppStorage';
import { systemApi } from '@/services/systemService';
import { BrokenScreen } from './BrokenScreen';

function Crash(): never {
  throw new TypeError('x is not a function');
}

test('a screen that throws while it is drawn gives way to the way back, and its error is reported once the user has agreed', () => {
  const isDevelopment = __DEV__;
  Object.assign(globalThis, { __DEV__: false });
  jest.spyOn(console, 'error').mockReturnValue();
  const report = jest.spyOn(systemApi, 'ddJSExceptionHandler').mockResolvedValue(undefined);

  const crash = () =>
    render(
      <BrokenScreen onClose={jest.fn()}>
        <Crash />
      </BrokenScreen>,
    );

  crash();
  expect(screen.getByText('返回')).toBeTruthy();
  expect(report).not.toHaveBeenCalled();

  // The same crash went unreported before this flag was stored, so the single call counted below
  // belongs to the second render.
  AppStorage.save('Agree', true);
  crash();
  expect(report).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(report.mock.lastCall)).toContain('x is not a function');
  Object.assign(globalThis, { __DEV__: isDevelopment });
});

import { render, screen } from '@testing-library/react-native';
import { systemApi } from '@/services/systemService';
import { BrokenScreen } from './BrokenScreen';

function Crash(): never {
  throw new TypeError('x is not a function');
}

test('a screen that throws while it is drawn gives way to the way back, and its error is reported', () => {
  const isDevelopment = __DEV__;
  Object.assign(globalThis, { __DEV__: false });
  jest.spyOn(console, 'error').mockReturnValue();
  const report = jest.spyOn(systemApi, 'ddJSExceptionHandler').mockResolvedValue(undefined);

  render(
    <BrokenScreen onClose={jest.fn()}>
      <Crash />
    </BrokenScreen>,
  );

  expect(screen.getByText('返回')).toBeTruthy();
  expect(report).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(report.mock.lastCall)).toContain('x is not a function');
  Object.assign(globalThis, { __DEV__: isDevelopment });
});

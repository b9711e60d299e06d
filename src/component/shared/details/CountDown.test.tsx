/*
 * Renders the count-down under fake timers with the clock set to noon on 9 May 2026, then compares
 * the joined text of its pieces.
 */
import { act, render, screen } from '@testing-library/react-native';
import { CountDown } from './CountDown';

// Months count from zero here, so 4 is May.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 9, 12, 0, 0) }));
afterEach(() => jest.useRealTimers());

/**
 * Takes the text that directly opens a children list in the rendered JSON, so nested views add
 * nothing themselves.
 */
const shownText = () =>
  [screen.toJSON()]
    .flat()
    .flatMap((row) => JSON.stringify(row).match(/(?<="children":\[")[^"]+/g) ?? [])
    .join('');

// In the last row 366 days remain; a year counts as 365.25 days, which leaves 18 hours.
test.each([
  ['2026-05-11 15:04:05', true, '02天03:04:05:'],
  ['2026/05/10 12:00:00', true, '01天00:00:00:'],
  ['2026-05-09 12:05:00', false, '05:00:'],
  ['2027-05-10 12:00:00', true, '01年00天18:00:00:'],
])('the time left until %s, with empty units %p, reads %s', (date, isShowNil, text) => {
  render(<CountDown date={date} isShowNil={isShowNil} />);
  expect(shownText()).toBe(text);
});

test('it counts down once a second', () => {
  render(<CountDown date="2026-05-09 12:00:10" isShowNil={false} />);
  act(() => jest.advanceTimersByTime(3000));
  expect(shownText()).toBe('00:07:');
});

test('it reports its end once', () => {
  const onEnd = jest.fn();
  render(<CountDown date="2026-05-09 12:00:02" onEnd={onEnd} />);
  act(() => jest.advanceTimersByTime(1000));
  expect(onEnd).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(5000));
  expect(onEnd).toHaveBeenCalledTimes(1);
});

/*
 * Checks form rows through what a user sees and taps: which handler a tap reaches, what a range
 * reports, and what a row shows when its screen ignores a change.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Field } from './Field';
import { Radio } from './Radio';
import { TextArea } from './TextArea';

test('a select field calls its action once, wherever it is tapped', () => {
  const onPress = jest.fn();
  render(<Field title="楼层" value={0} editable={false} onPress={onPress} />);
  // The value is drawn as text, not in an input, and the number 0 is not dropped as empty.
  expect(screen.queryByDisplayValue('0')).toBeNull();
  fireEvent.press(screen.getByText('0'));
  fireEvent.press(screen.getByText('楼层'));
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a tap on a field that is not editable prefers the action of its input', () => {
  const [onPress, from, to] = [jest.fn(), jest.fn(), jest.fn()];
  render(
    <Field
      value={[10, '']}
      editable={false}
      placeholder={['最低', '最高']}
      onPress={onPress}
      onPressField={[from, to]}
    />,
  );
  // The second value is '', so its placeholder stands there to be tapped. Only the action at the
  // same position runs, not the one of the whole field.
  fireEvent.press(screen.getByText('最高'));
  expect([onPress, from, to].map((action) => action.mock.calls.length)).toEqual([0, 0, 1]);
});

test('a range reports both of its values, the clear button too', () => {
  const onChangeText = jest.fn();
  render(<Field value={[10, 20]} onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByDisplayValue('10'), '15');
  expect(screen.queryByLabelText('清空')).toBeNull();
  fireEvent(screen.getByDisplayValue('20'), 'focus');
  fireEvent.press(screen.getByLabelText('清空'));
  // The typed end comes back as a string, the other as it was given. The props never change, so
  // clearing starts from [10, 20] again and gives [10, ''].
  expect(onChangeText.mock.calls).toEqual([[['15', 20]], [[10, '']]]);
});

test('a screen that refuses a change keeps its choice, and sees its own text again at the next drawing', () => {
  // Builds new elements at each call, so that a rerender with the same text really draws the rows
  // again.
  const rows = (text: string) => (
    <>
      <TextArea value={text} onChangeText={() => undefined} />
      <Radio value={0} onChange={() => undefined} />
    </>
  );
  render(rows('满五'));
  fireEvent.changeText(screen.getByDisplayValue('满五'), '满五唯一');
  fireEvent.press(screen.getByText('否'));
  expect(screen.getByDisplayValue('满五唯一')).toBeTruthy();
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('是');

  screen.rerender(rows('满五'));
  expect(screen.getByDisplayValue('满五')).toBeTruthy();
});

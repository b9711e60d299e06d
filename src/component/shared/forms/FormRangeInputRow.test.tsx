/*
 * Types keys one at a time into the right field, checks what `onChange` reports after each, then
 * blurs and checks both fields. Rejected keys add no entry to `reported`: of ".5a7" just "5" and
 * "57" arrive.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FormRangeInputRow } from './FormRangeInputRow';

test.each([
  ['300', '350.5', ['3', '35', '350', '350', '350.5'], ['300', '350.5']],
  ['', '.5a7', ['5', '57'], ['', '57']],
  ['500', '30.', ['3', '30', '30'], ['30', '500']],
])('beside %p the keys %p are taken one by one', (left, keys, reported, shown) => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  render(
    <FormRangeInputRow
      Title="价格"
      placeholderLeft="最低"
      placeholderRight="最高"
      defaultValueLeft={left}
      onChange={onChange}
    />,
  );
  // The row reports once on mounting; that call must not count as a key.
  onChange.mockClear();
  const right = () => screen.getByPlaceholderText('最高');
  for (const key of keys) fireEvent.changeText(right(), right().props.value + key);
  // The pair arrives sorted, so the typed number may be either argument; the one that differs from
  // `left` is taken.
  expect(onChange.mock.calls.map(([one, other]) => (one === left ? other : one))).toEqual(reported);

  fireEvent(right(), 'blur');
  act(() => jest.runAllTimers());
  expect(['最低', '最高'].map((hint) => screen.getByPlaceholderText(hint).props.value)).toEqual(shown);
  jest.useRealTimers();
});

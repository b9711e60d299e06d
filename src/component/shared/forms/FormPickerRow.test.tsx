/*
 * Checks that a picker row keeps its wheel across redraws, shows a confirmed date and hides the
 * wheel when unmounted. PickerHelpers is mocked, so the test itself plays the wheel by calling the
 * callback that the row handed to PickerShows.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { PickerHelpers } from '../pickers/PickerHelpers';
import { FormPickerRow } from './FormPickerRow';

const show = jest.spyOn(PickerHelpers, 'PickerShows').mockImplementation(() => undefined);
const hide = jest.spyOn(PickerHelpers, 'PickerHide').mockImplementation(() => undefined);

/**
 * Set anew at each render of Form, to force a redraw with unchanged props.
 */
let redraw: () => void;
function Form({ onConfirm }: { onConfirm: () => void }) {
  const [isOpen, setIsOpen] = useState(false);
  const [, count] = useState(0);
  redraw = () => count((drawings) => drawings + 1);
  return (
    <FormPickerRow
      Type="Date"
      Title="入住时间"
      startDate="2024-02-29"
      hide={isOpen}
      click={() => setIsOpen(true)}
      closeBGView={() => setIsOpen(false)}
      PickerConfirmCallBack={onConfirm}
    />
  );
}

test('the wheel outlives a drawing of its screen, shows what was confirmed and goes with the screen', () => {
  const onConfirm = jest.fn();
  render(<Form onConfirm={onConfirm} />);
  fireEvent.press(screen.getByText('请选择'));
  act(() => redraw());
  expect(hide).not.toHaveBeenCalled();

  const confirm = show.mock.calls[0][0]?.PickerConfirmCallBack;
  act(() => confirm?.('Date', ['2024', '05', '09'], [0, 3, 8]));
  // The wheel's texts arrive as numbers, '05' as 5, while the positions pass unchanged.
  expect(onConfirm).toHaveBeenCalledWith('Date', [2024, 5, 9], [0, 3, 8]);
  expect(screen.getByText('2024-5-9')).toBeTruthy();

  fireEvent.press(screen.getByText('2024-5-9'));
  screen.unmount();
  // Counts over the whole test: neither the confirming nor the second press may have hidden the
  // wheel.
  expect(hide).toHaveBeenCalledTimes(1);
});

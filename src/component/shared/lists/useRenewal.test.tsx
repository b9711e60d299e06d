/*
 * Follows how often a list is renewed as changes are told and its screen is hidden and shown. One
 * mock counts through the whole test, so the expected numbers add up.
 */
import { act, render } from '@testing-library/react-native';
import { events } from '@/core/events';
import { ShownContext } from '@/core/hooks/useIsShown';
import { useRenewal } from './useRenewal';

const renew = jest.fn();

function List() {
  useRenewal(renew, 'refreshWarrantList');
  return null;
}
const listShown = (isShown: boolean) => (
  <ShownContext.Provider value={isShown}>
    <List />
  </ShownContext.Provider>
);

test('a list is renewed once for a change made over it, and whenever the user looks again', () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(1_000_000);
  const { rerender } = render(listShown(true));
  const tell = () => act(() => events.emit('refreshWarrantList'));
  expect(renew).toHaveBeenCalledTimes(0);

  tell();
  rerender(listShown(false));
  rerender(listShown(true));
  expect(renew).toHaveBeenCalledTimes(2);

  rerender(listShown(false));
  // Renews while hidden; the return 0 ms later adds nothing, since more than 3000 must have
  // passed.
  tell();
  rerender(listShown(true));
  expect(renew).toHaveBeenCalledTimes(3);

  // 10,000 ms after the hidden change, the return renews again.
  now.mockReturnValue(1_010_000);
  rerender(listShown(false));
  rerender(listShown(true));
  expect(renew).toHaveBeenCalledTimes(4);
  now.mockRestore();
});

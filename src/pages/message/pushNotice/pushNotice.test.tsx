/*
 * Runs the hook, the bar and the dialog together through two visits to one screen. The first visit
 * fails to open the settings, the second succeeds, and AppStorage carries the asked flag from one
 * to the other.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { OverlayHost } from '@/component/PQComponent/overlay/OverlayHost';
import { openAppSettings } from '@/device/systemPermissions';
import { MessageNoticeAlert } from './MessageNoticeAlert';
import { PushHintBar } from './PushHintBar';
import { usePushNotice } from './usePushNotice';

jest.useFakeTimers();
// Notifications are always off here, so each visit reaches the branch that reminds.
jest.mock('@/device/pushPermission', () => ({ isPushAllowed: async () => false }));
jest.mock('@/device/systemPermissions', () => ({ openAppSettings: jest.fn() }));

function Screen() {
  const push = usePushNotice();
  return (
    <>
      {push.isShowTips && <PushHintBar pushToOpen={push.pushToOpen} onClose={push.hideTips} />}
      {push.isAsking && <MessageNoticeAlert pushToOpen={push.pushToOpen} onClose={push.stopAsking} />}
      <OverlayHost />
    </>
  );
}

const open = async () => {
  render(<Screen />);
  // Lets the awaited permission check finish and its state updates render before anything is
  // queried.
  await act(async () => undefined);
};
const bar = () => screen.queryByText(/打开推送通知/);
const dialog = () => screen.queryByText('开启消息通知');

test('without notifications the user is asked once, and reminded until the settings have opened', async () => {
  jest.mocked(openAppSettings).mockRejectedValueOnce(new Error('no settings'));
  await open();
  // The bar is rendered first, so index 1 is the button of the dialog.
  await act(async () => fireEvent.press(screen.getAllByText('去开启')[1]));
  expect(dialog()).toBeNull();
  expect(bar()).not.toBeNull();
  screen.getByText('打开设置失败，请自行前往打开');
  screen.unmount();

  // The flag saved by the first visit survives the unmount, so only the bar comes back.
  await open();
  expect(dialog()).toBeNull();
  await act(async () => fireEvent.press(screen.getByText('去开启')));
  expect(bar()).toBeNull();
});

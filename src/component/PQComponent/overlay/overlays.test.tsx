/*
 * Runs the dialogs, sheets, panels and wheels against the real overlay store and checks who
 * closes, who is told and in what order. Most tests draw an OverlayHost, since what is shown
 * through the store appears only there. Time is faked, so slides end only when a test lets time
 * pass, and a panel starts to slide in only after a test has sent it a layout.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { DeviceEventEmitter, Text } from 'react-native';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { choose } from '@/component/shared/overlays/choose';
import { RealNameNotice } from '@/component/shared/overlays/RealNameNotice';
import { PickerHelpers } from '@/component/shared/pickers/PickerHelpers';
import { events } from '@/core/events';
import { ShownContext } from '@/core/hooks/useIsShown';
import { surroundings } from '@/core/surroundings';
import { ActionSheet, type ActionSheetHandle } from '../ActionSheet';
import { Dialog, type DialogHandle } from '../Dialog';
import { ImagePreview } from '../ImagePreview';
import { Modal } from '../Modal';
import { PQModalBox } from '../PQModalBox';
import { Toast } from '../Toast';
import { OverlayHost } from './OverlayHost';
import { overlaySlot } from './overlays';
import { SlidingPanel } from './SlidingPanel';

/**
 * Sends the event that React Native listens to for the Android back key.
 */
const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Longer than the 300 ms that a panel slides by default, so its end is reached in one step.
 */
const passTime = () => act(() => jest.advanceTimersByTime(1000));

/** A panel moves in when it knows its height. */
const layOut = (text: string) => {
  // No layout is measured in tests, and SlidingPanel waits for a height above 0. The event climbs
  // from the text to the nearest parent that has an onLayout.
  fireEvent(screen.getByText(text), 'layout', { nativeEvent: { layout: { height: 300 } } });
  passTime();
};

beforeEach(() => jest.useFakeTimers());
// The list of overlays belongs to the module, not to a drawn tree, so a dialog left open would
// turn up in the next test.
afterEach(() => {
  act(() => {
    Dialog.hide();
    Modal.clear();
  });
});

test('a second dialog replaces the first without answering it', () => {
  const answered = jest.fn();
  render(<OverlayHost />);
  act(() => Dialog.show({ type: 'confirm', content: '第一个', onCancel: answered, onConfirm: answered }));
  act(() => Dialog.show({ content: '第二个' }));
  expect(screen.queryByText('第一个')).toBeNull();
  press('确定');
  // A dialog without a type closes itself by its button, unlike the confirm type.
  expect(screen.queryByText('第二个')).toBeNull();
  expect(Dialog.dialogSibling).toBe(false);
  expect(answered).not.toHaveBeenCalled();
});

// Signing out must also settle the promise of an open choice, with undefined, or whoever awaits it
// would wait forever. Only the toast stays.
test('a session takes its questions and pictures with it, but leaves the reason of its end', async () => {
  render(<OverlayHost />);
  let payment: Promise<number | undefined> | undefined;
  act(() => {
    payment = choose('使用支付宝支付？', ['确认支付', '取消支付']);
  });
  act(() => {
    Dialog.show({ content: '确认删除吗？' });
    ImagePreview.show();
    Toast.show('权限变更，请重新登录');
    events.emit('SignedOut');
  });
  expect(screen.queryByText('确认删除吗？')).toBeNull();
  expect(await payment).toBeUndefined();
  expect(screen.queryByText('确认支付')).toBeNull();
  expect(ImagePreview.imagePreviewSibling).toBe(false);
  expect(screen.getByText('权限变更，请重新登录')).toBeTruthy();
  // The clean-up after each test leaves toasts alone, so this one is removed here.
  act(Toast.clear);
});

test('a confirm dialog stays until its caller closes it', () => {
  const save = jest.fn();
  render(<OverlayHost />);
  act(() => Dialog.show({ type: 'confirm', content: '确认删除？', onConfirm: save }));
  press('确定');
  expect(screen.getByText('确认删除？')).toBeTruthy();
  expect(save).toHaveBeenCalledTimes(1);
});

test.each([
  ['cancels a question', undefined, 1],
  ['leaves a question that only its buttons answer', false, 0],
])('the back key %s', (_what, canCloseOutside, cancelled) => {
  const onCancel = jest.fn();
  render(<OverlayHost />);
  act(() => Dialog.show({ type: 'confirm', content: '是否拨打:10086', canCloseOutside, onCancel }));
  pressBack();
  // One cancel leaves 1 - 1 = 0 texts, so the dialog is gone; no cancel leaves 1, so it still
  // stands.
  expect(screen.queryAllByText('是否拨打:10086')).toHaveLength(1 - cancelled);
  expect(onCancel).toHaveBeenCalledTimes(cancelled);
});

test('the back key cancels the dialog of a screen', () => {
  const cancel = jest.fn();
  const dialog = createRef<DialogHandle>();
  render(
    <>
      <Dialog ref={dialog} type="confirm" content="拨打电话？" onCancel={cancel} />
      <OverlayHost />
    </>,
  );
  act(() => dialog.current?.open());
  // No title was given, so the default one is shown.
  expect(screen.getByText('提示')).toBeTruthy();
  pressBack();
  expect(screen.queryByText('拨打电话？')).toBeNull();
  expect(cancel).toHaveBeenCalledTimes(1);
});

test('a confirm modal asks to be closed before its right button acts, and after its left one', () => {
  const calls: string[] = [];
  // Takes the name first and the owner later: the modal passes its thisComponent, here 'me', to
  // each handler.
  const call = (name: string) => (owner: string) => calls.push(`${name} ${owner}`);
  render(
    <>
      <ConfirmModal
        modalVisible
        type="confirm"
        content="退出？"
        thisComponent="me"
        onClose={call('close')}
        leftBtnClick={call('left')}
        rightBtnClick={call('right')}
      />
      <OverlayHost />
    </>,
  );
  press('确认');
  press('取消');
  expect(calls).toEqual(['close me', 'right me', 'left me', 'close me']);
  // The handlers only record, and modalVisible stays true, so the modal remains; that is why both
  // buttons could be pressed in turn.
  expect(screen.getByText('退出？')).toBeTruthy();
});

/**
 * Keeps isOpen true until onClosed arrives, so the panel has to slide out while its screen still
 * asks for it to be open.
 */
function FilterScreen({ onClosed }: { onClosed: () => void }) {
  const [isOpen, setOpen] = useState(true);
  const closed = () => {
    setOpen(false);
    onClosed();
  };
  return <PQModalBox isOpen={isOpen} contentView={<Text>筛选</Text>} hasFooter onClosed={closed} />;
}

test('a panel closes by the back key before its screen hears of it, and tells its screen when it is gone', () => {
  const closed = jest.fn();
  render(<FilterScreen onClosed={closed} />);
  layOut('筛选');
  press('重置');
  press('确定');
  // The footer buttons alone do not report a close; that comes once the slide out has ended.
  expect(closed).not.toHaveBeenCalled();
  pressBack();
  passTime();
  expect(closed).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('筛选')).toBeNull();
});

// Only a veil over the parent view of a screen in sight hides the button. The first three rows
// leave out the last column, so isShown falls back to true.
test.each([
  ['dims its screen', {}, 1],
  ['leaves its screen clear', { backdrop: false }, 0],
  ['lies above everything', { coverScreen: true }, 0],
  ['was left open on another tab', {}, 0, false],
])('a panel that %s (%j) hides the service button %d times, until it is gone', (_name, look, times, isShown = true) => {
  const showAgain = jest.fn();
  // Hiding hands back the function that shows the button again, which must not be called before
  // the panel has slid out.
  const hide = jest.fn(() => showAgain);
  surroundings.hideServiceButton = hide;
  const panel = (isOpen: boolean) => (
    <ShownContext.Provider value={isShown}>
      <SlidingPanel isOpen={isOpen} {...look}>
        <Text>筛选</Text>
      </SlidingPanel>
      <OverlayHost />
    </ShownContext.Provider>
  );
  const { rerender } = render(panel(true));
  layOut('筛选');
  passTime();
  expect(hide).toHaveBeenCalledTimes(times);
  expect(showAgain).not.toHaveBeenCalled();
  rerender(panel(false));
  passTime();
  expect(showAgain).toHaveBeenCalledTimes(times);
});

// What is already open goes aside when its screen is covered, but what first mounts under a
// covered screen starts in sight. So the sheet vanishes, the question appears alone, and the sheet
// returns once its screen is back.
test('a sheet waits aside while another screen is on top, where a question asked meanwhile is seen', () => {
  const panel = (isShown: boolean, isAsked = false) => (
    <ShownContext.Provider value={isShown}>
      <PQModalBox isOpen coverScreen contentView={<Text>分享到</Text>} onClosed={jest.fn()} />
      <ConfirmModal modalVisible={isAsked} content="是否替换？" />
      <OverlayHost />
    </ShownContext.Provider>
  );
  const seen = () =>
    ['分享到', '是否替换？'].filter((text) => screen.queryByText(text, { includeHiddenElements: false }));
  const { rerender } = render(panel(true));
  layOut('分享到');
  expect(seen()).toEqual(['分享到']);
  rerender(panel(false));
  expect(seen()).toEqual([]);
  rerender(panel(false, true));
  expect(seen()).toEqual(['是否替换？']);
  rerender(panel(true));
  expect(seen()).toEqual(['分享到']);
});

test('a question waits out of sight under the notice of the real name, and both under an update', () => {
  const close = jest.fn();
  const page = (isAsked: boolean) => (
    <>
      <ConfirmModal modalVisible={isAsked} titleText="从业资质" onClose={close} />
      <OverlayHost />
    </>
  );
  const { rerender } = render(page(false));
  act(RealNameNotice.show);
  // The question opens after the notice, so being newer must not bring it to the front.
  rerender(page(true));
  const seen = () =>
    screen
      .getAllByText(/^(从业资质|重要通知|立即更新|下载失败)$/, { includeHiddenElements: false })
      .map(({ props }) => props.children);
  expect(seen()).toEqual(['重要通知']);
  const update = overlaySlot({ layer: 'update' });
  act(() => {
    update.show(<Text>立即更新</Text>);
    Toast.fail('下载失败');
  });
  // The update, in layer 2, hides the notice in layer 1 and the question in layer 0. A message is
  // not hidden by any layer.
  expect(seen()).toEqual(['立即更新', '下载失败']);
  act(Toast.clear);
  act(update.clear);
  pressBack();
  // The back key must not reach the question while the notice covers it, although the question was
  // mounted later.
  expect(close).not.toHaveBeenCalled();
  act(RealNameNotice.clear);
  expect(seen()).toEqual(['从业资质']);
  pressBack();
  expect(close).toHaveBeenCalledTimes(1);
});

test('an action sheet reports the choice, or that it was cancelled', () => {
  const select = jest.fn();
  const close = jest.fn();
  const sheet = createRef<ActionSheetHandle>();
  render(
    <>
      <ActionSheet ref={sheet} data={['拍照', '相册']} onSelect={select} onClose={close} />
      <OverlayHost />
    </>,
  );
  act(() => sheet.current?.show());
  layOut('拍照');
  press('拍照');
  passTime();
  // One call with position 0, and no close: a choice does not count as a cancel.
  expect([select.mock.calls, close.mock.calls]).toEqual([[[0]], []]);
  expect(screen.queryByText('相册')).toBeNull();

  // The content was removed with the first closing, so the sheet needs a new layout before it can
  // slide in.
  act(() => sheet.current?.show());
  layOut('拍照');
  press('取消');
  expect([select.mock.calls.length, close.mock.calls.length]).toEqual([1, 1]);
});

/** The veil has no text or role to be found by. */
const pressVeil = () => fireEvent.press(screen.UNSAFE_root.findAllByProps({ tabIndex: -1, accessible: false })[0]);

test.each([
  ['its button', () => press('取消')],
  ['the back key', pressBack],
  ['a tap beside it', pressVeil],
])('%s cancels a wheel, which reports what it was opened with', async (_way, leave) => {
  const cancel = jest.fn();
  render(<OverlayHost />);
  act(() =>
    PickerHelpers.PickerShows({
      data: [2, 1, 0],
      type: 'rooms',
      pickerTitle: '卫生间',
      defaultValues: [0],
      backdrop: true,
      PickerCancelCallBack: cancel,
    }),
  );
  // The async form also lets promises settle between timers, so that the wheel is drawn before its
  // layout is sent.
  await act(async () => jest.advanceTimersByTimeAsync(10));
  layOut('卫生间');
  leave();
  passTime();
  // The callback gets the type, the data and the default values, in that order, and just once.
  expect(cancel.mock.calls).toEqual([['rooms', [2, 1, 0], [0]]]);
  expect(screen.queryByText('卫生间')).toBeNull();
});

test('the back key takes the mask of a wheel away with it', async () => {
  render(<OverlayHost />);
  act(() => {
    Modal.show();
    PickerHelpers.PickerShow([2, 1, 0], 'rooms');
  });
  await act(async () => jest.advanceTimersByTimeAsync(10));
  // No layout was sent, so the key has to work even before the wheel has slid in.
  pressBack();
  expect(Modal.modalSibling).toBe(false);
});

/*
 * Offers buttons that open an alert, a confirm dialog and the call prompt, with toasts showing
 * which dialog callback ran.
 */
import { Dialog, Toast } from '@/component/PQComponent';
import { callNumber } from '@/component/shared/contact/callNumber';
import { Buttons } from './Buttons';

const actions = {
  'Dialog.alert': () =>
    Dialog.show({ title: 'alert', content: 'alert Content', onConfirm: () => Toast.show('onConfirm') }),
  'Dialog.confirm': () =>
    Dialog.show({
      type: 'confirm',
      title: 'Dialog',
      content: 'Dialog Content',
      onCancel: () => Toast.show('onCancel'),
      onConfirm() {
        // Hides the dialog from within the handler before the toast is shown; onCancel shows only
        // a toast.
        Dialog.hide();
        Toast.show('onConfirm');
      },
    }),
  callNumber: () => callNumber('0512-62886666', { text: '当前客源手机号：', confirmText: '确认' }),
};

export const DialogDemo = () => <Buttons actions={actions} />;

import { Dialog, Toast } from '@/component/PQComponent';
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
        Dialog.hide();
        Toast.show('onConfirm');
      },
    }),
};

export const DialogDemo = () => <Buttons actions={actions} />;

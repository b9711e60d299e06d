/*
 * Offers a button for each kind of toast.
 */
import { Toast } from '@/component/PQComponent';
import { Buttons } from './Buttons';

const actions = {
  'Toast.loading'() {
    const shown = Toast.loading();
    // Clears only while this loading toast is still the current one, so a later toast survives.
    setTimeout(() => Toast.sibling === shown && Toast.clear(), 3000);
  },
  'Toast.success': () => Toast.success(),
  'Toast.fail': () => Toast.fail(),
  'Toast.show': () => Toast.show('这是一个Toast信息'),
};

export const ToastDemo = () => <Buttons actions={actions} />;

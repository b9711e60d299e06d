/*
 * Fills the slots of the shared `surroundings` object with the app's toasts, dialogs, mini-program
 * host and stored credentials, so the core reaches them without importing these layers. The
 * dialogs and the mini-program host are imported when first asked for; the toasts come with this
 * module.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { onScreenLeft } from '@/core/onScreenLeft';
import { surroundings } from '@/core/surroundings';
import { credentialStore } from '@/device/credentialStore';
import { readBrand } from '@/device/deviceInfo';
import { appActions } from '@/store/actions/appActions';
import { appStore } from '@/store/appStore';

/** Several may want it hidden at once; the last one to end shows it again. */
function hideServiceButton() {
  hiding += 1;
  appStore.dispatch(appActions.updateCustomerService(false));
  return () => {
    // Call each returned function once: with two holders, one ending twice takes the count from 2
    // to 0 and shows the button too early.
    hiding -= 1;
    if (!hiding) appStore.dispatch(appActions.updateCustomerService(true));
  };
}

let hiding = 0;

/** Hands the core what it needs of the layers above it. */
export function connectSurroundings() {
  readBrand();
  surroundings.showError = Toast.error;
  surroundings.showMessage = (text) => Toast.show(text);
  surroundings.showLoading = (text = '') => {
    const toast = Toast.loading(text);
    // Runs when the caller ends it or the screen is left, and clears only while `sibling` is still
    // this toast, so a newer one stays.
    const end = () => {
      stop();
      if (Toast.sibling === toast) Toast.clear();
    };
    const stop = onScreenLeft(end);
    return end;
  };
  surroundings.ask = async (content, onConfirm) => {
    const { Dialog } = await import('@/component/PQComponent');
    Dialog.show({ type: 'confirm', title: '提示', content, confirmAfterClose: true, onConfirm });
  };
  surroundings.choose = async (title, answers) => {
    const { choose } = await import('@/component/shared/overlays/choose');
    return choose(title, answers);
  };
  surroundings.openMiniProgram = async (appId, options) => {
    const { MiniProgramHost } = await import('./miniPrograms/MiniProgramHost');
    MiniProgramHost.isExistUniMP(appId, options);
  };
  surroundings.hideServiceButton = hideServiceButton;
  surroundings.hasRememberedPassword = () => Boolean(credentialStore.read());
}

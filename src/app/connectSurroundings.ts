import { Toast } from '@/component/PQComponent/Toast';
import { surroundings } from '@/core/surroundings';
import { credentialStore } from '@/device/credentialStore';
import { readBrand } from '@/device/deviceInfo';
import { hasRoute } from './routeTable';

/** Hands the core what it needs of the layers above it. */
export function connectSurroundings() {
  readBrand();
  surroundings.showError = Toast.error;
  surroundings.showMessage = (text) => Toast.show(text);
  surroundings.showLoading = (text = '') => {
    const toast = Toast.loading(text);
    return () => {
      if (Toast.sibling === toast) Toast.clear();
    };
  };
  surroundings.ask = async (content, onConfirm) => {
    const { Dialog } = await import('@/component/PQComponent');
    Dialog.show({ type: 'confirm', title: '提示', content, confirmAfterClose: true, onConfirm });
  };
  surroundings.openMiniProgram = async (appId, options) => {
    const { MiniProgramHost } = await import('./miniPrograms/MiniProgramHost');
    MiniProgramHost.isExistUniMP(appId, options);
  };
  surroundings.hasRoute = hasRoute;
  surroundings.hasRememberedPassword = () => Boolean(credentialStore.read());
}

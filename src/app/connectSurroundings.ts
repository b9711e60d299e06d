import { Toast } from '@/component/PQComponent/Toast';
import { surroundings } from '@/core/surroundings';
import { credentialStore } from '@/device/credentialStore';

/** Hands the core what it needs of the layers above it. */
export function connectSurroundings() {
  surroundings.showError = Toast.error;
  surroundings.showLoading = () => {
    const toast = Toast.loading('');
    return () => {
      if (Toast.sibling === toast) Toast.clear();
    };
  };
  surroundings.hasRememberedPassword = () => Boolean(credentialStore.read());
}

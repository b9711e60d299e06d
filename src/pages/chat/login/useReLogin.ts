import { useEffect, useMemo } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { imActions } from '@/im/imActions';
import { IMLOGIN_LOAD, IMLOGIN_LOADFAILURE, IMLOGIN_LOADING, IMLOGIN_LOADSUCCESS } from '@/im/imReducer';
import { appStore } from '@/store/appStore';

const RE_LOGIN_TIMEOUT = 8000;

const progress = () => appStore.getState().im.imLoginLoading;

/** Signs the chat in again at the user's wish and tells him how it goes, as long as the screen is open. */
export function useReLogin() {
  const controller = useMemo(reLoginController, []);
  useEffect(() => controller.end, [controller]);
  return controller;
}

function reLoginController() {
  let endAttempt: (() => void) | undefined;
  const end = () => endAttempt?.();

  function follow() {
    const toast = Toast.loading('登录中…');
    // The result falls back to idle at once, so it is read from the store and not while drawing.
    const stopWatching = appStore.subscribe(() => {
      const result = progress();
      if (result === IMLOGIN_LOADING) return;
      end();
      if (result === IMLOGIN_LOADSUCCESS) Toast.success('已登录');
      if (result === IMLOGIN_LOADFAILURE) Toast.fail('登录失败');
    });
    const timer = setTimeout(() => {
      end();
      appStore.dispatch(imActions.reloadImLoginLoadingStatus(IMLOGIN_LOAD));
    }, RE_LOGIN_TIMEOUT);

    endAttempt = () => {
      endAttempt = undefined;
      stopWatching();
      clearTimeout(timer);
      if (Toast.sibling === toast) Toast.clear();
    };
  }

  return {
    end,
    reLogin() {
      if (endAttempt) return;
      appStore.dispatch(imActions.updateIsKickedStatus(false));
      appStore.dispatch(imActions.reconnectImService());
      // A client that makes its lost connection anew does so without a word.
      if (progress() === IMLOGIN_LOADING) follow();
    },
  };
}

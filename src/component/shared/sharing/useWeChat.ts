import { useCallback, useEffect, useRef } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { isWXAppInstalled } from '@/device/weChat';

/**
 * Runs what sends something to WeChat, where there is one; until that is known it counts as missing.
 * `const withWeChat = useWeChat(); … withWeChat(() => shareWebpage(card))`. True once it was sent.
 */
export function useWeChat() {
  const isInstalled = useRef(false);
  useEffect(() => {
    isWXAppInstalled().then((answer) => {
      isInstalled.current = answer;
    });
  }, []);

  return useCallback(async (send: () => Promise<boolean>) => {
    if (isInstalled.current) return send();
    Toast.show('您尚未安装微信');
    return false;
  }, []);
}

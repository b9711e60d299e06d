/*
 * Keeps the switch and the address of the code as one state and saves either change through the
 * same path.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { personalCenterApi, type WeChatCode } from '@/services/personalCenterService';

type ShownCode = Pick<WeChatCode, 'isShow' | 'weChatUrl'>;

/** The user's own code in WeChat, which the platform keeps. What it refuses is as it was before. */
export function useWeChatCode(kept: ShownCode) {
  const [code, setCode] = useState(kept);
  const [, run] = useBusy();

  const save = (change: Partial<ShownCode>, doneText?: string) =>
    run(async () => {
      // Merges the change into the full pair, because both fields are sent even if one changed;
      // the state shows it before the answer.
      const next = { ...code, ...change };
      setCode(next);
      try {
        await personalCenterApi.saveWechatInfo({ id: AppStorage.get('Id') ?? '', ...next });
        events.emit('refreshUserInfo');
        if (doneText) Toast.show(doneText);
      } catch {
        // `code` is the value from when `save` was called.
        setCode(code);
      }
    });

  return {
    ...code,
    // Gives no `doneText`, so it succeeds without a toast.
    toggle: () => save({ isShow: code.isShow ? 0 : 1 }),
    replace: (weChatUrl: string) => save({ weChatUrl }, '上传成功'),
  };
}

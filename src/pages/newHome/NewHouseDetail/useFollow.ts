import { useEffect, useRef, useState } from 'react';
import { Toast } from '@/component/PQComponent';
import { setPointParams } from '@/core/analytics';
import { BURIED_API } from '@/core/BURIED_API';
import { events } from '@/core/events';
import { newHouseApi } from '@/services/newHomeService';

const PAUSE = 300;

/**
 * The heart of a project. It changes at once; the server hears of it when the taps have ended, and only of a state that it
 * does not have yet. After a failure the heart shows what the server has.
 */
export function useFollow(id: string, attentionStatus: number | undefined) {
  const [isFollowed, setFollowed] = useState(false);
  const state = useRef({ wanted: false, confirmed: false, isSending: false }).current;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const show = (followed: boolean) => {
    state.wanted = followed;
    setFollowed(followed);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only what the server says counts here
  useEffect(() => {
    if (attentionStatus === undefined || state.isSending || state.wanted !== state.confirmed) return;
    state.confirmed = Number(attentionStatus) === 1;
    show(state.confirmed);
  }, [attentionStatus]);

  const send = async () => {
    if (state.isSending) return;
    state.isSending = true;
    while (state.wanted !== state.confirmed) {
      const followed = state.wanted;
      try {
        await (followed ? newHouseApi.newHouseFollow(id) : newHouseApi.newHouseFollowCancel(id));
        state.confirmed = followed;
        events.emit('refreshNewHouseList');
        setPointParams({ action: BURIED_API.NEWDETAIL_FOLLOWT });
      } catch {
        Toast.show(followed ? '关注失败' : '取消关注失败');
        show(state.confirmed);
      }
    }
    state.isSending = false;
  };

  const onPressFollowHouse = () => {
    show(!state.wanted);
    clearTimeout(timer.current);
    timer.current = setTimeout(send, PAUSE);
  };

  return { isFollowed, onPressFollowHouse };
}

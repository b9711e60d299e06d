import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';

/** The mark on a house or its community changes at once, and back when the server refuses. */
export function useFollowMark(name: '房源' | '小区', known = false, send: (follow: boolean) => Promise<unknown>) {
  const [wanted, setWanted] = useState<boolean>();
  const [, run] = useBusy();
  const isFollowed = wanted ?? known;

  const toggle = () =>
    run(async () => {
      const follow = !isFollowed;
      setWanted(follow);
      try {
        await send(follow);
      } catch {
        return setWanted(!follow);
      }
      events.emit('refreshHouseListListen');
      Toast.success(follow ? `关注${name}成功` : '已取消成功');
    });
  return { isFollowed, toggle, show: setWanted };
}

import { useCallback, useEffect, useState } from 'react';
import { useEvent } from '@/core/events';
import { onForeground } from '@/device/foreground';
import { getUnreadNum } from '@/services/messageService';

/** The user's unread system notices; a count that cannot be had leaves the one before. */
export function useUnreadCount() {
  const [unreadCount, setUnreadCount] = useState(0);
  const getUnreadNumCurrent = useCallback(() => {
    getUnreadNum().then(setUnreadCount);
  }, []);

  useEffect(getUnreadNumCurrent, [getUnreadNumCurrent]);
  useEffect(() => onForeground(getUnreadNumCurrent), [getUnreadNumCurrent]);
  useEvent('ChangeUnreadNum', (known) => {
    if (known !== undefined) setUnreadCount(known);
    getUnreadNumCurrent();
  });
  return unreadCount;
}

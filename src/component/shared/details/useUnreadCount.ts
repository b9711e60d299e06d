import { useCallback, useEffect } from 'react';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { useEvent } from '@/core/events';
import { messageCategoryActions } from '@/store/actions/messageCategoryActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';

const { getUnreadNumCurrent, saveUnreadCount } = messageCategoryActions;

/**
 * The user's unread system messages, the same number on every screen; one that cannot be had leaves the one before. It is
 * asked for anew with every other `place` where the user is.
 */
export function useUnreadCount(place?: string) {
  const dispatch = useAppDispatch();
  const reload = useCallback(() => {
    dispatch(getUnreadNumCurrent());
  }, [dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once a place
  useEffect(reload, [reload, place]);
  useNewLook(reload);
  useEvent('ChangeUnreadNum', (known) => {
    if (known !== undefined) dispatch(saveUnreadCount(known));
    reload();
  });
  return useAppSelector(({ messageCategory }) => messageCategory.unreadCount);
}

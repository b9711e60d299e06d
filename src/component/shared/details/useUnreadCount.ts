import { useCallback, useEffect } from 'react';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { useEvent } from '@/core/events';
import { messageCategoryActions } from '@/store/actions/messageCategoryActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';

const { getUnreadNumCurrent, saveUnreadCount } = messageCategoryActions;

/** The user's unread system messages, the same number on every screen; one that cannot be had leaves the one before. */
export function useUnreadCount() {
  const dispatch = useAppDispatch();
  const reload = useCallback(() => {
    dispatch(getUnreadNumCurrent());
  }, [dispatch]);

  useEffect(reload, [reload]);
  useNewLook(reload);
  useEvent('ChangeUnreadNum', (known) => {
    if (known !== undefined) dispatch(saveUnreadCount(known));
    reload();
  });
  return useAppSelector(({ messageCategory }) => messageCategory.unreadCount);
}

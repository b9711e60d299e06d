/*
 * Loads the message categories in one request, arranges them and shows them as a list whose rows
 * open the message list of their type. Two events reload it. One of them, ChangeUnreadNum, is also
 * emitted from here through useNewLook, so this list and other listeners refresh together.
 */
import { PagedList } from '@/component/shared/lists/PagedList';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { events, useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { NavigationService } from '@/core/NavigationService';
import { RefreshState } from '@/core/paging/RefreshState';
import { messageCenterApi } from '@/services/messageService';
import { categoryTitle } from '../categoryTitle';
import { CategoryRow } from './CategoryRow';
import { arrangeCategories } from './categories';

/**
 * A null answer counts as no categories, so it ends as an empty list and not as a failure.
 */
const getMessageNotification = async () =>
  arrangeCategories((await messageCenterApi.getMessageCategoryAndUnreadCount()) ?? []);

/**
 * Ready means NoMoreData, because the single request already brings every category and there is no
 * next page.
 */
const states = {
  loading: RefreshState.HeaderRefreshing,
  ready: RefreshState.NoMoreData,
  failed: RefreshState.Failure,
};

/** The kinds of system messages, each with its newest message and the number of unread ones. */
export function MessageNotificationList() {
  const { data: messageList, status, reload } = useLoad(getMessageNotification, []);
  useEvent('ChangeUnreadNum', reload);
  useEvent('refreshMessageNotification', reload);
  // The counts of the tabs too: messages come meanwhile.
  useNewLook(() => events.emit('ChangeUnreadNum'));

  const rows = messageList ?? [];
  // Only a finished load may count as empty; while loading or after a failure, missing rows say
  // nothing about the messages.
  const isEmpty = status === 'ready' && !rows.length;
  return (
    <PagedList
      list={{
        rows,
        refreshState: isEmpty ? RefreshState.EmptyData : states[status],
        refresh: reload,
        loadNext: reload,
      }}
      skeleton="messageNotice"
      keyExtractor={({ typeId }) => typeId}
      renderItem={(category) => (
        <CategoryRow
          category={category}
          onPress={() =>
            NavigationService.goPage({ title: categoryTitle(category.type), typeId: category.typeId }, 'MessageList')
          }
        />
      )}
      showsVerticalScrollIndicator={false}
    />
  );
}

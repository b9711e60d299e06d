/*
 * Shows the messages of one category page by page, with header buttons for the search and for
 * marking the whole category as read. Opening a card passes the title and the message id to the
 * detail screen. Read state comes back through the shared event behind `announceRead` and
 * `useReadMarks`, so dots vanish without a reload.
 */
import CheckCheck from 'lucide-react-native/icons/check-check';
import Search from 'lucide-react-native/icons/search';
import { Toast } from '@/component/PQComponent/Toast';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useBusy } from '@/core/hooks/useBusy';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { messageCenterApi } from '@/services/messageService';
import { MessageCard, messageCardHeight } from './MessageCard';
import { announceRead, useReadMarks } from './readMarks';

const PAGE_SIZE = 10;

/** The system messages of one category. */
export default function MessageList({ params: { title, typeId } }: ScreenProps<{ title: string; typeId: string }>) {
  // Another category starts another list, since the request depends on `typeId`.
  const list = usePagedList((page) => messageCenterApi.userAllMessageList({ typeId, page, size: PAGE_SIZE }), [typeId]);
  const isUnread = useReadMarks();
  const [, run] = useBusy();

  const readAll = async () => {
    try {
      await messageCenterApi.setTypeMessageRead(typeId);
    } catch {
      // A failed request ends here, so no dot is removed and no success is claimed.
      return;
    }
    // The request covers the category by its type, but only the rows loaded so far have ids to
    // announce. With no rows the list is empty, and the unread counts are still told to refresh.
    announceRead(list.rows.map(({ id }) => id));
    Toast.show('已全部标为已读');
  };

  return (
    <Page
      title={title}
      rightIcon={Search}
      rightIconLabel="搜索"
      rightClick={() => NavigationService.goPage({}, 'MessageSearch')}
      rightIconExtro={CheckCheck}
      rightIconExtroLabel="全部已读"
      rightExtroClick={() => run(readAll)}
    >
      <PagedList
        list={list}
        skeleton="bigList"
        rowHeight={messageCardHeight}
        empty={<EmptyStates Type="noNews" _Flex />}
        renderItem={(message) => (
          <MessageCard
            message={message}
            isUnread={isUnread(message)}
            label="查看详情"
            onPress={() => NavigationService.goPage({ title, id: message.id }, 'MessageDetail')}
          />
        )}
      />
    </Page>
  );
}

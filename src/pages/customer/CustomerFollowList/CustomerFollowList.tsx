/*
 * Lists a customer's follow-up notes page by page on a timeline and opens the form for a new one.
 * The form hands nothing back directly: once a note is saved it emits an event, and this list
 * refreshes on it.
 */
import SquarePen from 'lucide-react-native/icons/square-pen';
import { PagedList } from '@/component/shared/lists/PagedList';
import { TimelineRow } from '@/component/shared/lists/TimelineRow';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { customerApi } from '@/services/customerService';

const SIZE = 10;

/** Everything that was noted about a customer. */
export default function CustomerFollowList({ params: { id } }: ScreenProps<{ id: string }>) {
  const list = usePagedList((page) => customerApi.getFollowUpList({ customId: id, page, size: SIZE }), [id]);
  // The name must match what CustomerGenjin emits, or a new note would not show until the list is
  // loaded again.
  useEvent('refreshFollowUpDataListener', list.refresh);

  // One person may write several notes, so the index is added to surveyUserId to keep the keys
  // apart. Each row also gets the time of the one before it, which is undefined for the first, and
  // the text for an empty list is given only while there are no rows.
  return (
    <Page
      title="跟进信息"
      rightIcon={SquarePen}
      rightIconLabel="写跟进"
      rightClick={() => NavigationService.goPage({ id }, 'CustomerGenjin')}
    >
      <PagedList
        list={list}
        skeleton="estateProgressInfo"
        onEndReachedThreshold={0.1}
        failureText={list.rows.length ? undefined : '没有跟进信息'}
        keyExtractor={({ surveyUserId = '' }, index) => `${surveyUserId}-${index}`}
        renderItem={({ time, userName, memo }, index) => (
          <TimelineRow
            time={time}
            previousTime={list.rows[index - 1]?.time}
            isLast={index === list.rows.length - 1}
            name={userName}
            text={memo}
          />
        )}
      />
    </Page>
  );
}

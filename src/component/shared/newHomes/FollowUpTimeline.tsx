import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useIsShown } from '@/core/hooks/useIsShown';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { FollowUpTimelineRecord } from '@/services/newHomeReportRecords';
import { FollowUpTimelineItem } from './FollowUpTimelineItem';

interface Props {
  /** Whose follow-ups they are. */
  sourceId: string;
  load: (page: number) => Promise<PagedListReply<FollowUpTimelineRecord>>;
}

/** What the staff has noted about an order; it loads when it is shown. */
export function FollowUpTimeline({ sourceId, load }: Props) {
  const list = usePagedList(load, [sourceId], { isWaiting: !useIsShown() });
  return (
    <PagedList
      list={list}
      skeleton="estateProgressInfo"
      onEndReachedThreshold={0.1}
      renderItem={(_, index) => <FollowUpTimelineItem index={index} rows={list.rows} />}
    />
  );
}

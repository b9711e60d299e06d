import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { FollowUpTimelineItem } from '@/component/shared/newHomes/FollowUpTimelineItem';
import { useIsShown } from '@/core/hooks/useIsShown';
import { newHomeReportApi } from '@/services/newHomeReportService';

const SIZE = 10;
/** Among the sources of follow-ups. */
const SUBSCRIPTION = 3;

/** What the staff has noted about a subscription. */
export function SubscriptionFollowUps({ sourceId }: { sourceId: string }) {
  const list = usePagedList(
    (page) => newHomeReportApi.getSubscribeList({ sourceId, page, sourceType: SUBSCRIPTION, size: SIZE }),
    [sourceId],
    { isWaiting: !useIsShown() },
  );
  return (
    <PagedList
      list={list}
      skeleton="estateProgressInfo"
      onEndReachedThreshold={0.1}
      renderItem={(_, index) => <FollowUpTimelineItem index={index} rows={list.rows} />}
    />
  );
}

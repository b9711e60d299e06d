/*
 * Shows the follow-ups of one subscription as a timeline that asks for them page by page, ten at a
 * time.
 */
import { FollowUpTimeline } from '@/component/shared/newHomes/FollowUpTimeline';
import { newHomeReportApi } from '@/services/newHomeReportService';

const SIZE = 10;
/** Among the sources of follow-ups. */
const SUBSCRIPTION = 3;

export const SubscriptionFollowUps = ({ sourceId }: { sourceId: string }) => (
  <FollowUpTimeline
    sourceId={sourceId}
    load={(page) => newHomeReportApi.getSubscribeList({ sourceId, page, sourceType: SUBSCRIPTION, size: SIZE })}
  />
);

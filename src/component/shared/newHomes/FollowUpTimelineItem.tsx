import { TimelineRow } from '@/component/shared/lists/TimelineRow';
import type { FollowUpTimelineRecord } from '@/services/newHomeReportRecords';

interface Props {
  index: number;
  /** All rows of the timeline. */
  rows: FollowUpTimelineRecord[];
  /** Offers to call who wrote it. */
  hasPhone?: boolean;
}

const employments: Record<string, string | undefined> = { 1: '待入职', 3: '离职' };

/** What somebody wrote about a reported customer. */
export function FollowUpTimelineItem({ index, rows, hasPhone = false }: Props) {
  const { time, userName, roleName, memo, status, userPhone } = rows[index];
  return (
    <TimelineRow
      time={time}
      previousTime={rows[index - 1]?.time}
      isLast={index === rows.length - 1}
      timeFormat="HH:mm:ss"
      name={userName}
      role={memo && roleName}
      marks={[employments[status]]}
      text={memo}
      phone={hasPhone ? userPhone : undefined}
    />
  );
}

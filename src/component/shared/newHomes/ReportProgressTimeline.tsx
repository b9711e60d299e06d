/*
 * Loads the steps of a report page by page and draws each as a row of a timeline. Loading waits
 * while the screen isn't shown, and `useNewLook` gets the list's `renew`. Each row is built from
 * its step and from the rows before it.
 */
import { useState } from 'react';
import { PagedList } from '@/component/shared/lists/PagedList';
import { TimelineRow } from '@/component/shared/lists/TimelineRow';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { AppStorage } from '@/core/AppStorage';
import { useIsShown } from '@/core/hooks/useIsShown';
import { isSameId } from '@/core/utils/isSameId';
import { newHomeReportApi } from '@/services/newHomeReportService';

interface Props {
  reportId: string;
  /** Leaves out what concerns other subscriptions. */
  subscribeId?: string;
}

const SIZE = 10;

/** Everything that was done with a report, the newest first. */
export function ReportProgressTimeline({ reportId, subscribeId }: Props) {
  // Read once, when the component mounts; a step by this same user gets no phone number, so nobody
  // is offered a call to themselves.
  const [userId] = useState(() => AppStorage.get('Id'));
  const list = usePagedList(
    (page) => newHomeReportApi.getReportProgressList({ reportId, subscribeId, page, size: SIZE }),
    [reportId, subscribeId],
    { isWaiting: !useIsShown() },
  );
  useNewLook(list.renew);
  // Keys join id and index, so rows stay distinct even if an id repeats. `previousTime` skips
  // steps without a time: after rows with 10:00 and none, the third row gets 10:00. The role is
  // left out for a robot's step and for one without an action.
  return (
    <PagedList
      list={list}
      skeleton="estateProgressInfo"
      onEndReachedThreshold={0.1}
      keyExtractor={({ id }, index) => `${id}-${index}`}
      renderItem={(step, index) => (
        <TimelineRow
          time={step.occurTime}
          previousTime={list.rows.slice(0, index).findLast(({ occurTime }) => occurTime)?.occurTime}
          isLast={index === list.rows.length - 1}
          timeFormat="HH:mm:ss"
          name={step.userName}
          role={step.action && !step.isRobot ? step.userRole : undefined}
          marks={[step.status === false && '无效', step.userState === 0 && '待入职', step.userState === 2 && '离职']}
          text={step.subscribeNum ? `${step.action ?? ''}， 认购编号：${step.subscribeNum}` : step.action}
          phone={isSameId(step.userId, userId) ? undefined : step.userPhone}
          question={{ confirmText: '确认' }}
        />
      )}
    />
  );
}

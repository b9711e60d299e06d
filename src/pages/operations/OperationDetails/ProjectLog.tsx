/*
 * Lists the steps taken on a report as a timeline, with a way to phone whoever took a step. The
 * answer holds all steps at once, so `onlyPage` presents it to the paged list as a single page.
 * Loading is held back while the screen is not shown.
 */
import { useState } from 'react';
import { PagedList } from '@/component/shared/lists/PagedList';
import { TimelineRow } from '@/component/shared/lists/TimelineRow';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { AppStorage } from '@/core/AppStorage';
import { useIsShown } from '@/core/hooks/useIsShown';
import { onlyPage } from '@/core/paging/pageLoader';
import { isSameId } from '@/core/utils/isSameId';
import { OperationsService } from '@/services/operationsService';
import { callQuestion } from '../parts/CallPhoneButton';

/** Everything that was done with the report behind an order. */
export function ProjectLog({ reportId }: { reportId: string }) {
  // Read once through the initializer and then kept, so storage is not asked again on later
  // renders.
  const [userId] = useState(() => AppStorage.get('Id'));
  // A missing answer is passed on as undefined data. `useIsShown` is a hook and has to stay
  // unconditional inside these options.
  const list = usePagedList(
    async () => onlyPage((await OperationsService.getOperationStewardProjectLog(reportId))?.data),
    [reportId],
    { isWaiting: !useIsShown() },
  );
  // The signed-in user's own steps carry no phone number, so nobody is offered a call to
  // themselves.
  return (
    <PagedList
      list={list}
      skeleton="estateProgressInfo"
      failureText="加载失败, 点击重新加载"
      keyExtractor={({ id }, index) => `${id}-${index}`}
      showsVerticalScrollIndicator={false}
      renderItem={(step, index) => (
        <TimelineRow
          time={step.occurTime}
          previousTime={list.rows[index - 1]?.occurTime}
          isLast={index === list.rows.length - 1}
          timeFormat="HH:mm:ss"
          name={step.userName}
          role={step.userRole}
          marks={[step.status === false && '无效', step.userWorkState || undefined]}
          text={step.action}
          phone={isSameId(step.userId, userId) ? undefined : step.userPhone}
          question={callQuestion}
        />
      )}
    />
  );
}

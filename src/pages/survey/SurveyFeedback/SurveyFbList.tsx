/*
 * Lists the feedback on a survey as a timeline. The service's answer is wrapped by onlyPage so
 * that it fits the paged list. Role `SKM` gets a pencil in the header that leads to the form for a
 * new entry, and the form's event refreshes this list.
 */
import PencilLine from 'lucide-react-native/icons/pencil-line';
import { PagedList } from '@/component/shared/lists/PagedList';
import { TimelineRow } from '@/component/shared/lists/TimelineRow';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { onlyPage } from '@/core/paging/pageLoader';
import type { ScreenProps } from '@/core/routes';
import { surveyApi } from '@/services/surveyService';

/** What was said about the survey of a house; the photographers' administrator can add to it. */
export default function SurveyFbList({ params: { id, role } }: ScreenProps<{ id: string; role: string }>) {
  // The loader takes no page number, since a single request stands for the whole list.
  const list = usePagedList(async () => onlyPage(await surveyApi.surveyFeedBackList(id)), [id]);
  useEvent('refreshSurveyDetail', list.refresh);

  // The index is added to the key because two entries may carry the same time. Each row also gets
  // the time of the row before it, which is undefined for the first.
  return (
    <Page
      title="反馈记录"
      rightIcon={role === 'SKM' ? PencilLine : undefined}
      rightIconLabel="写反馈"
      rightClick={() => NavigationService.goPage({ id }, 'SurveyFbAdd')}
    >
      <PagedList
        list={list}
        skeleton="estateProgressInfo"
        keyExtractor={({ createTime }, index) => createTime + index}
        renderItem={({ createTime, name, feedbackNote }, index) => (
          <TimelineRow
            time={createTime}
            timeFormat="YYYY-MM-DD HH:mm:ss"
            previousTime={list.rows[index - 1]?.createTime}
            isLast={index === list.rows.length - 1}
            name={name}
            text={feedbackNote}
          />
        )}
      />
    </Page>
  );
}

/*
 * Lists the viewings of a house as a timeline, loaded ten at a time. Each row is given the time of
 * the row above it as well as its own, and the text and marks are worked out from the record by
 * shared helpers.
 */
import { PagedList } from '@/component/shared/lists/PagedList';
import { TimelineRow } from '@/component/shared/lists/TimelineRow';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import type { ScreenProps } from '@/core/routes';
import { houseApi } from '@/services/houseService';
import { feedbackText, takeLookMarks } from '../parts/noteMarks';

/** Everybody who has shown a house, the latest first. */
export default function TakeLook({ params: { id } }: ScreenProps<{ id: string }>) {
  const list = usePagedList((page) => houseApi.getHouseTakeLook({ houseId: id, page, size: 10 }), [id]);
  // The first row has no row above, so its previous time is undefined. The last row is judged by
  // what is loaded so far and stops being last when another page is added.
  return (
    <Page title="带看记录">
      <PagedList
        list={list}
        skeleton="companyList"
        renderItem={(look, index) => (
          <TimelineRow
            time={look.createTime}
            previousTime={list.rows[index - 1]?.createTime}
            isLast={index === list.rows.length - 1}
            name={look.name}
            marks={takeLookMarks(look)}
            text={feedbackText(look)}
          />
        )}
      />
    </Page>
  );
}

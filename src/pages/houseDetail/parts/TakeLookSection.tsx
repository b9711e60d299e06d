/*
 * Previews the latest showings of a house as notes, with a way to the complete list.
 */
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { NavigationService } from '@/core/NavigationService';
import { houseApi } from '@/services/houseService';
import { NotePreview } from './NotePreview';
import { feedbackText, takeLookMarks } from './noteMarks';

/**
 * Serves as page size, so no more than these are asked for. The line between notes is drawn under
 * the first one only, which suits two.
 */
const SHOWN = 2;

/** Who showed the house last, and what the customer said. */
export function TakeLookSection({ houseId, isShowButton }: { houseId: string; isShowButton: boolean }) {
  // A missing answer or missing data becomes an empty list, so the map below has something to run
  // on. The way to all showings needs isShowButton and at least one loaded entry.
  const takeLooks = useLoad(
    async () => (await houseApi.getHouseTakeLook({ houseId, page: 1, size: SHOWN }))?.data ?? [],
    [],
  );
  useEvent('refreshWeihuDetail', () => void takeLooks.reload());
  const showAll = () => NavigationService.goPage({ id: houseId }, 'TakeLook');

  return (
    <LoadedCard title="带看" load={takeLooks} onMore={isShowButton && takeLooks.data?.length ? showAll : undefined}>
      {(takeLookList) =>
        takeLookList.map((look, index) => (
          <NotePreview
            key={look.id}
            isFirst={index === 0}
            photo={look.onePhotoId}
            name={look.name}
            time={look.createTime}
            marks={takeLookMarks(look)}
            text={feedbackText(look)}
          />
        ))
      }
    </LoadedCard>
  );
}

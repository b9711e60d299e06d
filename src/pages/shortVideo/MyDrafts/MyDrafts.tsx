/*
 * Lays the user's drafts out as a grid by giving the paged list rows of three instead of single
 * drafts. One list object feeds the grid and reloads on an event; deleting a draft goes through
 * the question that the modal shows.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { type UserVideo, VIDEO_STATUS } from '@/services/shortVideoRecords';
import { shortVideoApi } from '@/services/shortVideoService';
import { DraftCell } from '../parts/DraftCell';
import { useVideoDeletion } from '../parts/useVideoDeletion';
import { watchVideo } from '../parts/watchVideo';

/** Every draft of the user, three to a row. */
export default function MyDrafts() {
  const list = usePagedList(
    (page) => shortVideoApi.getMyShortVideoList({ page, size: 10, status: VIDEO_STATUS.draft }),
    [],
  );
  const { askToDelete, question } = useVideoDeletion('确定删除吗？');
  useEvent('refreshShortVideoDraftList', list.refresh);

  // The toast comes up only when watchVideo returns something falsy.
  const watch = (draft: UserVideo) => watchVideo(draft) || Toast.show('视频处理中，赞无法预览');

  return (
    <Page title="我的草稿">
      <PagedList
        list={{ ...list, rows: inThrees(list.rows) }}
        skeleton="examineList"
        keyExtractor={([first]) => first.id}
        rowHeight={() => ROW}
        onEndReachedThreshold={0.1}
        renderItem={(drafts) => (
          <View style={styles.row}>
            {drafts.map((draft) => (
              <DraftCell
                key={draft.id}
                draft={draft}
                size={CELL}
                icon={Ellipsis}
                onPress={() => watch(draft)}
                onDelete={() => askToDelete(draft, VIDEO_STATUS.draft)}
              />
            ))}
          </View>
        )}
      />
      <ConfirmModal {...question} />
    </Page>
  );
}

/**
 * Seven drafts give ceil(7 / 3) = 3 rows of 3, 3 and 1, and none give no rows. No row is ever
 * empty, which keyExtractor relies on when it reads the first draft's id.
 */
const inThrees = (drafts: UserVideo[]) =>
  Array.from({ length: Math.ceil(drafts.length / 3) }, (_, row) => drafts.slice(row * 3, row * 3 + 3));

const GAP = scaleSize(24);
/**
 * The 96 is made of two side paddings and two gaps of 24; the 1 taken off leaves the three cells a
 * little slack.
 */
const CELL = (deviceWidth - scaleSize(96)) / 3 - 1;
/**
 * The top padding counts into the row's height, so rowHeight and the style must both use this
 * value.
 */
const ROW = CELL + GAP;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, height: ROW, paddingTop: GAP, paddingHorizontal: GAP },
});

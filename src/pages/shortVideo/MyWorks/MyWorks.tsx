/*
 * Shows the user's published videos as a paged list, one to a row, ten to a page. The list is
 * reloaded from two sides, by an event and by a row that reports itself outdated, while a deletion
 * first goes through the question in the modal.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { StyleSheet, View } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { VIDEO_STATUS } from '@/services/shortVideoRecords';
import { shortVideoApi } from '@/services/shortVideoService';
import { useVideoDeletion } from '../parts/useVideoDeletion';
import { WORK_ROW, WorkRow } from '../parts/WorkRow';

/** Everything that the user has published. */
export default function MyWorks() {
  // Differs from a query for drafts only in its status; askToDelete below is given the same
  // status.
  const list = usePagedList(
    (page) => shortVideoApi.getMyShortVideoList({ page, size: 10, status: VIDEO_STATUS.work }),
    [],
  );
  const { askToDelete, question } = useVideoDeletion();
  useEvent('refreshShortVideoOpusList', list.refresh);

  return (
    <Page title="我的作品">
      <PagedList
        list={list}
        skeleton="companyList"
        rowHeight={() => WORK_ROW + GAP}
        renderItem={(work) => (
          <View style={styles.row}>
            <WorkRow
              work={work}
              icon={Ellipsis}
              onDelete={() => askToDelete(work, VIDEO_STATUS.work)}
              onOutdated={list.refresh}
            />
          </View>
        )}
      />
      <ConfirmModal {...question} />
    </Page>
  );
}

/**
 * It is both the padding above a row and part of rowHeight. If only one of them changed, the list
 * would reckon with heights that the rows don't have.
 */
const GAP = scaleSize(16);

const styles = StyleSheet.create({ row: { paddingTop: GAP, paddingHorizontal: scaleSize(24) } });

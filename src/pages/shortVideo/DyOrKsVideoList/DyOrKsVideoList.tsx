/*
 * Lists the videos of one account page by page, under a title that names its platform. A press
 * opens the video through the shared busy runner.
 */
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { platformOf } from '@/component/shared/media/videoPlatforms';
import { Page } from '@/component/shared/page/Page';
import { useBusy } from '@/core/hooks/useBusy';
import type { ScreenProps } from '@/core/routes';
import type { AccountType, BoundAccount } from '@/services/shortVideoRecords';
import { getAccountVideos } from '../parts/accountVideos';
import { openAccountVideo } from '../parts/openAccountVideo';
import { ACCOUNT_VIDEO_ROW, AccountVideoRow } from './AccountVideoRow';

interface Params {
  accountType: AccountType;
  accountDetails: BoundAccount;
}

/** The videos of one bound account. */
export default function DyOrKsVideoList({ params }: ScreenProps<Params>) {
  const { accountType, accountDetails } = params;
  // The account's type and id are both asked with and listed as dependencies, so that pages of one
  // account do not pass for those of another.
  const list = usePagedList(
    (page) => getAccountVideos(accountType, accountDetails.id, page),
    [accountType, accountDetails.id],
  );
  // Only the runner is needed here, the busy flag is left out. All rows share it.
  const [, run] = useBusy();

  // Rows are keyed by their place, as the videos come in two shapes. Their height is the same for
  // each video.
  return (
    <Page title={`我的${platformOf(accountType).name}视频`}>
      <PagedList
        list={list}
        skeleton="companyList"
        keyExtractor={(_video, place) => String(place)}
        rowHeight={() => ACCOUNT_VIDEO_ROW}
        onEndReachedThreshold={0.3}
        renderItem={(video) => (
          <AccountVideoRow video={video} onPress={() => run(() => openAccountVideo(accountDetails, video))} />
        )}
      />
    </Page>
  );
}

import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useBusy } from '@/core/hooks/useBusy';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { ScreenProps } from '@/core/routes';
import type { AccountType, BoundAccount, DouyinVideo, KuaishouVideo } from '@/services/shortVideoRecords';
import { shortVideoApi } from '@/services/shortVideoService';
import { openAccountVideo } from '../openAccountVideo';
import { platformOf } from '../parts/platforms';
import { ACCOUNT_VIDEO_ROW, AccountVideoRow } from './AccountVideoRow';

interface Params {
  accountType: AccountType;
  accountDetails: BoundAccount;
}

const SIZE = 10;

/** The platforms count by the videos that are there already, and name no total. */
async function getPage({ accountType, accountDetails: { id } }: Params, page: number) {
  const piece = { id, cursor: (page - 1) * SIZE, count: SIZE };
  const data: (DouyinVideo | KuaishouVideo)[] =
    (accountType === 'dy'
      ? (await shortVideoApi.getDyVideoList(piece)).list
      : await shortVideoApi.getKsVideoList(piece)) ?? [];
  const known = piece.cursor + data.length;
  const reply: PagedListReply<DouyinVideo | KuaishouVideo> = {
    data,
    page,
    totalPages: data.length < SIZE ? page : page + 1,
    totalRecords: known,
  };
  return reply;
}

/** The videos of one bound account. */
export default function DyOrKsVideoList({ params }: ScreenProps<Params>) {
  const { accountType, accountDetails } = params;
  const list = usePagedList((page) => getPage(params, page), [accountType, accountDetails.id]);
  const [, run] = useBusy();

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

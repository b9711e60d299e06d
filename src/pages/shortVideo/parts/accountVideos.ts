import type { PagedListReply } from '@/core/paging/pageLoader';
import type { AccountType, DouyinVideo, KuaishouVideo } from '@/services/shortVideoRecords';
import { shortVideoApi } from '@/services/shortVideoService';

export type AccountVideo = DouyinVideo | KuaishouVideo;

const SIZE = 10;

/** The videos of a bound account. The platforms count by those that are there already, and name no total. */
export async function getAccountVideos(
  accountType: AccountType,
  id: string,
  page: number,
): Promise<PagedListReply<AccountVideo>> {
  const piece = { id, cursor: (page - 1) * SIZE, count: SIZE };
  const data: AccountVideo[] =
    (accountType === 'dy'
      ? (await shortVideoApi.getDyVideoList(piece)).list
      : await shortVideoApi.getKsVideoList(piece)) ?? [];
  return {
    data,
    page,
    totalPages: data.length < SIZE ? page : page + 1,
    totalRecords: piece.cursor + data.length,
  };
}

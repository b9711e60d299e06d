import type { PagedListReply } from '@/core/paging/pageLoader';
import type { AccountType, AccountVideosQuery, DouyinVideo, KuaishouVideo } from '@/services/shortVideoRecords';
import { shortVideoApi } from '@/services/shortVideoService';

export type AccountVideo = DouyinVideo | KuaishouVideo;

/** So many videos from a place on, the newest first. */
export const getVideosFrom = async (
  accountType: AccountType,
  piece: AccountVideosQuery,
  isShowLoading = false,
): Promise<AccountVideo[]> =>
  (accountType === 'dy'
    ? (await shortVideoApi.getDyVideoList(piece, isShowLoading))?.list
    : await shortVideoApi.getKsVideoList(piece, isShowLoading)) ?? [];

const SIZE = 10;

/** The videos of a bound account. The platforms count by those that are there already, and name no total. */
export async function getAccountVideos(
  accountType: AccountType,
  id: string,
  page: number,
): Promise<PagedListReply<AccountVideo>> {
  const cursor = (page - 1) * SIZE;
  const data = await getVideosFrom(accountType, { id, cursor, count: SIZE });
  return {
    data,
    page,
    totalPages: data.length < SIZE ? page : page + 1,
    totalRecords: cursor + data.length,
  };
}

/*
 * Fetches pages of short videos for the stored region code, which is read anew on each call.
 */
import { AppStorage } from '@/core/AppStorage';
import type { PagedListReply } from '@/core/paging/pageLoader';
import { type ConsumerVideo, consumerVideoApi } from '@/services/consumerVideoService';

const PAGE_SIZE = 10;

const cityCode = () => AppStorage.get('regionCode') ?? '';

/** The short videos of the user's city; there is always another page. */
export async function loadCityFeed(page: number, isSilent: boolean): Promise<PagedListReply<ConsumerVideo>> {
  const token = `Bearer ${AppStorage.get('UserToken')}`;
  const data = (await consumerVideoApi.getCShortVideoList({ page, cityCode: cityCode(), token }, isSilent)) ?? [];
  // Claims one page beyond the current one, however many rows came: page 3 gives totalPages 4 and
  // totalRecords 30.
  return { data, page, totalPages: page + 1, totalRecords: page * PAGE_SIZE };
}

export const loadHouseFeed = (page: number, isSilent: boolean) =>
  consumerVideoApi.getHouseShortVideoList({ page, size: PAGE_SIZE, cityCode: cityCode() }, isSilent);

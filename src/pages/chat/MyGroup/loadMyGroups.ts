import type { PagedListReply } from '@/core/paging/pageLoader';
import { FAILED, imService, type MyGroup } from '@/services/imService';

const PAGE_SIZE = 10;

/** The server names no totals: a page that is not full is the last one. */
export async function loadMyGroups(page: number): Promise<PagedListReply<MyGroup>> {
  const reply = await imService.getMyGroupList({ page, size: PAGE_SIZE });
  const data = reply === FAILED ? [] : (reply ?? []);
  return {
    data,
    page,
    totalPages: data.length < PAGE_SIZE ? page : page + 1,
    totalRecords: (page - 1) * PAGE_SIZE + data.length,
  };
}

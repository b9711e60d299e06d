/*
 * Holds the sort options whose orderType and seq go into the list query. Positions matter:
 * orderKinds points at the descending options with 2, 4, 6, 8 and 10, so an entry inserted before
 * them shifts what those numbers select.
 */
import type { OperationOrderBy } from '@/services/operationsRecords';

interface SortOption extends OperationOrderBy {
  name: string;
}

/** How stores and agents can be sorted; the position is what `sortIndex` names. */
export const sortContentList: readonly SortOption[] = [
  { name: '默认排序', orderType: null, seq: 1 },
  { name: '报备数正序', orderType: 1, seq: 0 },
  { name: '报备数倒序', orderType: 1, seq: 1 },
  { name: '带看数正序', orderType: 3, seq: 0 },
  { name: '带看数倒序', orderType: 3, seq: 1 },
  { name: '认购数正序', orderType: 2, seq: 0 },
  { name: '认购数倒序', orderType: 2, seq: 1 },
  { name: '草网签数正序', orderType: 4, seq: 0 },
  { name: '草网签数倒序', orderType: 4, seq: 1 },
  { name: '成销数正序', orderType: 5, seq: 0 },
  { name: '成销数倒序', orderType: 5, seq: 1 },
];

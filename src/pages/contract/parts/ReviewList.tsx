/*
 * Lists reviews page by page, either waiting or decided, for a search text and a day. Both kinds
 * share the loading and differ in the type they ask for, the row they draw and its height. Keys
 * join the contract with its approval time, so a contract reviewed at two times can stand in the
 * list twice.
 */
import { useContractRowHeight } from '@/component/shared/contracts/ContractRowCard';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useRenewal } from '@/component/shared/lists/useRenewal';
import type { Authenticate } from '@/core/api/Authenticate';
import { useEvent } from '@/core/events';
import { useIsShown } from '@/core/hooks/useIsShown';
import type { ContractLists } from './contractLists';
import { openContract } from './openContract';
import { PENDING_ROW, PendingRow, PROCESSED_ROW, ProcessedRow } from './ReviewRow';

interface Props {
  lists: ContractLists;
  rights: Authenticate;
  isPending: boolean;
  searchText: string;
  /** Empty for every day. */
  day: string;
}

/** What waits for the reviewer, or what he has decided. */
export function ReviewList({ lists, rights, isPending, searchText, day }: Props) {
  // `isPending` is not among the values that restart the list, so an instance must keep it for
  // life; ContractsPage mounts one list for each kind. The day goes out as both start and end, or
  // as null for every day.
  const list = usePagedList(
    (page) =>
      lists.loadReviews({
        pageIndex: page,
        pageSize: 10,
        anyWhere: searchText,
        approvalStartTime: day || null,
        approvalEndTime: day || null,
        examineType: isPending ? 1 : 2,
      }),
    [searchText, day],
    { isWaiting: !useIsShown() },
  );
  useRenewal(list.renew, 'RefreshContractList');
  // A second event leads to the same renewal, so a change announced under either name brings the
  // list up to date.
  useEvent('refreshApprovalCenter', list.renew);

  // The kind of list supplies the button's text, the right it needs and what it opens; without
  // that right the pending row stays but has no button.
  const { text, right, open } = lists.review;
  const rowHeight = useContractRowHeight(isPending ? PENDING_ROW : PROCESSED_ROW);
  return (
    <PagedList
      list={list}
      skeleton="contractList"
      keyExtractor={({ contractId, approvalTime }) => `${contractId} ${approvalTime}`}
      rowHeight={() => rowHeight}
      onEndReachedThreshold={0.1}
      renderItem={(row) => {
        const onPress = () => openContract(row, lists.isRental, isPending ? 'Pending' : 'Processed');
        // Decided rows leave here, before the button is made, so they can only be opened.
        if (!isPending) return <ProcessedRow row={row} onPress={onPress} />;
        return (
          <PendingRow
            row={row}
            onPress={onPress}
            review={rights[right] ? { text, onPress: () => open(row) } : undefined}
          />
        );
      }}
    />
  );
}

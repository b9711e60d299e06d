/*
 * Gathers the loads behind a contract's page: the contract, its flow, its receipts, and the
 * records that depend on what the contract says. The first three start at once; change, cancel and
 * creator wait until the contract's data calls for them. One `reload` renews the page's data after
 * events or a new look. The result also carries the steps of the flow and whether the actions can
 * be decided yet.
 */
import { stepsOfFlow } from '@/component/shared/contracts/stepsOfFlow';
import { useContractReading } from '@/component/shared/contracts/useContractReading';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { useEvent } from '@/core/events';
import { type Load, useLoad } from '@/core/hooks/useLoad';
import { contractApi, contractCollectionApi } from '@/services/contractService';
import { personalCenterApi } from '@/services/personalCenterService';

interface Options {
  id: string;
  isRental: boolean;
  /** Takes a contract in the simple form for one in all its terms. */
  ignoresMode: boolean;
}

/**
 * Data counts even while a load runs again, and a failed load counts as ended too, so failed
 * receipts do not keep the actions back for good.
 */
const hasEnded = ({ data, status }: Load<unknown>) => data !== undefined || status !== 'loading';

/** A contract with all that its page shows of it. */
export function useContract({ id, isRental, ignoresMode }: Options) {
  const readContract = useContractReading();
  const contract = useLoad(() => readContract(id, isRental), [id, isRental]);
  const flow = useLoad(() => contractApi.getOrderStatusFlow(id, isRental), [id, isRental]);
  const receipts = useLoad(() => contractCollectionApi.totalReceipts(id), [id]);

  // Before the contract is there the flags are undefined and createId is empty, which keeps the
  // three dependent loads waiting.
  const { showChange, showCancel, createId = '', contractMode } = contract.data ?? {};
  // Returns a loader and does not call it, so a load that waits sends no request.
  const record = (type: 1 | 2) => () => contractApi.getContractChangeInfo({ type, contractId: id });
  const change = useLoad(record(1), [id], { isWaiting: showChange !== 1 });
  const cancel = useLoad(record(2), [id], { isWaiting: showCancel !== 1 });
  const creator = useLoad(() => personalCenterApi.getUserDetailCardInfo(createId), [createId], {
    isWaiting: !createId,
  });

  const reload = () => {
    contract.reload();
    flow.reload();
    receipts.reload();
    // Uses the same condition as the load itself, so a record that the contract does not call for
    // is not fetched by a reload either.
    if (showChange === 1) change.reload();
    if (showCancel === 1) cancel.reload();
  };
  useEvent('RefreshContractDetail', reload);
  useEvent('RefreshPreOwnedContractDetail', reload);
  useNewLook(reload);

  const isSimple = contractMode === 2 && !ignoresMode;
  return {
    contract,
    flow,
    receipts,
    change,
    cancel,
    creator,
    reload,
    isSimple,
    progress: stepsOfFlow(flow.data ?? [], { isRental, isSimple }),
    /** What can be done depends on what was paid and whether the contract was terminated. */
    isActionKnown: contract.data !== undefined && hasEnded(receipts) && (showCancel !== 1 || hasEnded(cancel)),
  };
}

export type ContractLoads = ReturnType<typeof useContract>;

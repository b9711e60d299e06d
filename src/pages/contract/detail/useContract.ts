import { Toast } from '@/component/PQComponent/Toast';
import { stepsOfFlow } from '@/component/shared/contracts/stepsOfFlow';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { useEvent } from '@/core/events';
import { type Load, useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import type { ReplyEnvelope } from '@/core/http/RequestOptions';
import { contractApi, contractCollectionApi } from '@/services/contractService';
import { personalCenterApi } from '@/services/personalCenterService';

const NOT_FOR_YOU = -501;
const READING_TIME = 1500;

interface Options {
  id: string;
  isRental: boolean;
  /** Takes a contract in the simple form for one in all its terms. */
  ignoresMode: boolean;
}

const hasEnded = ({ data, status }: Load<unknown>) => data !== undefined || status !== 'loading';

/** A contract with all that its page shows of it. */
export function useContract({ id, isRental, ignoresMode }: Options) {
  const { leaveAfter } = useScreen();
  const contract = useLoad(async () => {
    try {
      return await contractApi.getContractDetail(id, isRental);
    } catch (error) {
      const { code, errorMsg } = error as ReplyEnvelope;
      if (code === NOT_FOR_YOU && errorMsg) {
        Toast.show(errorMsg);
        leaveAfter(READING_TIME);
      }
      throw error;
    }
  }, [id, isRental]);
  const flow = useLoad(() => contractApi.getOrderStatusFlow(id, isRental), [id, isRental]);
  const receipts = useLoad(() => contractCollectionApi.totalReceipts(id), [id]);

  const { showChange, showCancel, createId = '', contractMode } = contract.data ?? {};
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

import { Toast } from '@/component/PQComponent/Toast';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { NavigationService } from '@/core/NavigationService';
import type { ContractReviewDecision } from '@/services/contractRecords';
import { contractReviewApi } from '@/services/contractService';

/** The list of such contracts where it is open, for the next review; else the reviewer's tab, if there is one. */
function backToContracts(business?: string | null) {
  const { tabbercontract } = AppStorage.get('Authenticate') ?? {};
  const list = business === '二手买卖' ? 'LContractList' : 'RentContractList';
  const isOpen = NavigationService.navigation?.getState().routes.some(({ name }) => name === list);
  NavigationService.goPage({}, tabbercontract && !isOpen ? 'RootPage' : list);
}

/** Passes a contract or sends it back, one tap at a time, and returns to where the reviewer works. */
export function useReviewDecision(business?: string | null) {
  const [, run] = useBusy();
  const isOpen = useIsOpen();

  return (decision: ContractReviewDecision) =>
    run(async () => {
      try {
        await contractReviewApi.approvedOrRejectContract(decision);
      } catch {
        // The request has said why; somebody else may have decided meanwhile.
        events.emit('refreshApprovalCenter');
        return;
      }
      events.emit('RefreshContractList', {});
      events.emit('refreshApprovalCenter');
      if (isOpen()) backToContracts(business);
      Toast.show(decision.isPass === 1 ? '已通过' : '已驳回');
    });
}

import { useRef } from 'react';
import { useLoad } from '@/core/hooks/useLoad';
import { surroundings } from '@/core/surroundings';
import { contractApi } from '@/services/contractService';

/** The contract of a preview, which has nothing to show before it is there; `isQuiet` leaves the last message in sight. */
export function usePreviewedContract(contractId: string, isRental: boolean, isQuiet = false) {
  const isThere = useRef(isQuiet);
  return useLoad(async () => {
    const endLoading = isThere.current ? undefined : surroundings.showLoading();
    try {
      const contract = await contractApi.getContractDetail(contractId, isRental);
      isThere.current = true;
      return contract;
    } finally {
      endLoading?.();
    }
  }, [contractId, isRental]);
}

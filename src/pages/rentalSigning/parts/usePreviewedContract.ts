import { useLoad } from '@/core/hooks/useLoad';
import { surroundings } from '@/core/surroundings';
import { contractApi } from '@/services/contractService';

/** The contract of a preview, which has nothing to show before it is there. */
export const usePreviewedContract = (contractId: string, isRental: boolean) =>
  useLoad(async () => {
    const endLoading = surroundings.showLoading();
    try {
      return await contractApi.getContractDetail(contractId, isRental);
    } finally {
      endLoading();
    }
  }, [contractId, isRental]);

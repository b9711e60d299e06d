import { Toast } from '@/component/PQComponent/Toast';
import { useScreen } from '@/core/hooks/useScreen';
import type { ReplyEnvelope } from '@/core/http/RequestOptions';
import { contractApi } from '@/services/contractService';

const NOT_FOR_YOU = -501;
const READING_TIME = 1500;

/** Reads a contract; a screen whose user may not see it tells him so and closes. */
export function useContractReading() {
  const { leaveAfter } = useScreen();
  return async (id: string, isRental: boolean) => {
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
  };
}

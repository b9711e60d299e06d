import { useEffect, useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { refusalOfAmount } from '@/core/feeRules';
import { useBusy } from '@/core/hooks/useBusy';
import type { ReplyEnvelope } from '@/core/http/RequestOptions';
import { type CollectionRequest, collectionApi } from '@/services/collectionService';
import { loadFeeAmounts } from '../feeAmounts';

const TIMED_OUT = 408;

/** Without an answer nobody knows whether a newer code has taken the place of the one shown. */
function wasAnswered(error: unknown) {
  const { code } = error as Partial<ReplyEnvelope>;
  return code !== undefined && code !== TIMED_OUT;
}

/** The code with the amount that it takes: both change together, once the platform has agreed. */
export function usePaymentCode({ contractId, price, remark, payRole, payType }: CollectionRequest, isRental: boolean) {
  const [code, setCode] = useState<{ price: number; picture?: string }>({ price });
  const [isMaking, run] = useBusy();

  const withdraw = () => setCode((shown) => ({ price: shown.price }));
  const make = async (amount: number) => {
    try {
      const payment = { contractId, price: amount, remark, payRole, payType };
      setCode({ price: amount, picture: await collectionApi.contractList(payment) });
    } catch (error) {
      if (!wasAnswered(error)) withdraw();
    }
  };
  const makeAgain = () => run(() => make(code.price));

  /** The code shown may have been paid meanwhile, so what is owed is asked for again. */
  const changeAmount = (amount: number) =>
    run(async () => {
      const fee = await loadFeeAmounts(contractId).catch(() => undefined);
      if (!fee) return;
      const refusal = refusalOfAmount(amount, { isRental, ...fee });
      if (refusal) Toast.show(refusal);
      else await make(amount);
    });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the first code is made once
  useEffect(() => void makeAgain(), []);

  return { ...code, isMaking, makeAgain, changeAmount, withdraw };
}

import { useEffect, useRef } from 'react';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { fixTwo } from '@/core/utils/money';
import { contractCollectionApi } from '@/services/contractService';

interface Options {
  contractId: string;
  /** What had come before the code was shown, in 元, if that is known. */
  receivedBefore?: number;
  onPaid: (amount: number) => void;
}

const WAIT = 500;

/** However the code is left, the amounts below it load again; its arrow finds out as well whether it was paid. */
export function useLeavingCode({ contractId, receivedBefore, onPaid }: Options) {
  const { closeScreen, leaveAfter } = useScreen();
  const isLeft = useRef(false);
  useEffect(
    () => () => {
      if (!isLeft.current) events.emit('refreshContractEdit');
    },
    [],
  );

  return () => {
    if (isLeft.current) return;
    isLeft.current = true;
    events.emit('RefreshContractDetail');
    events.emit('refreshContractEdit');

    let received = receivedBefore;
    const remember = (total: number) => {
      received = total;
    };
    contractCollectionApi.totalReceipts(contractId).then(remember, () => undefined);
    leaveAfter(WAIT, () => {
      const amount = receivedBefore === undefined ? 0 : Number(fixTwo((received ?? 0) - receivedBefore));
      if (amount > 0) onPaid(amount);
      else closeScreen();
    });
  };
}

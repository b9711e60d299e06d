/*
 * Handles the way out of a payment code: it triggers the refreshes, asks for the contract's
 * receipts and, after a fixed wait, goes to the success screen or just closes. An unmount without
 * the arrow emits a refresh alone.
 */
import { useEffect, useRef } from 'react';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import type { CollectionRecord } from '@/services/contractRecords';
import { contractCollectionApi } from '@/services/contractService';
import { broughtBy, type ShownCodes } from '../feeAmounts';

interface Options extends Omit<ShownCodes, 'prices'> {
  contractId: string;
  /** Of the code shown at present. */
  price: number;
  onPaid: (amount: number, isAllPaid: boolean) => void;
}

const WAIT = 500;

/** However the code is left, the amounts below it load again; its arrow finds out as well whether it was paid. */
export function useLeavingCode(options: Options) {
  const { contractId, onPaid } = options;
  const { closeScreen, leaveAfter } = useScreen();
  const isLeft = useRef(false);
  const prices = useRef(new Set<number>());
  // Collects prices over all renders, since a replaced code may have been paid too: after a change
  // from 100 to 150.2, receipts of either amount count.
  prices.current.add(options.price);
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

    let brought = { amount: 0, isAllPaid: false };
    const look = (receipts: CollectionRecord[] | null) => {
      brought = broughtBy({ ...options, prices: prices.current }, receipts ?? []);
    };
    contractCollectionApi.contractCollectionRecord(contractId).then(look, () => undefined);
    // Receipts that arrive after the wait are not considered; amount is then still 0 and the
    // screen closes.
    leaveAfter(WAIT, () => (brought.amount ? onPaid(brought.amount, brought.isAllPaid) : closeScreen()));
  };
}

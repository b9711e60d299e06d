/*
 * Holds one screen's choice of keys; withRow works out the next array from the current one, the
 * tapped key and the limit.
 */
import { useState } from 'react';
import { withRow } from '@/component/shared/lists/rowChoice';
import type { KeyRecord } from '@/services/keyService';

export const MOST_KEYS = 5;

/** The keys that are taken or judged together. */
export function useKeyChoice() {
  const [selectArray, setSelectArray] = useState<KeyRecord[]>([]);
  return {
    selectArray,
    setSelectArray,
    selectItemFun: (key: KeyRecord) => setSelectArray(withRow(selectArray, key, MOST_KEYS)),
  };
}

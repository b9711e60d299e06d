import { useState } from 'react';
import { Toast } from '@/component/PQComponent';
import type { KeyRecord } from '@/services/keyService';

export const MOST_KEYS = 5;

export const isAmong = (keys: readonly KeyRecord[], { id }: KeyRecord) => keys.some((key) => key.id === id);

/** A chosen key leaves the choice, another one joins it while there is room. */
function toggled(keys: KeyRecord[], key: KeyRecord) {
  if (isAmong(keys, key)) return keys.filter(({ id }) => id !== key.id);
  if (keys.length < MOST_KEYS) return [...keys, key];
  Toast.show(`最多选择${MOST_KEYS}项`);
  return keys;
}

/** The keys that are taken or judged together. */
export function useKeyChoice() {
  const [selectArray, setSelectArray] = useState<KeyRecord[]>([]);
  return {
    selectArray,
    setSelectArray,
    selectItemFun: (key: KeyRecord) => setSelectArray(toggled(selectArray, key)),
  };
}

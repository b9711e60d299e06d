import { AppStorage } from '@/core/AppStorage';
import type { SearchedText } from '@/core/storedValues';

/** Kept over a sign-out: what was searched for on this phone, by house kind. */
const KEY = 'SearchKeyWordsCache';
const KEPT = 10;

const textOf = (entry: SearchedText) => (typeof entry === 'string' ? entry : entry.keyWord);
const readAll = () => AppStorage.get(KEY) ?? {};

export const searchHistory = {
  of: (kind: number) => (readAll()[kind] ?? []).map(textOf),

  /** The newest first, each text once. */
  add(kind: number, keyWord: string) {
    const text = keyWord.trim();
    if (!text) return;
    const others = searchHistory.of(kind).filter((known) => known !== text);
    AppStorage.save(KEY, { ...readAll(), [kind]: [text, ...others].slice(0, KEPT) });
  },

  clear: (kind: number) => AppStorage.save(KEY, { ...readAll(), [kind]: [] }),
};

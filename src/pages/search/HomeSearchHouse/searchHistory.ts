import { AppStorage } from '@/core/AppStorage';

/** Kept over a sign-out: what was searched for on this phone, by house kind. */
const KEY = 'SearchKeyWordsCache';
const KEPT = 10;

/** An entry is the text itself, or a record that an earlier version stored. */
type Entry = string | { keyWord: string };
type History = Record<number, Entry[] | undefined>;

const textOf = (entry: Entry) => (typeof entry === 'string' ? entry : entry.keyWord);
const readAll = () => AppStorage.get<History>(KEY) ?? {};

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

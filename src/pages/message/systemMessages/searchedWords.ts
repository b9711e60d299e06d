import { AppStorage } from '@/core/AppStorage';

const KEY = 'MessageSearchWords';
const KEPT = 10;

/** What was searched for among the system messages, the newest first. */
export const searchedWords = {
  all: () => AppStorage.get<string[]>(KEY) ?? [],

  add(word: string) {
    const others = searchedWords.all().filter((known) => known !== word);
    AppStorage.save(KEY, [word, ...others].slice(0, KEPT));
  },
};

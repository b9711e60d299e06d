import { useState } from 'react';
import { AppStorage } from '@/core/AppStorage';

const keywordsCacheKey = 'ShortVideoSearchKeywordsCache';
const MOST = 20;

/** The newest first, each once. */
export function setHistoryItemToFirst(history: string[], keyword: string) {
  if (!keyword || history[0] === keyword) return history;
  return [keyword, ...history.filter((known) => known !== keyword)].slice(0, MOST);
}

/** What the user has searched for in his city; others who use this phone have a list of their own. */
export function useKeywordHistory() {
  const [userCacheKey] = useState(() => `${AppStorage.get('regionCode') ?? ''}-${AppStorage.get('Id') ?? ''}`);
  const [historyKeyWords, setHistory] = useState(() => AppStorage.get(keywordsCacheKey)?.[userCacheKey] ?? []);

  const write = (history: string[]) => {
    if (history === historyKeyWords) return;
    setHistory(history);
    AppStorage.save(keywordsCacheKey, { ...AppStorage.get(keywordsCacheKey), [userCacheKey]: history });
  };
  return {
    historyKeyWords,
    keywordsDeviceStorage: (keyword: string) => write(setHistoryItemToFirst(historyKeyWords, keyword)),
    deleteKeyWords: (keyword: string) => write(historyKeyWords.filter((known) => known !== keyword)),
  };
}

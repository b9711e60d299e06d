import { useState } from 'react';
import { useNewLook } from '@/component/shared/page/useNewLook';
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
  const read = () => AppStorage.get(keywordsCacheKey)?.[userCacheKey] ?? [];
  const [historyKeyWords, setHistory] = useState(read);
  // The list of what was found searches as well.
  useNewLook(() => setHistory(read()));

  const write = (history: string[]) => {
    setHistory(history);
    AppStorage.save(keywordsCacheKey, { ...AppStorage.get(keywordsCacheKey), [userCacheKey]: history });
  };
  return {
    historyKeyWords,
    keywordsDeviceStorage: (keyword: string) => write(setHistoryItemToFirst(historyKeyWords, keyword)),
    deleteKeyWords: (keyword: string) => write(historyKeyWords.filter((known) => known !== keyword)),
  };
}

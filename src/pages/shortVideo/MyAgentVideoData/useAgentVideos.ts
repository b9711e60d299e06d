import { useState } from 'react';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { shortVideoApi } from '@/services/shortVideoService';

/** What the list is of; every choice, the same once more included, loads it. */
interface Choice {
  /** 0 agents, 1 stores. */
  tabIndex: number;
  /** 0, 1 and 2 stand for 7, 15 and 30 days. */
  dateIndex: number;
  searchContent?: string;
}

/** The rows of agents and those of stores: each keep their own pages, and show the earlier ones until newer are there. */
export function useAgentVideos() {
  const [choice, setChoice] = useState<Choice>({ tabIndex: 0, dateIndex: 0 });
  const { tabIndex, dateIndex, searchContent } = choice;

  const queryOf = (page: number) => ({ page, size: 10, name: searchContent, type: dateIndex });
  const agents = usePagedList((page) => shortVideoApi.getMyAgentUserData(queryOf(page)), [choice], {
    isWaiting: tabIndex !== 0,
    keepsRows: true,
  });
  const stores = usePagedList((page) => shortVideoApi.getMyAgentStoreData(queryOf(page)), [choice], {
    isWaiting: tabIndex !== 1,
    keepsRows: true,
  });

  return {
    ...choice,
    agents,
    stores,
    switchTab: (next: number) => setChoice({ tabIndex: next, dateIndex }),
    switchDate: (next: number) => setChoice({ ...choice, dateIndex: next }),
    search: (next?: string) => setChoice({ ...choice, searchContent: next }),
  };
}

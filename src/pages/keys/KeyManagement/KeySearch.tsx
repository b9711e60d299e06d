import { useEffect, useState } from 'react';
import { SearchLayer } from '@/component/shared/lists/SearchLayer';
import { isLoading, RefreshState } from '@/core/paging/RefreshState';

interface Props {
  isOpen: boolean;
  keyword: string | null;
  /** Of the list that is searched. */
  refreshState: RefreshState;
  onSearch: (keyword: string | null) => void;
  onClose: () => void;
}

/** Stays open until a search has succeeded. */
export function KeySearch({ isOpen, keyword, refreshState, onSearch, onClose }: Props) {
  const [isAsked, setAsked] = useState(false);
  const hasLoaded = !isLoading(refreshState) && refreshState !== RefreshState.Failure;

  // biome-ignore lint/correctness/useExhaustiveDependencies: closes when a load ends, not when one is asked for
  useEffect(() => {
    if (hasLoaded && isAsked) onClose();
    if (hasLoaded) setAsked(false);
  }, [hasLoaded]);

  const search = (text: string) => {
    setAsked(true);
    onSearch(text || null);
  };

  return (
    <SearchLayer
      isOpen={isOpen}
      placeholder="输入小区名称/房源编号搜索"
      text={keyword ?? ''}
      onSearch={search}
      onCancel={(typed) => {
        // What was searched for can only be taken back here.
        if (keyword && !typed) onSearch(null);
        onClose();
      }}
    />
  );
}

/*
 * Loads the members for one tab and search, 15 to a page, and draws them as rows of a fixed
 * height.
 */
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useIsShown } from '@/core/hooks/useIsShown';
import { directoryApi } from '@/services/directoryService';
import type { tabEnum } from './directoryTabs';
import { MEMBER_ROW, MemberRow } from './MemberRow';

const SIZE = 15;

interface Props {
  tab: (typeof tabEnum)[number];
  search: { text: string };
}

export function MemberList({ tab, search }: Props) {
  const { roleType, roleCode } = tab;
  // Compares search by reference, so a new object with the same text loads again. While useIsShown
  // gives false the list is told to wait.
  const list = usePagedList(
    (page) => directoryApi.getDataList({ page, size: SIZE, roleType, roleCode, keyword: search.text }),
    [tab, search],
    { isWaiting: !useIsShown() },
  );
  return (
    <PagedList
      list={list}
      skeleton="findAgent"
      rowHeight={() => MEMBER_ROW}
      onEndReachedThreshold={0.1}
      empty={<NothingFound keyword={search.text} />}
      renderItem={(member) => <MemberRow tab={tab} member={member} />}
    />
  );
}

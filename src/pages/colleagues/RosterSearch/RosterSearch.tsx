/*
 * Searches the roster by name. The search screen hands each keyword down to an inner list, which
 * asks for the matching members ten at a time.
 */
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchScreen } from '@/component/shared/lists/SearchScreen';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { rosterApi } from '@/services/rosterService';
import { ROSTER_ROW, RosterMemberItem } from '../parts/RosterMemberItem';

/** People of the roster by their names. */
export default function RosterSearch() {
  return <SearchScreen placeholder="请输入姓名">{(keyword) => <Found keyword={keyword} />}</SearchScreen>;
}

function Found({ keyword }: { keyword: string }) {
  // The keyword is both sent and listed as a dependency; left out of the latter, the rows could go
  // on answering an earlier word.
  const list = usePagedList((page) => rosterApi.postMemberList({ name: keyword, page, size: 10 }), [keyword]);
  return (
    <PagedList
      list={list}
      skeleton="singleImgeLine"
      rowHeight={() => ROSTER_ROW}
      empty={<EmptyStates Type="searchEmptyData" _Flex />}
      renderItem={(member) => <RosterMemberItem item={member} keyword={keyword} />}
    />
  );
}

import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { personalCenterApi } from '@/services/personalCenterService';
import { MEMBER_ROW, MemberRow } from './MemberRow';

/** The people of a part of the organisation that has no further levels. */
export function Members({ id }: { id: string }) {
  const members = usePagedList(
    (page) => personalCenterApi.getOrganizationalStructureUsers({ size: 10, page, storeId: id }),
    [id],
  );
  return (
    <PagedList
      list={members}
      skeleton="singleImgeLine"
      rowHeight={() => MEMBER_ROW}
      renderItem={(member) => <MemberRow member={member} />}
    />
  );
}

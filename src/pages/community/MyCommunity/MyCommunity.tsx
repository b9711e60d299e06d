/*
 * Lists the user's claimed communities page by page and lets each be given up from its row. A
 * community given up is announced to the other list by an event at once, while its own row is
 * dropped locally a moment later, without loading the pages again. The list is also renewed when
 * 'refreshMyCommunityList' is emitted.
 */
import { useEffect, useRef } from 'react';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { events, useEvent } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { isSameId } from '@/core/utils/isSameId';
import { communityExpertApi } from '@/services/communityService';
import { COMMUNITY_ROW, CommunityRow } from '../parts/CommunityRow';
import { giveUpCommunity } from '../parts/claims';

const SIZE = 20;
/** The message stands before its row goes. */
const REMOVAL_DELAY = 200;

/** The communities that the user has claimed. */
export default function MyCommunity() {
  const list = usePagedList(
    (page) => communityExpertApi.getCommunityList({ name: '', page, size: SIZE, isMyEstate: true }),
    [],
  );
  const [, run] = useBusy();
  // Holds the timers of removals still to come; a ref, since no render depends on them.
  const removals = useRef<ReturnType<typeof setTimeout>[]>([]);
  useEvent('refreshMyCommunityList', list.renew);
  // Reads the ref at unmount, so timers added after the first render are cleared too.
  useEffect(() => () => removals.current.forEach(clearTimeout), []);

  const giveUp = (id: string) =>
    run(async () => {
      // Without a truthy answer the row stays and no event is sent.
      if (!(await giveUpCommunity(id))) return;
      events.emit('refreshExpertVillageList');
      const remove = () => list.changeRows((rows) => rows.filter((row) => !isSameId(row.id, id)));
      removals.current.push(setTimeout(remove, REMOVAL_DELAY));
    });

  return (
    <Page title="我的小区">
      <PagedList
        list={list}
        skeleton="examineList"
        rowHeight={() => COMMUNITY_ROW}
        onEndReachedThreshold={0.2}
        renderItem={(item) => <CommunityRow item={item} isMine onClaim={() => giveUp(item.id)} />}
      />
    </Page>
  );
}

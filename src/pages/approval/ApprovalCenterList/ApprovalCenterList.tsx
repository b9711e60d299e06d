/*
 * Lists approvals in tabs, narrowed by the caller's keyword and by a filter for type and days.
 * Tab, keyword and filter are the dependencies of the paged list, and the page function reads all
 * three for its request. Pulling to refresh, switching tabs and the `refreshApprovalCenter` event
 * also emit `ChangeApprovalCenterNum`, so that listeners hear of a possible change in the numbers.
 */
import Funnel from 'lucide-react-native/icons/funnel';
import { useState } from 'react';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useRenewal } from '@/component/shared/lists/useRenewal';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { events, useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { approvalApi } from '@/services/approvalService';
import { type ApprovalFilter, ApprovalFilterPanel, NO_FILTER } from './ApprovalFilterPanel';
import { ApprovalTaskRow } from './ApprovalTaskRow';

const TABS = [
  { label: '待处理', taskStatus: 1 },
  { label: '已处理', taskStatus: 2 },
  { label: '已发起', taskStatus: 3 },
  { label: '我收到的', taskStatus: 4 },
];

/** The approvals of the message centre, whose search field gives the keyword. */
export function ApprovalCenterList({ keyword }: { keyword: string }) {
  // The last tab comes first: index 3, which asks for `taskStatus` 4. Adding a tab at the end of
  // `TABS` moves this start.
  const [tab, setTab] = useState(TABS.length - 1);
  const [filter, setFilter] = useState<ApprovalFilter>(NO_FILTER);
  const [openPanel, setOpenPanel] = useState<string>();
  const types = useLoad(() => approvalApi.getApprovalTypeList({}), []);

  // Only an undefined type becomes null, so a type of 0 would still count as a filter, both in the
  // request and for the funnel's text.
  const { type = null, days } = filter;
  // A range of one day is sent as both begin and end, since `days[0]` and `days.at(-1)` are then
  // the same entry.
  const list = usePagedList(
    (page) =>
      approvalApi.postApprovalCenterList({
        page,
        size: 10,
        taskStatus: TABS[tab].taskStatus,
        keyword,
        beginTime: days[0] ?? '',
        endTime: days.at(-1) ?? '',
        type,
      }),
    [tab, keyword, filter],
  );
  useRenewal(list.renew, 'refreshApprovalCenter');
  useEvent('refreshApprovalCenter', () => events.emit('ChangeApprovalCenterNum'));
  // Replaces the list's own `refresh` in the props of `PagedList`, and hands back its result so
  // that the caller can still wait for it.
  const refresh = () => {
    events.emit('ChangeApprovalCenterNum');
    return list.refresh();
  };
  const showTab = (index: number) => {
    events.emit('ChangeApprovalCenterNum');
    setTab(index);
  };
  // An open panel is closed from outside by this event; the confirmed filter stays as it was.
  useEvent('messageCenterHideModal', () => setOpenPanel(undefined));

  return (
    <FilterBar
      left={<CaptionTabs captions={TABS.map(({ label }) => label)} index={tab} onChange={showTab} />}
      open={openPanel}
      onOpen={setOpenPanel}
      filters={[
        {
          label: '筛选',
          text: type !== null || days.length ? '筛选' : undefined,
          icon: Funnel,
          panel: (panel) => (
            <ApprovalFilterPanel {...panel} types={types.data ?? []} value={filter} onConfirm={setFilter} />
          ),
        },
      ]}
    >
      <PagedList
        list={{ ...list, refresh }}
        skeleton="contractList"
        keyExtractor={({ taskId }) => taskId}
        renderItem={(task) => <ApprovalTaskRow task={task} />}
        empty={<NothingFound keyword={keyword} />}
      />
    </FilterBar>
  );
}

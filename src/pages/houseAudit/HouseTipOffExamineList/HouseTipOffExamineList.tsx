/*
 * Lists the complaints in four tabs by status, each with its own paged list, and opens on the
 * waiting tab. After a decision, the visible tab and the one it was made on load again at once,
 * while the others are only marked and load when next opened.
 */
import { useEffect, useRef, useState } from 'react';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { tipOffExamineApi } from '@/services/tipOffExamineService';
import { AuditTabs } from '../parts/AuditTabs';
import { auditTabs, WAITING } from '../parts/auditStates';
import { TIP_OFF_ROW, TipOffCard } from './TipOffCard';

const useTipOffs = (status: (typeof auditTabs)[number]['status']) =>
  usePagedList((page) => tipOffExamineApi.getHouseTipOffExamineList({ status, page, size: 10 }), []);

/** The reports of wrong listings, for whoever judges them. */
export default function HouseTipOffExamineList() {
  const [index, setIndex] = useState(auditTabs.findIndex(({ status }) => status === WAITING));
  // Spelled out one by one because hooks can't run in a loop of changing length; the order must
  // stay that of auditTabs, as lists is indexed by tab.
  const [all, waiting, passed, rejected] = auditTabs.map(({ status }) => status);
  const lists = [useTipOffs(all), useTipOffs(waiting), useTipOffs(passed), useTipOffs(rejected)];

  /** Tabs that a decision has changed and nobody has seen since. */
  const outdated = useRef(new Set<number>()).current;
  // Judged on tab 1 with tab 1 open, list 1 renews now and tabs 0, 2 and 3 are marked.
  useEvent('refreshHouseTipOffExamineList', (judgedOn) => {
    for (const [tab, list] of lists.entries()) {
      if (tab === judgedOn || tab === index) void list.renew();
      else outdated.add(tab);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another tab is a reason to load
  useEffect(() => {
    // Set.delete is true only if the tab was marked, so this tests and clears the mark in one
    // step.
    if (outdated.delete(index)) void lists[index].renew();
  }, [index]);

  return (
    <Page title="房源举报审核">
      <AuditTabs
        index={index}
        onChange={setIndex}
        renderPage={(tab) => (
          <PagedList
            list={lists[tab]}
            skeleton="smallList"
            rowHeight={() => TIP_OFF_ROW}
            renderItem={(row) => <TipOffCard row={row} tabIndex={tab} />}
          />
        )}
      />
    </Page>
  );
}

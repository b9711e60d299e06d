/*
 * Lists applications to maintain houses in a sale tab and a rental tab, for managers or for agents
 * depending on the named settings. Each tab keeps its own status filter and house code, and
 * replacing that object makes its list load. A reject screen in the settings is what turns the
 * cards into ones that can be decided on. Passing is done here after a question; rejecting is left
 * to that screen, and the event from the settings brings the lists up to date.
 */
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { ChoicePanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchLayer } from '@/component/shared/lists/SearchLayer';
import { type ChangeablePagedList, usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { surroundings } from '@/core/surroundings';
import { isSameId } from '@/core/utils/isSameId';
import { type MaintainAuditRecord, maintainerApi } from '@/services/maintainerService';
import { applicationStates, PASSED } from '../parts/auditStates';
import { ApplicationCard, applicationHeight } from './ApplicationCard';
import { type ListName, lists as listsByName } from './lists';

/** What a page is asked for; a new one for every search and filter, so that the same asks again. */
interface Asked {
  /**
   * Null asks for every status.
   */
  status: number | null;
  houseCode: string | null;
}

/**
 * The changeable kind is needed because a decision has to renew the list it was made in.
 */
type List = ChangeablePagedList<MaintainAuditRecord>;

/**
 * Shared as the start of both tabs, so it must not be changed in place; ask makes copies.
 */
const everything: Asked = { status: null, houseCode: null };
/**
 * The position is the type sent to the service: 0 for sales, 1 for rentals.
 */
const houseTabArr = ['二手', '租赁'];
/**
 * The position in applicationStates is the status code itself, so reordering that array would
 * change what the filter asks for.
 */
const auditStatusEnum = applicationStates.map(({ text }, value) => ({ label: text, value }));

/** One page, loaded once it is shown. */
const useApplications = (type: 0 | 1, asked: Asked, shown: number) =>
  usePagedList((page) => maintainerApi.postMaintainAuditList({ ...asked, type, page, size: 10 }), [asked], {
    isWaiting: shown !== type,
  });

/** Who wants to look after which house: for managers to decide, or for agents to see what became of it. */
export function ApplicationLists({ name }: { name: ListName }) {
  // Without a rejectScreen the list is read-only: cards get no decision and take the lower
  // heights.
  const { title, reloadsOn, rejectScreen } = listsByName[name];
  const [index, setIndex] = useState(0);
  const [asked, setAsked] = useState([everything, everything]);
  const [isSearching, setSearching] = useState(false);
  const [openFilter, setOpenFilter] = useState<string>();
  // Both hooks run on every render, but with tab 0 open the list of type 1 waits, and only starts
  // once index is 1.
  const pages = [useApplications(0, asked[0], index), useApplications(1, asked[1], index)];
  useEvent(reloadsOn, (judged) => {
    // The event carries the id of the judged application, and only a list that has it among its
    // loaded rows is renewed.
    for (const page of pages) if (page.rows.some(({ id }) => isSameId(id, judged))) void page.renew();
  });

  const { status, houseCode } = asked[index];
  // Merges the change into the open tab, so filter and search add up: {status: null, houseCode:
  // 'A1'} with status 1 becomes {status: 1, houseCode: 'A1'}. The other tab keeps its object and
  // doesn't load.
  const ask = (change: Partial<Asked>) =>
    setAsked(asked.map((held, page) => (page === index ? { ...held, ...change } : held)));
  // Serves sending and cancelling alike; both close the layer and ask again with the text handed
  // over.
  const search = (typed: string) => {
    setSearching(false);
    ask({ houseCode: typed });
  };
  // Closes the filter panel first, as it would otherwise stay open over a tab with another filter.
  const turn = (next: number) => {
    setOpenFilter(undefined);
    setIndex(next);
  };

  return (
    <Page
      title={title}
      rightIcon={Search}
      rightIconLabel="搜索"
      isRightIconActive={Boolean(houseCode)}
      rightClick={() => {
        // Keeps the filter panel and the search layer from being open together.
        setOpenFilter(undefined);
        setSearching(true);
      }}
    >
      <FilterBar
        open={openFilter}
        onOpen={setOpenFilter}
        left={<CaptionTabs captions={houseTabArr} index={index} onChange={turn} />}
        filters={[
          {
            label: '审核状态',
            text: status === null ? undefined : '审核状态',
            // The chosen status is taken over only on confirming; no choice becomes null and so
            // lifts the filter.
            panel: (panel) => (
              <ChoicePanel
                {...panel}
                title="审核状态"
                options={auditStatusEnum}
                value={status ?? undefined}
                onConfirm={(chosen) => ask({ status: chosen ?? null })}
              />
            ),
          },
        ]}
      >
        <TabPages
          index={index}
          pages={pages.map((page, type) => ({
            key: type,
            content: (
              <PagedList
                list={page}
                skeleton="bigList"
                rowHeight={(row) => applicationHeight(row, rejectScreen !== undefined)}
                onEndReachedThreshold={0.1}
                renderItem={(row) => (
                  <ApplicationCard
                    row={row}
                    isForSale={type === 0}
                    decision={rejectScreen && { pass: () => pass(row, page), reject: () => reject(row, rejectScreen) }}
                  />
                )}
              />
            ),
          }))}
        />
      </FilterBar>
      <SearchLayer
        isOpen={isSearching}
        placeholder="请输入房源编号"
        text={houseCode ?? ''}
        onSearch={search}
        onCancel={search}
      />
    </Page>
  );
}

/**
 * Takes the list along with the record, so that the one the card stands in is renewed, whichever
 * tab that is.
 */
const pass = ({ id, houseId }: MaintainAuditRecord, list: List) =>
  surroundings.ask('请确认是否审核通过', async () => {
    try {
      // Needs both the application's id and that of its house.
      await maintainerApi.postMaintainAudit({ houseId, id, status: PASSED });
    } catch {
      // A failed call ends here, so neither the message nor the renewal follows and the row stays
      // as it was.
      return;
    }
    Toast.show('操作成功');
    // Not waited for, so the question is done with before the list has loaded.
    void list.renew();
  });

/**
 * Only opens the screen, with the whole record as houseData; no list is renewed here.
 */
const reject = (houseData: MaintainAuditRecord, screen: 'MaintenanceDiskReject' | 'TurntableAuditReject') =>
  NavigationService.goPage({ houseData }, screen);

/*
 * Shows the call records in two tabs, sales and rentals, each with its own paged list and its own
 * filter by answer. The tab index decides which kind the filter bar reads and changes. Filters are
 * held by kind, so going to the other tab and back keeps them. The recordings object is made here
 * once and shared by both lists.
 */
import { useState } from 'react';
import { ChoicePanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { type Recordings, useRecordings } from '@/component/shared/media/useRecordings';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { useIsShown } from '@/core/hooks/useIsShown';
import { phoneRecordService } from '@/services/phoneRecordService';
import { OwnerCallCard } from './OwnerCallCard';

/**
 * `type` goes to the service as it stands and is also the key of the filters and pages; `as const`
 * keeps the two values as literal types for `Kind`.
 */
const kinds = [
  { type: 'tradeHouse', title: '买卖' },
  { type: 'rentHouse', title: '租赁' },
] as const;

type Kind = (typeof kinds)[number]['type'];

/**
 * Means no filter, and lives in the panel alone. It can be neither 0 nor 1, which are real
 * answers.
 */
const ALL = -1;
const answers = [
  { label: '全部', value: ALL },
  { label: '未接听', value: 0 },
  { label: '已接听', value: 1 },
] as const;

/** What agents have said to the owners of houses. */
export default function OwnerCallRecords() {
  const [index, setIndex] = useState(0);
  const [panel, setPanel] = useState<string>();
  // A kind without an entry is not filtered: `{ rentHouse: 0 }` shows unanswered calls for rentals
  // and leaves the sales whole.
  const [applied, setApplied] = useState<Partial<Record<Kind, 0 | 1>>>({});
  const recordings = useRecordings();
  const { type } = kinds[index];
  const answer = applied[type];

  const showKind = (next: number) => {
    // An open panel belongs to the filter of the tab being left, so it is closed along with the
    // change.
    setPanel(undefined);
    setIndex(next);
  };

  return (
    <Page title="语音记录" hideUnderLine>
      <FilterBar
        left={<CaptionTabs captions={kinds.map(({ title }) => title)} index={index} onChange={showKind} />}
        open={panel}
        onOpen={setPanel}
        filters={[
          {
            label: '接听状态',
            text: answers.find(({ value }) => value === answer)?.label,
            // `??` matters here, since 0 is a choice: `||` would show unanswered as no filter.
            // Confirming `ALL` stores undefined, after which no label is found for the bar;
            // confirming 0 on the rental tab changes `rentHouse` and leaves `tradeHouse` alone.
            panel: (shown) => (
              <ChoicePanel<(typeof answers)[number]['value']>
                {...shown}
                title="接听状态"
                column={3}
                options={answers}
                all={ALL}
                value={answer ?? ALL}
                onConfirm={(next) => setApplied({ ...applied, [type]: next === ALL ? undefined : next })}
              />
            ),
          },
        ]}
      >
        <TabPages
          index={index}
          pages={kinds.map((kind) => ({
            key: kind.type,
            content: <CallList type={kind.type} answer={applied[kind.type]} recordings={recordings} />,
          }))}
        />
      </FilterBar>
    </Page>
  );
}

/**
 * Both tabs have their own instance, and with it their own pages. The status goes out as 0 or 1,
 * or as null without a filter.
 */
function CallList({ type, answer, recordings }: { type: Kind; answer?: 0 | 1; recordings: Recordings }) {
  // The request reads `type` and `answer`, so both are named as dependencies. `isWaiting` is true
  // as long as `useIsShown` says no.
  const list = usePagedList(
    (page) => phoneRecordService.phoneRecordPageList({ page, size: 10, status: answer ?? null, type }),
    [type, answer],
    { isWaiting: !useIsShown() },
  );
  return (
    <PagedList
      list={list}
      skeleton="renderVoiceList"
      onEndReachedThreshold={0.2}
      empty={<EmptyStates Type="emptyData" StatesText="没有语音记录" _Flex />}
      renderItem={(call) => <OwnerCallCard call={call} isSale={type === 'tradeHouse'} recordings={recordings} />}
    />
  );
}

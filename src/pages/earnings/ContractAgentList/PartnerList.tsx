/*
 * Loads partners ten at a time through the `load` it is given and draws each as a row that opens
 * his details. The loader decides which partners come, so the same component serves different
 * lists. An empty list says that nothing was found if there was a search text, and otherwise
 * offers to invite somebody.
 */
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useIsShown } from '@/core/hooks/useIsShown';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type { PartnerAgent } from '@/services/partnerService';
import { ownId } from '../parts/useRealName';
import { NoPartners } from './NoPartners';
import { PartnerRow } from './PartnerRow';

export type LoadPartners = (
  query: PagedListRequest & { search: string; brokerId: string },
) => Promise<PagedListReply<PartnerAgent>>;

interface Props {
  load: LoadPartners;
  /** Another record searches anew. */
  search: { text: string };
  onInvite: () => void;
}

export function PartnerList({ load, search, onInvite }: Props) {
  const isShown = useIsShown();
  // `ownId()` is read at each request and not when the list is set up. A list that is not shown is
  // marked as waiting.
  const list = usePagedList((page) => load({ page, size: 10, search: search.text, brokerId: ownId() }), [search], {
    isWaiting: !isShown,
  });

  return (
    <PagedList
      list={list}
      skeleton="singleImgeLine"
      rowHeight={() => ROW_HEIGHT}
      empty={search.text ? <NothingFound keyword={search.text} /> : <NoPartners onInvite={onInvite} />}
      renderItem={(partner) => (
        <PartnerRow
          partner={partner}
          height={ROW_HEIGHT}
          onPress={() => NavigationService.goPage({ agentDetails: partner }, 'ContractAgentDetail')}
        />
      )}
    />
  );
}

/**
 * The list is told this height and the rows are drawn with it; taking both from here keeps them
 * from drifting apart.
 */
const ROW_HEIGHT = scaleSize(144);

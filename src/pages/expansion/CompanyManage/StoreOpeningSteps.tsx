/*
 * Shows the stores that are preparing to open, ten to a page, filtered by search text and opening
 * status. It draws the same card as the list of stores, but takes the state from `openingStatus`
 * instead of the audit, and a press leads to the opening steps of that store.
 */
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { useIsShown } from '@/core/hooks/useIsShown';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { expansionApi } from '@/services/expansionService';
import { StoreOpeningStepsStateEnum, stateIn } from '../parts/states';
import type { Asked } from './asked';
import { STORE_CARD, StoreCard } from './StoreCard';

/**
 * These cards have no footer, so one height, scaled once, serves for the rows and the cards alike.
 */
const HEIGHT = scaleSize(STORE_CARD);

/** The stores that have passed, on their way to the opening. */
export function StoreOpeningSteps({ asked }: { asked: Asked }) {
  // `state` is sent as the opening status here, whereas the list of stores sends it as the audit
  // status.
  const { searchText, state } = asked;
  const list = usePagedList(
    (page) => expansionApi.getStoreList({ page, size: 10, name: searchText, openingStatus: state, tag: true }),
    [asked],
    { isWaiting: !useIsShown() },
  );
  // The office confirms the steps.
  useNewLook(list.renew);

  return (
    <PagedList
      list={list}
      skeleton="companyList"
      rowHeight={() => HEIGHT}
      onEndReachedThreshold={0.2}
      showsVerticalScrollIndicator={false}
      renderItem={(store) => (
        <StoreCard
          store={store}
          state={stateIn(StoreOpeningStepsStateEnum, store.openingStatus)}
          isPale={!store.openingStatus}
          height={HEIGHT}
          onPress={() => NavigationService.goPage({ detailId: store.id }, 'StoreOpeningStepsDetails')}
        />
      )}
    />
  );
}

/*
 * Shows stores page by page, ten at a time, filtered by the search text, audit state and company
 * in `asked`. A press on a card opens the store's details; a store that may be examined also gets
 * a footer whose button opens the rejection form. That form announces 'refreshOrgStoreList', on
 * which this list renews itself.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useRenewal } from '@/component/shared/lists/useRenewal';
import { useIsShown } from '@/core/hooks/useIsShown';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { expansionApi, type StoreRow } from '@/services/expansionService';
import { CARD_FOOTER, CardFooter } from '../parts/CardFooter';
import { mayExamine } from '../parts/mayExamine';
import { companyStateEnum, REFUSED, stateIn } from '../parts/states';
import type { Asked } from './asked';
import { STORE_CARD, StoreCard } from './StoreCard';

/**
 * Both `rowHeight` and the card's `height` come from here, so the room reserved for a row agrees
 * with what is drawn. A card without a footer takes 280 design units, one with a footer 280 +
 * CARD_FOOTER.
 */
const heightOf = (store: StoreRow) => scaleSize(STORE_CARD + (mayExamine(store) ? CARD_FOOTER : 0));

/** The stores of all companies, or of one. */
export function StoreList({ asked }: { asked: Asked }) {
  const { searchText, state, companyInfos } = asked;
  // Without `companyInfos` the company id is undefined, which asks for the stores of all
  // companies.
  const list = usePagedList(
    (page) =>
      expansionApi.getStoreList({ page, size: 10, name: searchText, auditStatus: state, companyId: companyInfos?.id }),
    [asked],
    { isWaiting: !useIsShown() },
  );
  useRenewal(list.renew, 'refreshOrgStoreList');

  return (
    <PagedList
      list={list}
      skeleton="companyList"
      rowHeight={heightOf}
      onEndReachedThreshold={0.2}
      showsVerticalScrollIndicator={false}
      renderItem={(store) => (
        <StoreCard
          store={store}
          state={stateIn(companyStateEnum, store.auditStatus)}
          isPale={store.auditStatus === REFUSED}
          height={heightOf(store)}
          onPress={() => NavigationService.goPage({ storeDetails: { id: store.id } }, 'StoreDetails')}
        >
          {mayExamine(store) && (
            <CardFooter>
              <Button
                type="danger"
                line
                size="small"
                text="驳回"
                onPress={() => NavigationService.goPage({ details: { id: store.id }, type: 'store' }, 'OrgAuditReject')}
                style={styles.reject}
              />
            </CardFooter>
          )}
        </StoreCard>
      )}
    />
  );
}

const styles = StyleSheet.create({ reject: { width: scaleSize(140) } });

/*
 * Gathers all requests behind the customer page in one hook. The customer himself is loaded first
 * and the rest wait for him, because the contract lists are searched by his number and the wanted
 * houses depend on his origin. After that each load succeeds or fails on its own. The
 * refreshCustomerDetail event, sent from other pages and tabs, reloads those parts that they can
 * change.
 */
import { isRecommended } from '@/core/customerOrigins';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { onlyPage } from '@/core/paging/pageLoader';
import { contractListApi, rentContractApi } from '@/services/contractService';
import { customerApi } from '@/services/customerService';
import { customerStatisticsApi } from '@/services/customerStatisticsService';
import { newHomeReportApi } from '@/services/newHomeReportService';

/** How many purchases, rentals and new homes the page shows. */
export const DEALS_SHOWN = [2, 2, 1];

/**
 * Spread into the subscription request so that neither text, status nor date narrows it.
 */
const anyTime = { searchText: null, status: null, createTimeStart: null, createTimeEnd: null };

/** Loads the customer first, then what stands beside him, each by itself. */
export function useCustomer(id: string) {
  const detail = useLoad(() => customerApi.getCustomerDetail(id), [id]);
  // Worked out anew on each render, so the waiting loads are released once the detail has data.
  const then = { isWaiting: !detail.data };
  // Empty both before the customer has come and when he has no number.
  const anyWhere = detail.data?.custom.no ?? '';
  /** An empty number would find the contracts of all customers. */
  const none = anyWhere ? undefined : onlyPage([]);
  // The order is that of DEALS_SHOWN: 2 purchases, 2 rentals and 1 new home, each used as the page
  // size of its request.
  const [trades, rentals, newHomes] = DEALS_SHOWN;

  // Each entry is a hook, so all are called on every render in the same order, and isWaiting holds
  // a request back where a condition around the call would break React's rules. The contract
  // loaders are async so that the ready empty page and the real request both come back as
  // promises. wantedHouses waits for as long as isRecommended is false for the customer's origin,
  // even after the detail has come.
  const loads = {
    recommended: useLoad(() => customerApi.getRecommendHouselist(id), [id], then),
    score: useLoad(() => customerStatisticsApi.getCustomerScore(id), [id], then),
    followUps: useLoad(() => customerApi.getFollowUpList({ customId: id, page: 1, size: 4 }), [id], then),
    takeLooks: useLoad(() => customerApi.getLookFollowUp({ cid: id, page: 1, size: 1 }), [id], then),
    tradeContracts: useLoad(
      async () => none ?? contractListApi.loadContractList({ page: 1, size: trades, queryType: 1, anyWhere }),
      [id],
      then,
    ),
    rentContracts: useLoad(
      async () => none ?? rentContractApi.contractRentList({ page: 1, size: rentals, queryType: 2, anyWhere }),
      [id],
      then,
    ),
    subscriptions: useLoad(
      () => newHomeReportApi.getSubscriptionList({ page: 1, size: newHomes, customId: id, ...anyTime }),
      [id],
      then,
    ),
    wantedHouses: useLoad(() => customerApi.llcFollowHouseList({ customerId: id, page: 1, size: 5 }), [id], {
      isWaiting: !isRecommended(detail.data?.refId),
    }),
  };

  // The score, recommendations, contracts, subscriptions and wanted houses are left as they are.
  useEvent('refreshCustomerDetail', () => {
    detail.reload();
    loads.takeLooks.reload();
    loads.followUps.reload();
  });

  return { detail, ...loads };
}

/**
 * Derived from the hook, so the props of the tabs follow when a load is added or its data changes
 * shape.
 */
export type CustomerLoads = ReturnType<typeof useCustomer>;

/*
 * Loads the detail and the flow of an order side by side and hands out the last state of the flow.
 * One `reload` fetches both again; it replaces the detail's own and also answers the
 * refreshTransactionDetail event, so the two are renewed together.
 */
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { warrantApi } from '@/services/warrantService';

/** An order, and the last of its steps so far. */
export function useOrder(warrantId: string) {
  const detail = useLoad(() => warrantApi.warrantDetailList(warrantId), [warrantId]);
  const flow = useLoad(() => warrantApi.getWarrantOrderFlow(warrantId), [warrantId]);
  const reload = async () => {
    await Promise.all([detail.reload(), flow.reload()]);
  };
  useEvent('refreshTransactionDetail', reload);
  // `state` is undefined until the flow has come, and also when its list is empty.
  return { detail: { ...detail, reload }, state: flow.data?.list?.at(-1), reload };
}

export type Order = ReturnType<typeof useOrder>;

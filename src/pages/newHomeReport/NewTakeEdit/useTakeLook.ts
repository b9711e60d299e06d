import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { pendingRequests } from '@/core/http/PendingRequests';
import { orElse } from '@/core/http/request';
import { newHomeReportApi } from '@/services/newHomeReportService';

const everything = { page: 1, size: 100, searchText: null, createTimeStart: null, createTimeEnd: null, status: null };

/** A take-look with the later visits and what was bought; without those two it is still there. */
export function useTakeLook(id: string) {
  const load = useLoad(async () => {
    const step = pendingRequests.steps();
    const takeLook = await newHomeReportApi.getNewTakeDetail(id);
    if (!takeLook) return;
    const { reportNum } = takeLook;
    const [revisits, subscriptions] = await step(() =>
      Promise.all([
        orElse(newHomeReportApi.getTakeLookAgainList({ takeLookInfoId: id }), []),
        // Without its number those of all reports would come.
        reportNum ? orElse(newHomeReportApi.getSubscriptionList({ ...everything, reportNum }), null) : null,
      ]),
    );
    return { takeLook, revisits: revisits ?? [], subscriptions: subscriptions?.data ?? [] };
  }, [id]);
  useEvent('refreshNewTakeList', load.reload);
  return load;
}

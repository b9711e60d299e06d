/*
 * Sends a subscription back with a remark: the shared form gets the loader, the request and the
 * names of the two lists concerned.
 */
import type { ScreenProps } from '@/core/routes';
import { newHomeReportApi } from '@/services/newHomeReportService';
import { SendBackForm } from '../parts/SendBackForm';

export default function SubscribeInvalid({ params: { id } }: ScreenProps<{ id: string }>) {
  return (
    <SendBackForm
      lists={['refreshSubscribeList', 'refreshNewTakeList']}
      doneText="已驳回"
      getRecord={() => newHomeReportApi.getSubscriptionDetail(id)}
      send={(checkRemark) => newHomeReportApi.backSubscription({ id, checkRemark })}
    />
  );
}

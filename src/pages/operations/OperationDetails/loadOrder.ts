/*
 * Gathers the records that the detail screen needs for one order. `loadOrder` asks for the report
 * and the order's own record side by side, and `loadKind` picks the request by kind. A failure of
 * the order's own record fails the whole load, while records that merely lie behind it fall back
 * to undefined.
 */
import { pendingRequests } from '@/core/http/PendingRequests';
import { orElse } from '@/core/http/request';
import type {
  OperationReportDetail,
  OperationSigningDetail,
  OperationSubscriptionDetail,
  OperationTakeLookDetail,
} from '@/services/operationsRecords';
import { OperationsService } from '@/services/operationsService';
import { REPORT, SIGNING, SUBSCRIPTION, TAKE_LOOK } from '../parts/orderKinds';

export interface LoadedOrder {
  reportDetail?: OperationReportDetail;
  takeLookDetail?: OperationTakeLookDetail;
  /** Behind a signing or a sale too. */
  subscriptionDetail?: OperationSubscriptionDetail;
  /** A signing or a sale. */
  signingDetail?: OperationSigningDetail;
}

async function loadSigning(kind: number, id: string) {
  // Obtained before the first await, still in the same synchronous run as the call of `loadOrder`.
  const step = pendingRequests.steps();
  const signingDetail = await (kind === SIGNING
    ? OperationsService.getOperationStewardSignDetail(id)
    : OperationsService.getOperationStewardSellDetail(id));
  const { subscribeId } = signingDetail;
  // A deal without a subscription ends here after one request.
  if (!subscribeId) return { signingDetail };
  // Has to follow the first request, because the subscription's id comes with the signing.
  const subscriptionDetail = await step(() =>
    orElse(OperationsService.getOperationStewardSubscribeDetail(subscribeId), undefined),
  );
  return { signingDetail, subscriptionDetail };
}

async function loadKind(kind: number, id: string): Promise<Omit<LoadedOrder, 'reportDetail'>> {
  // The report is this kind's own record, and `loadOrder` already fetches it.
  if (kind === REPORT) return {};
  if (kind === TAKE_LOOK) return { takeLookDetail: await OperationsService.getOperationStewardTakeLookDetail(id) };
  if (kind !== SUBSCRIPTION) return loadSigning(kind, id);
  return { subscriptionDetail: await OperationsService.getOperationStewardSubscribeDetail(id) };
}

/** An order of that kind with what lies behind it; without that it is still there. */
export async function loadOrder(kind: number, id: string, reportId: string): Promise<LoadedOrder> {
  // Started before anything is awaited, so it runs alongside `loadKind`.
  const report = OperationsService.getOperationStewardReportDetail(reportId);
  const [reportDetail, own] = await Promise.all([
    kind === REPORT ? report : orElse(report, undefined),
    loadKind(kind, id),
  ]);
  return { reportDetail, ...own };
}

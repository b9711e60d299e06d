/*
 * Shows one order as a set of captioned pages chosen by its kind. `tabIndex`, `id` and `reportId`
 * go to `loadOrder`, and the one result feeds the order's own page and, for a signing or sale, a
 * second page with the subscription behind it. The project log and the follow-ups are given their
 * ids directly and do not wait for that result.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { FollowUpTimeline } from '@/component/shared/newHomes/FollowUpTimeline';
import { recordStyles } from '@/component/shared/newHomes/recordCards';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { CaptionedPager } from '@/component/shared/tabs/CaptionedPager';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/routes';
import { OperationsService } from '@/services/operationsService';
import { orderKinds, SIGNING, SUBSCRIPTION } from '../parts/orderKinds';
import { type LoadedOrder, loadOrder } from './loadOrder';
import { ProjectLog } from './ProjectLog';
import { ReportInfo, Status, SubscriptionInfo, TakeLookInfo } from './recordBlocks';
import { SigningInfo } from './SigningInfo';

interface Params {
  /** Of `orderKinds`. */
  tabIndex: number;
  id: string;
  reportId: string;
}

/**
 * Binds the source first, so that the timeline gets a loader that needs no more than the page
 * number.
 */
const followUpsOf = (sourceId: string) => (page: number) =>
  OperationsService.getOperationStewardFollowup({ isTest: false, page, size: 20, sourceId, sourceType: 3 });

/** What became of one order, to be read only. */
export default function OperationDetails({ params: { tabIndex, id, reportId } }: ScreenProps<Params>) {
  // Called once for the whole screen: `own` and `bought` wrap the same `load`, so they share its
  // outcome.
  const load = useLoad(() => loadOrder(tabIndex, id, reportId), [tabIndex, id, reportId]);
  // `content` is a function because the order is known only once `LoadedRecord` hands it over.
  const page = (key: string, content: (order: LoadedOrder) => ReactNode) => ({
    key,
    content: (
      <LoadedRecord load={load} skeleton="estateOperationDetail">
        {(order) => (
          <ScrollView bounces={false} contentContainerStyle={recordStyles.page}>
            {content(order)}
          </ScrollView>
        )}
      </LoadedRecord>
    ),
  });

  const { name } = orderKinds[tabIndex];
  // Relies on the order of `orderKinds`: signing and what comes after it are deals, so a new kind
  // placed behind signing would be treated as one.
  const isDeal = tabIndex >= SIGNING;
  // A deal leaves the report and the subscription out here, since `bought` shows them on the next
  // page.
  const own = page(`${name}信息`, (order) => (
    <>
      <Status kind={tabIndex} order={order} />
      {isDeal ? (
        order.signingDetail && <SigningInfo record={order.signingDetail} />
      ) : (
        <>
          <ReportInfo record={order.reportDetail} />
          {order.takeLookDetail && <TakeLookInfo record={order.takeLookDetail} />}
          {order.subscriptionDetail && <SubscriptionInfo record={order.subscriptionDetail} />}
        </>
      )}
    </>
  ));
  const bought = page('认购信息', ({ reportDetail, subscriptionDetail }) => (
    <>
      <ReportInfo record={reportDetail} />
      <SubscriptionInfo record={subscriptionDetail} />
    </>
  ));
  const log = { key: '项目进度', content: <ProjectLog reportId={reportId} /> };
  // Reaches the pager for a subscription only, so `id` is a subscription's id here.
  const notes = { key: '跟进信息', content: <FollowUpTimeline sourceId={id} load={followUpsOf(id)} /> };

  return (
    <Page title={`${name}详情`}>
      <CaptionedPager
        pages={isDeal ? [own, bought, log] : tabIndex === SUBSCRIPTION ? [own, log, notes] : [own, log]}
      />
    </Page>
  );
}

/*
 * Shows one order as a scrolling page of cards above a footer of action buttons. The record is
 * loaded by its id, and useOrderSteps turns it into handlers, a busy flag and a status that may
 * run ahead of the loaded one. actionsFor then picks the buttons from that status and the viewer's
 * role. The same status is laid over the record before Sections draws it, so the chip and the
 * buttons agree. A `refreshSurveyDetail` event reloads the record, for instance after feedback was
 * added.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Cell } from '@/component/PQComponent/Cell';
import { PersonLine } from '@/component/shared/contact/PersonLine';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { TimelineRow } from '@/component/shared/lists/TimelineRow';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { type SurveyClaimDetail, surveyApi } from '@/services/surveyService';
import { hoursText, isDropped, OrderNumber, StatusChip } from '../parts/OrderCard';
import { surveyTypes } from '../parts/surveyTypes';
import { OrderBar } from './OrderBar';
import { PictureGrid } from './PictureGrid';
import { actionsFor, picturesOf } from './rules';
import { SurveyHouseCard } from './SurveyHouseCard';
import { TourCard } from './TourCard';
import { useOrderSteps } from './useOrderSteps';

/** One order: where, when and by whom, what came of it, and the next step of whoever looks at it. */
export default function SurveyDetail({
  params: { id, role },
}: ScreenProps<{ id: string; role: string; tabIndex?: number }>) {
  // Read from storage once, on the first render, so a change of the stored value is not seen while
  // the page is mounted. With nothing stored it is an empty text, which does not match the '001'
  // that actionsFor tests for.
  const [roleNum] = useState(() => AppStorage.get('RoleNum') ?? '');
  const order = useLoad(() => surveyApi.surveyDetail(id), [id]);
  useEvent('refreshSurveyDetail', order.reload);
  // Undefined until the record is there, because the handlers need its ids; hence the tests of
  // `bar` below.
  const bar = useOrderSteps(order.data, role);
  // Goes by the status in `bar`, not the one in the record. After a successful start the record
  // still says booked while `bar` says shooting, so role `SK` sees `end` in place of `move`,
  // `giveUp` and `start`.
  const actions =
    order.data && bar ? actionsFor({ role, roleNum, status: bar.status, surveyType: order.data.surveyType }) : [];

  return (
    <Page
      title="订单详情"
      scroll
      style={styles.page}
      footer={
        actions.length > 0 &&
        bar && (
          <OrderBar
            actions={actions}
            steps={bar.steps}
            canMove={Boolean(order.data?.canChangeSurveyClaim)}
            isOff={bar.isOff}
          />
        )
      }
    >
      <LoadedRecord load={order} skeleton="surveyDetail">
        {(record) => <Sections order={{ ...record, claimStatus: bar?.status ?? record.claimStatus }} role={role} />}
      </LoadedRecord>
    </Page>
  );
}

/**
 * The hours need both ends: if one is missing, `hours` is falsy and the filter drops it. A day
 * alone is then shown without hours, and with neither part the result is "-".
 */
function bookedTime({ orderDate, orderTimeStart, orderTimeEnd }: SurveyClaimDetail) {
  const hours = orderTimeStart && orderTimeEnd && hoursText({ orderTimeStart, orderTimeEnd });
  return [orderDate, hours].filter(Boolean).join(' ') || '-';
}

/**
 * Kept outside the component so that the lines get the same object on every render.
 */
const question = { needsDialler: true };

function Sections({ order, role }: { order: SurveyClaimDetail; role: string }) {
  // Pictures marked as title are in neither list, which is why the cover is drawn apart, on the
  // house card and the tour card.
  const { cover, rooms, floorPlans } = picturesOf(order, config.tourCover);
  const rejections = order.vrRejectList ?? [];
  // Role `SK` gets null instead of the phone numbers of the photographer and of the agents in the
  // rejections. The maintainer's number is passed on for every role.
  const isPhotographer = role === 'SK';
  return (
    <>
      <TitledCard title={surveyTypes[order.surveyType].title} beside={<StatusChip status={order.claimStatus} />}>
        <View>
          <Cell title="预约时间" content={bookedTime(order)} />
          {Boolean(order.orderNote) && <Cell title="预约备注" content={order.orderNote} numberOfLines={5} />}
          {isDropped(order) && <Cell title="退单原因" content={order.giveUpTypeF || '-'} />}
        </View>
        <OrderNumber number={order.surveyNo} />
      </TitledCard>
      <SurveyHouseCard order={order} cover={cover} />
      <TitledCard title="联系人">
        <PersonLine
          photo={order.maintainerPhotoId}
          name={`维护人：${order.maintainerName || '-'}`}
          phone={order.maintainerPhone}
          question={question}
        />
        <PersonLine
          photo={order.surveyUserPhotoId}
          name={`摄影师：${order.surveyUserName || '-'}`}
          phone={isPhotographer ? null : order.surveyUserPhone}
          question={question}
        />
      </TitledCard>
      {Boolean(order.vrUrl) && <TourCard cover={cover} url={order.vrUrl} />}
      <PictureGrid title="实勘图片" images={rooms} />
      <PictureGrid title="户型图" images={floorPlans} />
      {rejections.length > 0 && (
        <TitledCard title="VR驳回记录">
          <View style={styles.timeline}>
            {rejections.map(({ vrApprovalTime, agentName, status, rejectReason, agentPhone }, index) => (
              <TimelineRow
                key={vrApprovalTime}
                time={vrApprovalTime}
                previousTime={rejections[index - 1]?.vrApprovalTime}
                isLast={index === rejections.length - 1}
                name={agentName}
                marks={[status === 0 && '待入职', status === 2 && '已离职']}
                text={rejectReason}
                phone={isPhotographer ? null : agentPhone}
                question={question}
              />
            ))}
          </View>
        </TitledCard>
      )}
      <TitledCard
        title="反馈记录"
        onMore={() => NavigationService.goPage({ id: order.surveyInfoId, role }, 'SurveyFbList')}
      />
    </>
  );
}

/**
 * The negative margin lets the timeline reach 32 units past the card's content on both sides.
 */
const styles = StyleSheet.create({
  page: { gap: scaleSize(16) },
  timeline: { marginHorizontal: -scaleSize(32) },
});

/*
 * Lists the orders of one photographer and one survey type, narrowed by a period and a set of
 * states. The photographer and the type come from the route and stay fixed, while the two filters
 * are state of this page. The range bar and the choices panel set them, and either change loads
 * the list anew because both are its dependencies. A `refreshSurveyList` event renews it when an
 * order was moved on elsewhere.
 */
import Funnel from 'lucide-react-native/icons/funnel';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { ChoicesPanel } from '@/component/shared/filters/ChoicePanel';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { daysOf, thisDay } from '@/component/shared/pickers/period';
import { useEvent } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type SurveyClaim, type SurveyType, surveyApi } from '@/services/surveyService';
import { isDropped, OrderCard, pastLook } from '../parts/OrderCard';
import { openOrder } from '../parts/openOrder';
import { SurveyRangeBar } from '../parts/SurveyRangeBar';
import { statusOptions } from '../parts/surveyTypes';

/** The orders behind one photographer's figures. */
export default function SurveyName({
  params: { name, type, surveyUserId },
}: ScreenProps<{ name: string; type: SurveyType; surveyUserId: string }>) {
  const [period, setPeriod] = useState(thisDay);
  // Starts empty, with no state chosen, and is replaced as a whole when the panel confirms.
  const [claimStatus, setClaimStatus] = useState<readonly number[]>([]);

  const list = usePagedList(
    (page) => {
      // The period is turned into its first and last day inside the loader, so every page is asked
      // for with the bounds of the period then in force.
      const [searchDayStart, searchDayEnd] = daysOf(period);
      const asked = { searchDayStart, searchDayEnd, claimStatus, surveyUserId, surveyType: type, size: 5, page };
      return surveyApi.getSurveyClaimReport(asked);
    },
    [period, claimStatus],
  );
  useEvent('refreshSurveyList', list.renew);

  // The filter's text is a fixed word once a state is chosen and empty before that, so the bar
  // shows that a filter is set but not which states.
  return (
    <Page title={name}>
      <SurveyRangeBar
        period={period}
        setPeriod={setPeriod}
        joint="-"
        filter={{
          label: '筛选',
          text: claimStatus.length ? '筛选' : '',
          icon: Funnel,
          panel: (panel) => (
            <ChoicesPanel
              {...panel}
              title="普通实勘"
              options={statusOptions(type)}
              value={claimStatus}
              onConfirm={setClaimStatus}
            />
          ),
        }}
      >
        <PagedList
          list={list}
          skeleton="surveyList"
          keyExtractor={({ surveyClaimId }) => surveyClaimId}
          renderItem={(order) => <ReportedOrderCard order={order} />}
        />
      </SurveyRangeBar>
    </Page>
  );
}

/**
 * The title keeps the start as it comes but cuts the end at its space, so an end made of a day and
 * 10:00 adds only 10:00. An end without a space leaves nothing after the dash. The reason line
 * appears only for orders that isDropped accepts, with "-" when no reason is recorded.
 */
const ReportedOrderCard = ({ order }: { order: SurveyClaim }) => (
  <OrderCard
    order={order}
    title={`${order.orderTimeStart} - ${order.orderTimeEnd.split(' ')[1] ?? ''}`}
    lines={[
      { text: order.estateName, isName: true },
      { text: [order.block, order.cell, order.doorplate].filter(Boolean).join(''), rows: 2 },
    ]}
    linesStyle={pastLook(order, TEXT_COLOR.TEXT_X_COLOR, true)}
    onPress={() => openOrder(order)}
  >
    {isDropped(order) && (
      <Text style={styles.reason} numberOfLines={1}>
        {`退单原因：${order.giveUpTypeF || '-'}`}
      </Text>
    )}
  </OrderCard>
);

const styles = StyleSheet.create({
  reason: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, lineHeight: scaleSize(36), color: TEXT_COLOR.T_666 },
});

/*
 * Draws one order of a day as a card with its hours, house, size and address, and opens the order
 * on a tap. Title and lines share one look from pastLook.
 */
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { SurveyClaim, SurveyType } from '@/services/surveyService';
import { hoursText, OrderCard, pastLook, roomsText } from '../parts/OrderCard';
import { openOrder } from '../parts/openOrder';

interface Props {
  order: SurveyClaim;
  type: SurveyType;
  /** For those who look after several. */
  showsPhotographer: boolean;
}

/** An order among those of one day. */
export function DayOrderCard({ order, type, showsPhotographer }: Props) {
  const look = pastLook(order, TEXT_COLOR.TEXT_X_COLOR, true);
  // Empty parts vanish together with their dash: 3, 2, 5 and door 501 give "3-2-5-501", and
  // without the cell "3-5-501".
  const place = [order.block, order.cell, order.floor].filter(Boolean).map((part) => `${part}-`);
  return (
    <OrderCard
      order={order}
      title={[showsPhotographer && order.surveyUserName, hoursText(order)].filter(Boolean).join('  ')}
      titleStyle={look}
      lines={[
        { text: order.houseName, isName: true },
        { text: `${roomsText(order)} -${order.houseArea}m²` },
        { text: place.join('') + (order.doorplate ?? ''), rows: 2 },
      ]}
      linesStyle={look}
      onPress={() => openOrder(order, type)}
    />
  );
}

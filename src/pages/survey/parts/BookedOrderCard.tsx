import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { SurveyClaim } from '@/services/surveyService';
import { hoursText, OrderCard, pastLook, roomsText } from './OrderCard';
import { openOrder } from './openOrder';

interface Props {
  order: SurveyClaim;
  /** Design units, where all cards of a list are as high: then the address has one line. */
  height?: number;
}

/** An order as those see it who look for it by its photographer. */
export function BookedOrderCard({ order, height }: Props) {
  const [day, time = ''] = order.maintainerTime.split(' ');
  return (
    <OrderCard
      order={order}
      height={height}
      title={order.surveyUserName}
      lines={[
        { text: `${order.orderDate} ${hoursText(order)}`, isName: true },
        { text: order.houseName, isName: true },
        { text: `${roomsText(order)}-${order.houseArea}m²` },
        { text: order.houseAddress ?? '', rows: height === undefined ? 2 : 1 },
      ]}
      linesStyle={pastLook(order, TEXT_COLOR.T_CCC, false)}
      stamp={`${day}  ${time.slice(0, 5)}`}
      onPress={() => openOrder(order)}
    />
  );
}
